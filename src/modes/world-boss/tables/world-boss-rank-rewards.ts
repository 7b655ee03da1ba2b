import { ConfigTable } from '@/core/config-table';
import { type Cmd, cmdAddItem, cmdGold } from '@/rules/commands';
import { SOUL_SHARD } from './world-boss-config';

interface RankRewardCfg {
  id: number;
  /** The best rank that gets this reward. */
  rank: number;
  gain: readonly Cmd[];
}

const RANKS = [1, 2, 3, 4, 6, 8, 11, 15, 20];

/** Rewards for the players with the most damage. */
export class WorldBossRankRewardConfig extends ConfigTable<number, RankRewardCfg> {
  protected createKeys() {
    return RANKS.map((_, index) => index + 1);
  }

  protected createConfig(id: number) {
    const gain = [cmdGold(63_000 - 3000 * id), cmdAddItem(SOUL_SHARD, 650 - 50 * id)];
    return { id, rank: RANKS[id - 1]!, gain };
  }

  /** Rank 0 means that the player has no rank and gets the last reward. */
  getCfg(rank: number) {
    const last = this.cfg(this.maxKey);
    return rank > 0 ? (this.cfgs.findLast((cfg) => cfg.rank <= rank) ?? last) : last;
  }
}
