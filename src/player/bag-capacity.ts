/*
 * Works out how many places the hero bag and the gear bag have. Both functions read the base size,
 * the expansion size and the expansion costs from a config table and hand them to `bagCapacity`
 * with the account's number of expansions. The VIP bonus comes last, so it is applied to the
 * expanded size and not to the base size.
 */
import { resolve } from '@/core/container';
import { HeroBagConfig, bagCapacity } from '@/hero/tables/hero-bag-config';
import { PrivilegeType } from '@/proto-enums';
import { HeroAttrSettings } from './character/tables/hero-attr-settings';
import { addVipBonus } from './vip/vip-bonus';

interface Account {
  vipLevel: number;
  bagExpandTimes: number;
  gearBagExpandTimes: number;
}

export function calcHeroCapacity({ vipLevel, bagExpandTimes }: Account) {
  const { capacity, expandCapacityCosts, expandCapacitySize } = resolve(HeroBagConfig).cfg;
  const places = bagCapacity(capacity, bagExpandTimes, expandCapacityCosts, expandCapacitySize);
  return addVipBonus(vipLevel, PrivilegeType.heroBagExt, places);
}

/** How many pieces of the character's gear fit into the bag. Gear for heroes doesn't count. */
export function calcGearCapacity({ vipLevel, gearBagExpandTimes }: Account) {
  const { gearBagCapacity, expandGearBagCosts, expandGearBagSize } = resolve(HeroAttrSettings).cfg;
  const places = bagCapacity(gearBagCapacity, gearBagExpandTimes, expandGearBagCosts, expandGearBagSize);
  return addVipBonus(vipLevel, PrivilegeType.gearBagExt, places);
}
