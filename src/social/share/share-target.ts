import { ShareType } from '@/proto-enums';

/** What is shown to others: a record of the player's, or a configured thing. */
export interface ShareTarget {
  type: ShareType;
  refId?: string;
  cfgId?: number;
}

/** Tells whether two are the same. Trinkets are shared as a kind, everything else as the very one. */
export const shareRefKey = ({ type, refId, cfgId }: ShareTarget) =>
  `${type}:${(type === ShareType.trinket ? cfgId : refId) ?? ''}`;
