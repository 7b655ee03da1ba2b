import { ConfigTable } from '@/core/config-table';
import { type Cmd, cmdAddItem, cmdGold } from '@/rules/commands';
import { SOUL_SHARD } from './world-boss-config';

interface RankRewardCfg {
  id: number;
  /** The first rank that gets it. */
  rank: number;
  gain: readonly Cmd[];
}

const RANKS = [1, 2, 3, 4, 6, 8, 11, 15, 20];

/** What the damage to a boss brings when its fight is over. */
export class WorldBossRankRewardConfig extends ConfigTable<number, RankRewardCfg> {
  protected createKeys() {
    return RANKS.map((_, index) => index + 1);
  }

  protected createConfig(id: number) {
    const gain = [cmdGold(63_000 - 3000 * id), cmdAddItem(SOUL_SHARD, 650 - 50 * id)];
    return { id, rank: RANKS[id - 1]!, gain };
  }

  /** Without a rank it is the last reward. */
  getCfg(rank: number) {
    const last = this.cfg(this.maxKey);
    return rank > 0 ? (this.cfgs.findLast((cfg) => cfg.rank <= rank) ?? last) : last;
  }
}
