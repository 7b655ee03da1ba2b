import { ConfigTable } from '@/core/config-table';
import { type Cmd, cmdAddItem, cmdDiamond, cmdGold, cmdHeroExp, cmdWeightGroup } from '@/rules/commands';
import { type Cond, condLevel } from '@/rules/conditions';

export interface TreasureBossCfg {
  id: number;
  level: number;
  /** The reward for the player who found the boss, after its defeat. */
  ownerGain: readonly Cmd[];
  /** The reward for the player who defeats the boss. */
  killGain: readonly Cmd[];
  /** The reward for every fight against the boss. */
  attackGain: readonly Cmd[];
  /** Attack and health are multiplied by these factors. A normal hero has 1. */
  atkRatio: number;
  hpRatio: number;
  /** Which players can find the boss. `prob` is the probability per hunt. */
  cond: Cond;
  prob: number;
}

type Row = readonly [
  level: number,
  ownerDiamonds: number,
  killDiamonds: number,
  maxLevel: number,
  prob: number,
];
const ROWS: readonly Row[] = [
  [1, 40, 20, 80, 0.32],
  [46, 80, 20, 100, 0.16],
  [61, 120, 30, 130, 0.12],
  [91, 160, 40, 160, 0.084],
  [111, 200, 50, 180, 0.068],
  [131, 240, 60, 200, 0.056],
  [146, 280, 60, 240, 0.048],
  [181, 320, 60, 260, 0.042],
  [201, 320, 60, 400, 0.042],
];

const COURAGE_BADGE = 10_005;
const ATTACK_GAIN = [
  cmdWeightGroup(
    [6, cmdHeroExp(10_000)],
    [4, cmdHeroExp(20_000)],
    [2, cmdHeroExp(30_000)],
    [3, cmdDiamond(10)],
    [2, cmdDiamond(20)],
    [1, cmdDiamond(30)],
    [3, cmdGold(30_000)],
    [2, cmdGold(40_000)],
    [1, cmdGold(50_000)],
    [3, cmdAddItem(COURAGE_BADGE, 20)],
    [2, cmdAddItem(COURAGE_BADGE, 30)],
    [1, cmdAddItem(COURAGE_BADGE, 50)],
  ),
];

export class TreasureBossConfig extends ConfigTable<number, TreasureBossCfg> {
  protected createKeys() {
    return ROWS.map((_, index) => index + 1);
  }

  protected createConfig(id: number) {
    const [level, ownerDiamonds, killDiamonds, maxLevel, prob] = ROWS[id - 1]!;
    return {
      id,
      level,
      ownerGain: [cmdDiamond(ownerDiamonds)],
      killGain: [cmdDiamond(killDiamonds)],
      attackGain: ATTACK_GAIN,
      atkRatio: 0.1,
      hpRatio: 4 + 2 * (id - 1),
      cond: condLevel('<=', maxLevel),
      prob,
    };
  }
}
