import { ShareType } from '@/proto-enums';

/** What to share. `refId` is the id of the hero, guild, auction, etc. Trinkets only have a `cfgId`. */
export interface ShareTarget {
  type: ShareType;
  refId?: string;
  cfgId?: number;
}

/** Returns a unique key for each share target. Trinkets have no `refId`. */
export const shareRefKey = ({ type, refId, cfgId }: ShareTarget) =>
  `${type}:${(type === ShareType.trinket ? cfgId : refId) ?? ''}`;
