import { addVipBonus } from '@/player/vip/vip-bonus';
import { PrivilegeType } from '@/proto-enums';

/** The number of tiles that players without VIP privileges can save in the Dawn Box, to teleport there later. */
export const INIT_DAWN_BOX_SIZE = 6;

export const dawnBoxSize = (vipLevel: number) =>
  addVipBonus(vipLevel, PrivilegeType.dawnBoxExt, INIT_DAWN_BOX_SIZE);
