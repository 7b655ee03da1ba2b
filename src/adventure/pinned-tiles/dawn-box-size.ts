import { vipValue } from '@/player/vip/vip-value';
import { PrivilegeType } from '@/proto-enums';

/** The number of tiles that players without VIP privileges can save in the Dawn Box, to teleport there later. */
export const INIT_DAWN_BOX_SIZE = 6;

export const dawnBoxSize = (vipLevel: number) =>
  vipValue(vipLevel, PrivilegeType.dawnBoxExt, INIT_DAWN_BOX_SIZE);
