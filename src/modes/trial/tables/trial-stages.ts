import { ConfigTable } from '@/core/config-table';
import { type Cmd, cmdAddItem, cmdGold, cmdHeroExp } from '@/rules/commands';
import { type Cond, condLevel } from '@/rules/conditions';
import { GAME_LIMITS } from '@/rules/game-limits';
import type { TrialType } from './trial-config';

interface TrialStageCfg {
  id: number;
  type: TrialType;
  /** The combat power that the stage is designed for. */
  cp: number;
  cond: Cond;
  mob: number;
  gain: readonly Cmd[];
}

type Row = readonly [level: number, cp: number, ...gain: Cmd[]];

/** The first digit of the key is the `TrialType`, the others are the number of the stage. */
const ROWS: Readonly<Record<number, Row>> = {
  101: [20, 3000, cmdGold(100_000), cmdAddItem(10_006, 20)],
  102: [40, 8000, cmdGold(300_000), cmdAddItem(10_006, 25)],
  103: [60, 15_000, cmdGold(600_000), cmdAddItem(10_006, 30)],
  104: [75, 30_000, cmdGold(900_000), cmdAddItem(10_006, 40)],
  105: [90, 45_000, cmdGold(1_200_000), cmdAddItem(10_006, 50)],
  106: [105, 70_000, cmdGold(1_800_000), cmdAddItem(10_006, 60)],
  107: [120, 95_000, cmdGold(2_500_000), cmdAddItem(10_006, 70)],
  108: [150, 150_000, cmdGold(5_000_000), cmdAddItem(10_006, 80)],
  201: [25, 3000, cmdHeroExp(100_000), cmdAddItem(10_005, 30)],
  202: [45, 8000, cmdHeroExp(150_000), cmdAddItem(10_005, 40)],
  203: [65, 15_000, cmdHeroExp(220_000), cmdAddItem(10_005, 60)],
  204: [80, 30_000, cmdHeroExp(300_000), cmdAddItem(10_005, 90)],
  205: [95, 45_000, cmdHeroExp(400_000), cmdAddItem(10_005, 130)],
  206: [110, 70_000, cmdHeroExp(550_000), cmdAddItem(10_005, 180)],
  207: [125, 95_000, cmdHeroExp(700_000), cmdAddItem(10_005, 200)],
  208: [155, 150_000, cmdHeroExp(1_000_000), cmdAddItem(10_005, 250)],
  301: [30, 3000, cmdAddItem(20_002, 20), cmdAddItem(20_003, 4)],
  302: [50, 8000, cmdAddItem(20_002, 40), cmdAddItem(20_003, 10)],
  303: [70, 15_000, cmdAddItem(20_002, 40), cmdAddItem(20_003, 20)],
  304: [85, 30_000, cmdAddItem(20_002, 40), cmdAddItem(20_003, 30)],
  305: [100, 45_000, cmdAddItem(20_002, 40), cmdAddItem(20_003, 40)],
  306: [115, 70_000, cmdAddItem(20_002, 60), cmdAddItem(20_003, 50)],
  307: [130, 95_000, cmdAddItem(20_002, 60), cmdAddItem(20_003, 60)],
  308: [160, 150_000, cmdAddItem(20_003, 60), cmdAddItem(20_010, 4)],
};
const STAGES_PER_TYPE = 100;

export class TrialStageConfig extends ConfigTable<number, TrialStageCfg> {
  protected createKeys() {
    return Object.keys(ROWS).map(Number);
  }

  protected createConfig(id: number) {
    const [level, cp, ...gain] = ROWS[id]!;
    const type: TrialType = Math.floor(id / STAGES_PER_TYPE);
    // The enemies are those of a campaign stage that players of this level have already cleared.
    const campaignStage = level - 2;
    return { id, type, cp, cond: condLevel(level), mob: GAME_LIMITS.mob.campaignBase + campaignStage, gain };
  }

  /** Returns the highest unlocked stage. If none is unlocked, returns the first stage, and `enabled` is false. */
  pick(type: TrialType, isUnlocked: (cond: Cond) => boolean) {
    const stages = this.cfgs.filter((cfg) => cfg.type === type);
    const unlocked = stages.findLast(({ cond }) => isUnlocked(cond));
    return { cfg: unlocked ?? stages[0]!, enabled: unlocked !== undefined };
  }
}
