import { resolve } from '@/core/container';
import type { Stack } from '../stack';
import { type TrinketCfg, TrinketConfigService, trinketBaseId, trinketName } from './tables/trinket-config';

export type TrinketRecord = Stack<TrinketCfg>;

type Sorted = Pick<TrinketCfg, 'quality' | 'tier' | 'star' | 'id'>;
const sortCfg = (a: Sorted, b: Sorted) =>
  b.quality - a.quality || b.tier - a.tier || b.star - a.star || b.id - a.id;

export const TrinketHelper = {
  baseId: trinketBaseId,
  getName: trinketName,
  /** Best trinket first. */
  sortCfg,
  sorter: (a: TrinketRecord, b: TrinketRecord) => sortCfg(a.cfg, b.cfg),

  /** Returns the `cfgId` of the best trinket, which can be the worn one. */
  autoSelectEquipped(worn: number | null, bag: readonly TrinketRecord[]): number | null {
    const current = resolve(TrinketConfigService).tryCfg(worn);
    const cfgs = [...(current ? [current] : []), ...bag.map(({ cfg }) => cfg)];
    return cfgs.sort(sortCfg)[0]?.id ?? worn;
  },

  /** `totalExp`: what another trinket gains by consuming this one. `upExp`: what the next star or tier costs. */
  getTrinketExp: (cfg: TrinketCfg, byStar: boolean) =>
    byStar
      ? { totalExp: cfg.starTotalExp, upExp: cfg.starUpExp }
      : { totalExp: cfg.tierTotalExp, upExp: cfg.tierUpExp },
};
