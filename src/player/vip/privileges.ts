/*
 * Defines the privileges that a VIP level can grant. Two helpers take a privilege type and return
 * a function that still needs the value, so a table row can call, for example,
 * heroBagExtPrivilege(10) and get a complete privilege.
 */
import { PrivilegeType } from '@/proto-enums';
import { type ValueDelta, bonusDelta, flatDelta } from '@/rules/value-delta';

/** Increases one limit, such as the bag size, or one amount, such as the idle gold. */
export interface VipPrivilege {
  /**
   * Identifies the privilege within a level: vipDelta takes the first match, and the VIP panel
   * uses the type as the key of its row.
   */
  type: PrivilegeType;
  delta: ValueDelta;
}

/**
 * The value becomes a flat delta, used here for limits, counts and durations.
 */
const flat =
  (type: PrivilegeType) =>
  (value: number): VipPrivilege => ({ type, delta: flatDelta(value) });
/**
 * The value becomes a bonus delta, used here for amounts of gold and experience.
 */
const bonus =
  (type: PrivilegeType) =>
  (value: number): VipPrivilege => ({ type, delta: bonusDelta(value) });

export const heroBagExtPrivilege = flat(PrivilegeType.heroBagExt);
export const arenaFreeTimesPrivilege = flat(PrivilegeType.arenaFreeTimes);
export const fastLootTimesPrivilege = flat(PrivilegeType.fastLootTimes);
export const bountyQuestExtPrivilege = flat(PrivilegeType.bountyQuestExt);
export const buyGoldBonusPrivilege = bonus(PrivilegeType.buyGoldBonus);
export const buyHeroExpBonusPrivilege = bonus(PrivilegeType.buyHeroExpBonus);
/** Extends the maximum idle duration by a number of milliseconds. */
export const idleDurationExtPrivilege = flat(PrivilegeType.idleDurationExt);
export const idleGoldBonusPrivilege = bonus(PrivilegeType.idleGoldBonus);
export const idleExpBonusPrivilege = bonus(PrivilegeType.idleExpBonus);
export const idleHeroExpBonusPrivilege = bonus(PrivilegeType.idleHeroExpBonus);
export const trialBuyTimesPrivilege = flat(PrivilegeType.trialBuyTimes);
export const dawnBoxExtPrivilege = flat(PrivilegeType.dawnBoxExt);
export const gearBagExtPrivilege = flat(PrivilegeType.gearBagExt);
export const travelRestoreExtPrivilege = flat(PrivilegeType.travelRestoreExt);
