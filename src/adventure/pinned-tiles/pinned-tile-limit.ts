import { addVipBonus } from '@/player/vip/vip-bonus';
import { PrivilegeType } from '@/proto-enums';

/** The number of tiles that players without VIP privileges can save in the Dawn Box, to teleport there later. */
export const BASE_PINNED_TILE_LIMIT = 6;

export const pinnedTileLimit = (vipLevel: number) =>
  addVipBonus(vipLevel, PrivilegeType.dawnBoxExt, BASE_PINNED_TILE_LIMIT);
