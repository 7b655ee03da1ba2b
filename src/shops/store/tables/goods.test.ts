/*
 * Checks the goods tables against known ids, prices and gains. The prices are derived from the
 * worth of the goods, so a change to that worth or to the order of rows shows up here as a
 * different number. Most tests read the shared tables resolved below, while the test for new
 * heroes builds its own.
 */
import '@/inventory/register-tables';
import { describe, expect, it, vi } from 'vitest';
import { resolve } from '@/core/container';
import { HeroBaseTable } from '@/hero/tables/hero-base';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { FactionType } from '@/proto-enums';
import { CostCalculator } from '@/rules/cost-calculator';
import { DailyShopConfig } from './daily-shop';
import {
  ArenaShopConfig,
  ExpeditionShopConfig,
  GuildShopConfig,
  HeroShopConfig,
  TravelGearShopConfig,
} from './fixed-shops';
import { GeneralGoodsConfig } from './general-goods';
import { BattlePassShopConfig, SummonShopConfig } from './generated-shops';
import { GoldShopConfig, goldOfferGain } from './gold-shop';
import type { Goods } from './goods';

const arena = resolve(ArenaShopConfig);
const expedition = resolve(ExpeditionShopConfig);
const daily = resolve(DailyShopConfig);
const guild = resolve(GuildShopConfig);
const hero = resolve(HeroShopConfig);
const wheel = resolve(TravelGearShopConfig);
const battlePass = resolve(BattlePassShopConfig);
const summon = resolve(SummonShopConfig);
const general = resolve(GeneralGoodsConfig);

/**
 * Both ends are included: `range(1, 3)` gives 1, 2, 3.
 */
const range = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, i) => first + i);

// The gold shop is not in this list, because its free offer has no cost entry.
it.each([[arena], [expedition], [daily], [guild], [hero], [wheel], [battlePass], [summon], [general]])(
  'all goods have a price (%#)',
  (table) => {
    // With an empty table, the loop below would pass without checking anything.
    expect(table.keys).not.toEqual([]);
    for (const { gain, cost } of table.cfgs) {
      expect(cost).toHaveLength(1);
      expect(gain.every((cmd) => CostCalculator.getWorth(cmd) > 0)).toBe(true);
    }
  },
);

// Prices are listed in the order of the ids. Gaps are goods without a check here, such as the hero
// shards with the ids 10 to 15 in the expedition shop.
it.each([
  ['arena', arena, range(1, 11), [60, 60, 300, 300, 300, 300, 300, 450, 450, 25, 20]],
  ['arena sigil', arena, [16], [100]],
  ['expedition', expedition, range(1, 9), [100, 1000, 3000, 400, 400, 400, 400, 600, 600]],
  ['expedition ingots', expedition, [16, 17, 18], [1250, 2000, 1000]],
  ['daily', daily, range(1, 14), [50, 14, 35, 20, 180, 500, 360, 360, 480, 70, 48, 400, 160, 160]],
  ['guild', guild, [15, 26, 27, 28, 29], [1500, 1500, 2250, 3000, 500]],
  ['hero', hero, range(21, 27), [600, 600, 600, 600, 600, 900, 900]],
  ['wheel', wheel, [15], [600]],
  ['battle pass', battlePass, range(1, 4), [90, 240, 120, 300]],
  [
    'general',
    general,
    range(1001, 1021),
    [
      10_000, 40, 100_000, 30_000, 50_000, 100, 1000, 80_000, 120, 200_000, 20_000, 14, 120, 50_000, 30, 240,
      20_000, 160, 500, 12, 250,
    ],
  ],
  ['general shards', general, [1042, 1055], [84_000, 144_000]],
])('calculates prices from the worth of the goods: %s', (_, table, ids, expected) => {
  // Costs have negative counts because they are taken from the player, so the sign is removed.
  const prices = ids.map((id) => Math.abs(CostCalculator.getCount(table.cfg(id).cost[0]!)));
  expect(prices).toEqual(expected);
});

it('the general shop has goods for every level', () => {
  for (const band of range(1, 5)) {
    const goods = general.cfgs.filter(({ id }) => Math.floor(id / 1000) === band);
    // The 55 shared rows weigh 8610 together. Ten pieces of gear at 113 each bring the sum to
    // 9740.
    expect([goods.length, goods.reduce((sum, { weight }) => sum + weight, 0)]).toEqual([65, 9740]);
  }
  // Gear fills the last ten ids of a range. The third range has the suffix 42, so all these gear
  // ids end in it.
  expect(range(3056, 3065).map((id) => general.cfg(id).gain[0]!.cfgId)).toEqual([
    1042, 2042, 3042, 4042, 11_042, 12_042, 13_042, 14_042, 15_042, 16_042,
  ]);
});

describe('hero shards', () => {
  // Shards use the id of the hero at that star level, so the same id finds the hero.
  const heroOf = ({ gain }: Goods) => resolve(HeroConfigService).cfg(gain[0]!.cfgId!);

  it('the shards of the first heroes are sorted by the value of the hero, highest first', () => {
    expect(summon.cfg(1)).toMatchObject({
      gain: [{ cfgId: 510_205, count: 50 }],
      faction: FactionType.shadow,
    });
    // Trinket shards take the ids 1 to 4 and heroes start at 10, which leaves 5 to 9 free for more
    // trinkets.
    expect(battlePass.cfg(10).gain[0]!.cfgId).toBe(510_205);
    // Heroes with a version above 0 come later whatever their worth, so they are left out of the
    // comparison.
    const worths = summon.cfgs.map(heroOf).flatMap(({ version, worth }) => (version ? [] : worth));
    expect(worths).toEqual(worths.toSorted((a, b) => b - a));
  });

  it('the shards of new heroes are at the end, so that the ids of other goods stay the same', () => {
    const heroes = resolve(HeroBaseTable);
    // Hero 5102 normally comes first in both tables, so finding it last proves that the version
    // outranks the worth.
    const added = { ...heroes.cfg(5102), version: 1000 };
    // `with` returns a changed copy and leaves the real list of heroes as it is.
    vi.spyOn(heroes, 'cfgs', 'get').mockReturnValue(heroes.cfgs.with(heroes.keys.indexOf(added.id), added));
    // The tables resolved above keep the rows they have already made, so new ones are needed to
    // see the changed hero.
    for (const table of [new SummonShopConfig(), new BattlePassShopConfig()])
      expect(heroOf(table.cfgs.at(-1)!).baseId).toBe(added.id);
  });
});

// Level 11 adds ten times the factor, 3000 for the first offer. VIP level 4 then adds 40 %: 13,000
// becomes 18,200.
it.each([
  [1, 0, [10_000, 20_000, 50_000, 50_000]],
  [11, 0, [13_000, 26_000, 65_000, 55_000]],
  [11, 4, [18_200, 36_400, 91_000, 77_000]],
])('at level %i and VIP level %i, the offers of the gold shop give %o', (level, vipLevel, gains) => {
  const offers = resolve(GoldShopConfig).cfgs;
  const given = offers.map((offer) => CostCalculator.getCount(goldOfferGain(offer, { level, vipLevel })));
  expect(given).toEqual(gains);
  expect(offers.map(({ cost }) => cost[0]?.diamond ?? 0)).toEqual([0, -20, -50, -100]);
});
