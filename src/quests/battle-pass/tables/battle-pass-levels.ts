/*
 * Generates the levels of the battle pass by formula instead of listing them. A level's id
 * determines its required points and its reward, and the extra reward is the same reward doubled.
 * The highest level also gives the limit for buying points.
 */
import { ConfigTable } from '@/core/config-table';
import { type Cmd, cmdAddItem, cmdGold, multiplyCmds } from '@/rules/commands';

const LEVELS = 150;
const POINTS_PER_LEVEL = 10;

/** The currency of the battle pass shop. */
export const BATTLE_PASS_COIN = 10_025;
const coins = (count: number) => cmdAddItem(BATTLE_PASS_COIN, count);

/** The rewards repeat in this order up to level `LAST_CYCLE_LEVEL`. */
const CYCLE: readonly Cmd[] = [
  cmdAddItem(10_012, 1),
  cmdAddItem(20_009, 5),
  cmdAddItem(10_018, 100),
  coins(10),
  cmdAddItem(10_006, 200),
  cmdAddItem(10_008, 3),
  cmdAddItem(10_011, 2),
  coins(10),
  cmdAddItem(20_022, 25),
  cmdAddItem(10_009, 1),
  cmdAddItem(10_013, 100),
  coins(10),
  cmdGold(1_000_000),
  cmdAddItem(10_007, 8),
  cmdAddItem(10_005, 200),
  coins(10),
  cmdAddItem(40_004, 2),
  cmdAddItem(10_015, 5),
  cmdAddItem(10_020, 10),
  coins(10),
];
const LAST_CYCLE_LEVEL = 80;
const DOUBLE_COIN_LEVELS = [68, 72, 76, 80];

/**
 * Level 21 has index 20 % 20 = 0 and repeats the reward of level 1. Level 68 has index 7, which is
 * normally 10 coins, and gets 20 instead. Levels 81 to 150 give 1 coin each.
 */
function gainOf(level: number) {
  if (level > LAST_CYCLE_LEVEL) return coins(1);
  return DOUBLE_COIN_LEVELS.includes(level) ? coins(20) : CYCLE[(level - 1) % CYCLE.length]!;
}

export interface BattlePassLevelCfg {
  id: number;
  point: number;
  gain: readonly Cmd[];
  /** Only for players who have bought the pass. */
  extra: readonly Cmd[];
}

export class BattlePassLevelConfig extends ConfigTable<number, BattlePassLevelCfg> {
  protected createKeys() {
    return Array.from({ length: LEVELS }, (_, index) => index + 1);
  }

  protected createConfig(id: number): BattlePassLevelCfg {
    const gain = [gainOf(id)];
    return { id, point: POINTS_PER_LEVEL * id, gain, extra: multiplyCmds(gain, 2) };
  }

  get maxPoint() {
    return this.cfg(this.maxKey).point;
  }

  /**
   * Between 1 and 10: 803 points give 7, and exactly 800 give 10, because that level is already
   * reached.
   */
  static pointsToNextLevel = (point: number) => POINTS_PER_LEVEL - (point % POINTS_PER_LEVEL);
}
