/*
 * Checks the hero base table and the rules for quality, icon and worth derived from it.
 */
import { expect, test } from 'vitest';
import { ClassType, FactionType, Quality } from '@/proto-enums';
import { HeroBaseRules as rules, HeroBaseTable } from './hero-base';
import { HERO_SKILL_ROWS } from './hero-skill-rows';

const table = new HeroBaseTable();

test('every hero has a row in the skill table, and one of the allowed star ranges', () => {
  expect(table.keys.map(String)).toEqual(Object.keys(HERO_SKILL_ROWS));
  const ranges = new Set(table.cfgs.map(({ minStar, maxStar }) => `${minStar}-${maxStar}`));
  expect([...ranges].sort()).toEqual(['1-1', '2-2', '3-3', '4-5', '4-9', '5-10', '5-15']);
  // The second digit of 5501 would make it a ranger, so this covers the class exception.
  expect(table.cfg(5501)).toMatchObject({ faction: FactionType.shadow, classType: ClassType.assassin });
});

// Each quality spans 2000 worth, including its upper bound: 2000 gives ceil(1) - 1 = 0, 2001 gives
// 1. The -1 of training dummies is clamped to 0.
test.each([
  [-1, Quality.common],
  [2000, Quality.common],
  [2001, Quality.uncommon],
  [12_000, Quality.artifact],
])('a hero with a worth of %d has the quality %d', (worth, quality) =>
  expect(rules.worthToQuality(worth)).toBe(quality),
);

test.each([
  [1107, 5, 'hero-110705'],
  [1107, 7, 'hero-110706'],
  [1107, 15, 'hero-110710'],
  [2100, 5, 'hero-0'],
])('the icon of hero %d at %d stars is %s', (id, star, icon) =>
  expect(rules.genIcon(table.cfg(id), star)).toBe(icon),
);

// Hero 1202 has a worth of 4000, so its 3-star price doubles from 120 to 240. From 5 stars on, the
// worth itself is the price.
test.each([
  [110_104, 240],
  [110_405, 2000],
  [120_203, 240],
  [110_203, 120],
])('hero %d is worth %d diamonds', (id, worth) => expect(rules.getWorth(id)).toBe(worth));
