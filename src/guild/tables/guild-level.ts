import { ConfigTable } from '@/core/config-table';
import { GAME_LIMITS } from '@/rules/game-limits';

interface GuildLevelRow {
  level: number;
  /** Experience needed for the next level. */
  exp: number;
  /** Total experience at the start of this level. */
  totalExp: number;
  memberLimit: number;
}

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

  /** Returns the highest level that this total experience reaches. */
  getByExp(exp: number) {
    return this.cfgs.findLast(({ totalExp }) => totalExp <= exp) ?? this.first;
  }
}
