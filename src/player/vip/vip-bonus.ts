/*
 * Looks up what a VIP level grants for a privilege type and applies it to a base value.
 */
import { resolve } from '@/core/container';
import type { PrivilegeType } from '@/proto-enums';
import { applyDelta } from '@/rules/value-delta';
import { VipLevelConfig } from '../tables/vip-level';

export const vipDelta = (vipLevel: number, type: PrivilegeType) =>
  resolve(VipLevelConfig)
    .ofLevel(vipLevel)
    .privileges.find((privilege) => privilege.type === type)?.delta ?? null;

export function addVipBonus(vipLevel: number, type: PrivilegeType, base: number) {
  const delta = vipDelta(vipLevel, type);
  // Only a changed value is rounded down. Without a matching privilege, the base returns as it is.
  return delta ? Math.floor(applyDelta(base, delta)) : base;
}
