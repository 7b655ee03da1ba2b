import { ConfigTable } from '@/core/config-table';
import { type Cmd, cmdDiamond } from '@/rules/commands';
import { GAME_LIMITS } from '@/rules/game-limits';

/** The formula for the experience per level changes after the levels `expStage1` and `expStage2`. */
const { maxLevel, expStage1, expStage2 } = GAME_LIMITS.player;

/** Experience needed for the next level. */
export function playerLevelExp(level: number) {
  if (level <= expStage1) return 700 + 100 * level;
  const [from, start, rate, factor] =
    level <= expStage2 ? [expStage1, 2700, 1.03, 3000] : [expStage2, 2_666_008, 1.05, 500];
  const above = level - from;
  return start + Math.round(rate ** above * above * factor);
}

interface PlayerLevelRow {
  level: number;
  exp: number;
  /** Total experience at which this level starts. */
  totalExp: number;
  /** Total attribute points of a character at this level. */
  attrPoint: number;
  gain: readonly Cmd[];
}

export class PlayerLevelConfig extends ConfigTable<number, PlayerLevelRow> {
  private levels?: PlayerLevelRow[];

  protected createKeys() {
    return Array.from({ length: maxLevel }, (_, index) => index + 1);
  }

  protected createConfig(level: number) {
    this.levels ??= this.createLevels();
    return this.levels[level - 1]!;
  }

  private createLevels() {
    let totalExp = 0;
    return this.keys.map((level) => {
      const exp = playerLevelExp(level);
      const gain = [cmdDiamond(Math.max(10, Math.floor((level - 1) / 10) * 10))];
      const row = { level, exp, totalExp, attrPoint: 5 * level, gain };
      totalExp += exp;
      return row;
    });
  }

  /** Returns the highest level that this total experience reaches. */
  getByExp(exp: number) {
    return this.cfgs.findLast(({ totalExp }) => totalExp <= exp) ?? this.first;
  }
}
