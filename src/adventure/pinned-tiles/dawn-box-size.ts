import { vipValue } from '@/player/vip/vip-value';
import { PrivilegeType } from '@/proto-enums';

/** The number of tiles that a player can record without VIP privileges. */
export const INIT_DAWN_BOX_SIZE = 6;

export const dawnBoxSize = (vipLevel: number) =>
  vipValue(vipLevel, PrivilegeType.dawnBoxExt, INIT_DAWN_BOX_SIZE);
