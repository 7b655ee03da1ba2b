/*
 * Pins numbers from the hero and gem tables, so that a changed formula or config row fails a case.
 * The tables come from the container, not from mocks. Attribute lists are reduced to bare values
 * first, which makes the order of the deltas part of these expectations.
 */
import { describe, expect, it, test } from 'vitest';
import { resolve } from '@/core/container';
import { HeroCategory, Quality } from '@/proto-enums';
import { GemRefineConfig } from './gem-refine';
import { HeroCategoryTable } from './hero-categories';
import { HeroConfigService } from './hero-config';
import { HeroLevelCostConfig } from './hero-level-cost';
import { HeroStarConfig } from './hero-star';
import { HeroStarAttrConfig, baseStatsByWorth } from './hero-stats';

const heroes = resolve(HeroConfigService);
const values = (deltas: readonly { value: number }[]) => deltas.map(({ value }) => value);

test('every skill of a hero has a level that activates it', () => {
  expect(heroes.cfgs.filter((cfg) => cfg.skills.length !== cfg.activeLevels.length)).toEqual([]);
});

// `toMatchObject` compares only the listed properties, so a case names just what it is about. The
// last two digits of an id are the star: 220_405 and 220_406 are the same hero with 5 and 6 stars.
test.each([
  [
    110_005,
    {
      skills: [110_011, 110_021, 110_031, 110_041],
      activeLevels: [1, 40, 60, 100],
      codex: false,
      quality: Quality.common,
      icon: 'hero-0',
    },
  ],
  [220_405, { skills: [220_411, 220_421, 220_431], activeLevels: [1, 60, 100] }],
  [220_406, { skills: [220_412, 220_422, 220_432, 220_442], activeLevels: [1, 40, 80, 120] }],
  [110_708, { skills: [110_712, 110_723, 110_733, 110_742] }],
  [110_715, { growthId: 110_706, minInheritStar: 10, codex: false }],
  [110_710, { codex: true }],
  [110_706, { codex: true, minInheritStar: 6 }],
  [120_205, { minInheritStar: 4 }],
  [120_209, { minInheritStar: 9 }],
  [340_305, { attackId: 20_035 }],
  [340_306, { attackId: 20_036 }],
])('hero %d has the expected properties', (id, expected) => expect(heroes.cfg(id)).toMatchObject(expected));

test('rejects stars outside the range of a hero', () => {
  expect(heroes.tryCfg(110_104)).toBeNull();
  expect(() => heroes.cfg(110_104)).toThrow();
});

// Training dummies have a negative `worth`, so the expected counts leave them out with `worth >=
// 0`.
test('groups heroes by category, without training dummies', () => {
  const table = resolve(HeroCategoryTable);
  const withStar = (star: number) => heroes.cfgs.filter((cfg) => cfg.star === star && cfg.worth >= 0);
  expect(table.cfg(HeroCategory.star5)).toHaveLength(withStar(5).length);
  expect(table.cfg(HeroCategory.star6)).toHaveLength(withStar(6).length);
  const ids = table.getCfgs(HeroCategory.star5Light, HeroCategory.star5Shadow).map(({ id }) => id);
  expect([ids[0], ids.includes(550_305), ids.includes(110_705)]).toEqual([610_105, true, false]);
  expect(table.cfg(HeroCategory.star6Shadow).map(({ id }) => id)).toContain(550_106);
});

describe('stats', () => {
  // The order is health, attack, defense, speed. 110_706 and 110_710 share their numbers because
  // stars above 6 reuse the row of star 6. 310_007 has a negative worth, so it gets 1 everywhere,
  // also for each level.
  it.each([
    [110_705, [1248, 51, 59, 131], [124.8, 5.1, 5.9, 2]],
    [110_706, [2277, 63, 60, 144], [227.7, 6.3, 6, 2]],
    [110_710, [2277, 63, 60, 144], [227.7, 6.3, 6, 2]],
    [650_205, [2100, 60, 63, 143], [210, 6, 6.3, 2]],
    [110_101, [97, 42, 52, 132], [9.7, 4.2, 5.2, 2]],
    [310_007, [1, 1, 1, 1], [1, 1, 1, 1]],
  ])('hero %d has the base stats %j and gains %j with each level', (id, base, level) => {
    const { baseAttrs, levelAttrs } = resolve(HeroStarAttrConfig).cfg(id);
    expect([values(baseAttrs), values(levelAttrs)]).toEqual([base, level]);
  });

  // A worth of 5000 lies between the reference points 4000 and 6000, with 1300 and 1500 health. On
  // the logarithmic scale it is 55% of the way, which gives 1410. A worth outside the points, such
  // as 1 or 99_999, gets the stats of the nearest one.
  it.each([
    [5, 5000, [1410, 53, 59, 139]],
    [4, 3000, [817, 47, 56, 133]],
    [6, 1, [2300, 62, 63, 148]],
    [6, 99_999, [3900, 70, 67, 156]],
  ])('an average hero with %d stars and a worth of %d has the stats %j', (star, worth, expected) =>
    expect(baseStatsByWorth(star, worth)).toEqual(expected),
  );
});

// The bonuses come in the order attack, defense, health, speed, unlike the base stats above. Star
// 15 starts and ends at 300 because star 14 already reaches the highest level.
it.each([
  [1, 1, 30, [0.15, 1, 0.7, 1.1]],
  [6, 100, 145, [0.9, 1, 1.7, 1.6]],
  [10, 205, 255, [1.5, 1, 2.5, 1.6]],
  [13, 285, 300, [1.95, 1, 3.1, 1.6]],
  [15, 300, 300, [2.25, 1, 3.5, 1.6]],
])('heroes with %d stars have the expected level limits and bonuses', (star, minLevel, maxLevel, bonuses) => {
  const row = resolve(HeroStarConfig).cfg(star);
  expect([row.minLevel, row.maxLevel, values(row.attrs)]).toEqual([minLevel, maxLevel, bonuses]);
});

// The amounts are positive here, but the commands hold them as negative numbers because the player
// pays them.
it.each([
  [1, 17, 72],
  [20, 321, 1402],
  [50, 7281, 14_002],
  [100, 136_481, 193_502],
  [200, 681_781, 630_902],
  [256, 1_050_000, 850_000],
  [271, 2_500_000, 2_300_000],
  [299, 7_400_000, 7_200_000],
])('level %d costs %d experience and %d gold', (level, heroExp, gold) =>
  expect(resolve(HeroLevelCostConfig).cfg(level).cost).toMatchObject([
    { heroExp: -heroExp },
    { gold: -gold },
  ]),
);

it('heroes at the highest level have no upgrade cost', () =>
  expect(resolve(HeroLevelCostConfig).cfg(300).cost).toEqual([]));

// The last case has no `gold`, so its cost must be empty: `toMatchObject` also compares the length
// of arrays.
it.each([
  [1, 0, 160_000, 2600, []],
  [10, 1, 320_000, 3300, [0.002]],
  [10, 15, 21_000_000, 17_948, [15, 0.035]],
  [4, 4, 820_000, 6497, [0.019, 0.002]],
  [4, 5, 940_000, 7651, [0.026, 0.01, 0.002]],
  [11, 30, undefined, undefined, [4853, 0.1, 0.021]],
])('gem option %d has the expected values at refine level %d', (option, refine, gold, material, attrs) => {
  const row = resolve(GemRefineConfig).of(option, refine);
  expect(row.cost).toMatchObject(gold ? [{ gold: -gold }, { count: material }] : []);
  expect(values(row.attrs)).toEqual(attrs);
});
