import { ConfigTable } from '@/core/config-table';
import { GAME_LIMITS } from '@/rules/game-limits';

interface GuildLevelRow {
  level: number;
  /** To the next level. */
  exp: number;
  /** At which the level begins. */
  totalExp: number;
  memberLimit: number;
}

/** Five levels cost the same; the first groups rise slowly. */
function guildLevelExp(level: number) {
  const group = Math.ceil(level / 5);
  return group <= 3 ? 100 * group : 300 * (group - 2);
}

export class GuildLevelConfig extends ConfigTable<number, GuildLevelRow> {
  protected createKeys() {
    return Array.from({ length: GAME_LIMITS.guild.maxLevel }, (_, index) => index + 1);
  }

  protected createConfig(level: number): GuildLevelRow {
    const before = level > 1 ? this.cfg(level - 1) : { totalExp: 0, exp: 0 };
    return {
      level,
      exp: guildLevelExp(level),
      totalExp: before.totalExp + before.exp,
      memberLimit: 15 + Math.floor(level / 2),
    };
  }

  /** The highest level that the experience reaches. */
  getByExp(exp: number) {
    return this.cfgs.findLast(({ totalExp }) => totalExp <= exp) ?? this.first;
  }
}
