import { ConfigTable } from '@/core/config-table';
import { hoursToMs } from '@/core/time-units';
import { type Cmd, cmdAddItem, cmdDiamond } from '@/rules/commands';
import { type Cond, condAlways, condVipLevel } from '@/rules/conditions';
import { CostCalculator } from '@/rules/cost-calculator';
import * as p from '../vip/privileges';
import { type VipLevelData, vipLevelRows } from './vip-level-rows';

const DAILY_ITEM = 10_008;

export interface VipLevelRow {
  level: number;
  /** VIP experience needed for the next level; 0 at the highest level. */
  exp: number;
  /** Total VIP experience at which this level starts. */
  totalExp: number;
  privileges: readonly p.VipPrivilege[];
  /** Each level has a bonus pack that the player can buy once. This is the condition for buying it. */
  bonusCond: Cond;
  bonusCost: readonly Cmd[];
  /** The regular price of the items in the pack. */
  readonly originalCost: readonly Cmd[];
  bonusGain: readonly Cmd[];
  dailyGain: readonly Cmd[];
}

function privilegesOf(level: number, limits: VipLevelData[1]) {
  const [heroBag, idleHours, arena, fastLoot, bounty, trial, gearBag, travel] = limits;
  const all = [
    p.heroBagExtPrivilege(heroBag),
    p.idleDurationExtPrivilege(hoursToMs(idleHours)),
    p.arenaFreeTimesPrivilege(arena),
    p.fastLootTimesPrivilege(fastLoot),
    p.bountyQuestExtPrivilege(bounty),
    p.trialBuyTimesPrivilege(trial),
    p.gearBagExtPrivilege(gearBag),
    p.buyGoldBonusPrivilege(0.1 * level),
    p.buyHeroExpBonusPrivilege(0.1 * level),
    p.idleGoldBonusPrivilege(0.06 * level),
    p.idleExpBonusPrivilege(0.06 * level),
    p.idleHeroExpBonusPrivilege(0.06 * level),
    p.dawnBoxExtPrivilege(level && 4 + Math.floor(level / 2)),
    p.travelRestoreExtPrivilege(travel),
  ];
  return all.filter(({ delta }) => delta.value > 0);
}

export class VipLevelConfig extends ConfigTable<number, VipLevelRow> {
  private data?: readonly VipLevelData[];

  private get levels() {
    return (this.data ??= vipLevelRows());
  }

  protected createKeys() {
    return this.levels.map((_, level) => level);
  }

  protected createConfig(level: number): VipLevelRow {
    const [totalExp, limits, price, bonusGain] = this.levels[level]!;
    const bonusCost = [cmdDiamond(-price)];
    return {
      level,
      exp: (this.levels[level + 1]?.[0] ?? totalExp) - totalExp,
      totalExp,
      privileges: privilegesOf(level, limits),
      bonusCond: level ? condVipLevel(level) : condAlways(),
      bonusCost,
      get originalCost() {
        return CostCalculator.calcCosts(bonusCost, bonusGain);
      },
      bonusGain,
      dailyGain: [cmdAddItem(DAILY_ITEM, level + 1)],
    };
  }

  /** Uses the highest known level if the server has added more. */
  ofLevel(level: number) {
    return this.cfg(Math.min(Math.max(level, this.minKey), this.maxKey));
  }

  /** Returns the highest level that this total experience reaches. */
  getByExp(vipExp: number) {
    return this.cfgs.findLast(({ totalExp }) => totalExp <= vipExp) ?? this.first;
  }
}
