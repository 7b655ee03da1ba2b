import { expect, test } from 'vitest';
import { ClassType, FactionType, Quality } from '@/proto-enums';
import { HeroBaseRules as rules, HeroBaseTable } from './hero-base';

const table = new HeroBaseTable();

test('contains all heroes with their range of stars', () => {
  expect(table.cfgs).toHaveLength(151);
  const ranges: Record<string, number> = {};
  for (const { minStar, maxStar } of table.cfgs)
    ranges[`${minStar}-${maxStar}`] = (ranges[`${minStar}-${maxStar}`] ?? 0) + 1;
  expect(ranges).toEqual({
    '1-1': 4,
    '2-2': 4,
    '3-3': 22,
    '4-5': 24,
    '4-9': 14,
    '5-15': 77,
    '5-10': 6,
  });
  expect(table.cfg(5501)).toMatchObject({ faction: FactionType.shadow, classType: ClassType.assassin });
});

test.each([
  [-1, Quality.common],
  [2000, Quality.common],
  [2001, Quality.uncommon],
  [12_000, Quality.artifact],
])('worth %d is quality %d', (worth, quality) => expect(rules.worthToQuality(worth)).toBe(quality));

test.each([
  [1107, 5, 'hero-110705'],
  [1107, 7, 'hero-110706'],
  [1107, 15, 'hero-110710'],
  [2100, 5, 'hero-0'],
])('the icon of hero %d at %d stars is %s', (id, star, icon) =>
  expect(rules.genIcon(table.cfg(id), star)).toBe(icon),
);

test.each([
  [110_104, 240],
  [110_405, 2000],
  [120_203, 240],
  [110_203, 120],
])('%d is worth %d', (id, worth) => expect(rules.getWorth(id)).toBe(worth));
