import { ConfigTable } from '@/core/config-table';
import { type Cmd, cmdAddItem, cmdDiamond, cmdGold } from '@/rules/commands';
import { GAME_LIMITS } from '@/rules/game-limits';
import { GUILD_COIN } from '../tables/guild-config';

/** Each reward starts at one of these ranks: ranks 4 and 5 get the fourth reward. */
export const GUILD_BOSS_RANK_STEPS = [1, 2, 3, 4, 6, 8, 11, 15, 20] as const;

interface RankGain {
  rank: number;
  gain: readonly Cmd[];
}

/**
 * The reward for the first rank contains `gold` and `coins`. Each later reward contains `goldStep` less gold and
 * `coinStep` fewer coins.
 */
export const guildBossRankGains = (
  gold: number,
  goldStep: number,
  coins: number,
  coinStep: number,
): RankGain[] =>
  GUILD_BOSS_RANK_STEPS.map((rank, index) => ({
    rank,
    gain: [cmdGold(gold - index * goldStep), cmdAddItem(GUILD_COIN, coins - index * coinStep)],
  }));

export interface GuildBossCfg {
  /** The boss level, starting at 1. */
  id: number;
  /** Id of the enemies in `MobGroupConfig`. */
  mob: number;
  /** Not used. The reward for a fight is `claimGain`. */
  battleGain: readonly Cmd[];
  /** The rewards for a defeated boss, by the member's rank. */
  rankGain: readonly RankGain[];
  /** The reward for every fight, despite its name. */
  claimGain: readonly Cmd[];
  /** The price of `rankGain` for members who joined after the boss was defeated. */
  claimCost: readonly Cmd[];
}

export class GuildBossConfig extends ConfigTable<number, GuildBossCfg> {
  protected createKeys() {
    return Array.from({ length: GAME_LIMITS.guild.bossCount }, (_, index) => index + 1);
  }

  protected createConfig(id: number): GuildBossCfg {
    const gold = Math.min(50_000 + 5000 * id, 400_000);
    const coins = Math.min(2900 + 100 * id, 8000);
    const rankGain = guildBossRankGains(gold, gold / 20, coins, coins / 20);
    const { gain: claimGain } = rankGain.at(-1)!;
    return {
      id,
      mob: GAME_LIMITS.mob.guildBossBase + id,
      battleGain: [cmdGold(9000 + 1000 * id), cmdAddItem(GUILD_COIN, 8 + 2 * id)],
      rankGain,
      claimGain,
      claimCost: [cmdDiamond(-Math.floor(claimGain[1]!.count! / 50))],
    };
  }

  /** Members without a rank get the last reward of `rankGain`. */
  getRankGainCfg(level: number, rank: number | null) {
    const { rankGain } = this.cfg(level);
    return rankGain.findLast((step) => rank !== null && step.rank <= rank) ?? rankGain.at(-1)!;
  }

  /** The highest level is first. */
  bossesUpTo = (level: number) => this.cfgs.slice(0, level).reverse();
}
