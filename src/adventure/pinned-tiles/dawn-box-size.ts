import { vipValue } from '@/player/vip/vip-value';
import { PrivilegeType } from '@/proto-enums';

/** How many places everybody can record. */
export const INIT_DAWN_BOX_SIZE = 6;

/** How many places the box has room for, with what the VIP level adds. */
export const dawnBoxSize = (vipLevel: number) =>
  vipValue(vipLevel, PrivilegeType.dawnBoxExt, INIT_DAWN_BOX_SIZE);
