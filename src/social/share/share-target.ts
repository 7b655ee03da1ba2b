import { ShareType } from '@/proto-enums';

/** What to share. Heroes, for example, have a `refId`. Trinkets only have a `cfgId`. */
export interface ShareTarget {
  type: ShareType;
  refId?: string;
  cfgId?: number;
}

/** Identifies a target in a list. Trinkets have no `refId`. */
export const shareRefKey = ({ type, refId, cfgId }: ShareTarget) =>
  `${type}:${(type === ShareType.trinket ? cfgId : refId) ?? ''}`;
