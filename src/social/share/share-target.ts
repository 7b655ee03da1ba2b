import { ShareType } from '@/proto-enums';

/** What to share: `refId` for a single object, such as a hero, or `cfgId` for a kind of trinket. */
export interface ShareTarget {
  type: ShareType;
  refId?: string;
  cfgId?: number;
}

/** Identifies a target in a list. Trinkets have no single ids, so their configuration identifies them. */
export const shareRefKey = ({ type, refId, cfgId }: ShareTarget) =>
  `${type}:${(type === ShareType.trinket ? cfgId : refId) ?? ''}`;
