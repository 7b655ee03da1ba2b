import { resolve } from '@/core/container';
import { type HeroBaseCfg, HeroBaseTable } from '@/hero/tables/hero-base';
import { cmdDelItem } from '@/rules/commands';
import { SEER_RELIC } from '../../summon/tables/summon-items';
import { type GoodsRow, GoodsTable, heroShards, items } from './goods';

const STAR = 5;

/**
 * Shards of the matching heroes that can reach five stars, most valuable heroes first. Heroes of later versions are at
 * the end, so that the ids of existing goods stay the same.
 */
const heroRows = (matches: (hero: HeroBaseCfg) => boolean): GoodsRow[] =>
  resolve(HeroBaseTable)
    .cfgs.filter((hero) => hero.maxStar >= STAR && matches(hero))
    .sort((a, b) => a.version - b.version || b.worth - a.worth)
    .flatMap(({ id, faction }) => heroShards(STAR, [id]).map((row) => ({ ...row, faction })));

export class SummonShopConfig extends GoodsTable {
  protected readonly currency = cmdDelItem(SEER_RELIC);
  protected createRows() {
    return heroRows(({ worth }) => worth > 0);
  }
}

const TRINKET_SHARDS: readonly [count: number, id: number][] = [
  [50, 40_003],
  [100, 40_004],
  [50, 40_005],
  [100, 40_006],
];
const FIRST_HERO_ID = 10;

/** These goods cost battle pass coins. */
export class BattlePassShopConfig extends GoodsTable {
  protected readonly currency = cmdDelItem(10_025);
  protected override idOf(index: number) {
    return index < TRINKET_SHARDS.length ? index + 1 : index - TRINKET_SHARDS.length + FIRST_HERO_ID;
  }
  protected createRows() {
    return [
      ...TRINKET_SHARDS.flatMap(([count, id]) => items(count, [id])),
      ...heroRows(({ worth }) => worth >= 8000),
    ];
  }
}
