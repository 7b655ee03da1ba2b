/*
 * Checks the real item table: unique keys, the derived properties of chosen items, which ids
 * exist, and an English name for each listed item. The first import registers the hero tables,
 * which hero shards are built from. The tests share one resolved table.
 */
import '@/hero/register-tables';
import { beforeAll, expect, it, test } from 'vitest';
import { resolve } from '@/core/container';
import { currentTranslation, setTranslation } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';
import { FactionType, UseResultType } from '@/proto-enums';
import { condLevel } from '@/rules/conditions';
import { ItemHelper } from '../item-helper';
import { ItemConfigService } from './item-config';

beforeAll(() => setTranslation(I18N_EN_US));

const table = resolve(ItemConfigService);

it('has one row for each item', () => {
  // A set drops duplicates, so the sizes differ if an id appears twice among the rows and heroes.
  expect(new Set(table.keys).size).toBe(table.keys.length);
  expect(table.cfgByType(UseResultType.select).map(({ id }) => id)).toContain(30_001);
});

// toMatchObject ignores properties that aren't named, so each case lists only what it is about.
test.each([
  [10_005, { icon: 'item-10005', route: '', tags: [] }],
  [10_016, { route: '/game/tabs/store?tab=7', worth: 0.35 }],
  [20_022, { cost: [{ cfgId: 20_022, count: 50 }], gain: [{ cfgId: 10_012, count: 1 }] }],
  [20_026, { icon: 'item-20025', useCond: condLevel(30) }],
  [20_030, { faction: FactionType.mixed, star: 5, cost: [{ count: 50 }] }],
  [110_905, { quality: 3, worth: 160, icon: 'hero-110905', cost: [{ count: 50 }] }],
  [110_404, { quality: 0, worth: 8, cost: [{ count: 30 }], gain: [{ cfgId: 110_404 }] }],
])('item %i has the expected properties', (id, expected) => expect(table.cfg(id)).toMatchObject(expected));

it('has no condition for an item that can always be used', () =>
  expect(table.cfg(20_025)).not.toHaveProperty('useCond'));

// Id 110706 fails because 6 stars are above the limit of 5. Id 100101 has a valid star digit, so
// it fails for its base hero.
test.each([
  [100_101, false],
  [110_706, false],
  [110_704, true],
  [99_999, false],
  [0, false],
])('item %i exists: %s', (id, exists) => expect(!!table.tryCfg(id)).toBe(exists));

it('has a name for every item', () => {
  const { t } = currentTranslation;
  // Collects the ids without a name, so a failure shows which items they are.
  expect(table.keys.filter((id) => !ItemHelper.getName(t, id))).toEqual([]);
  expect(ItemHelper.getName(t, 110_705)).toBe(`${t.cfg.heroBase[1107]} Shard`);
  expect(ItemHelper.getName(t, 999_905)).toBe('');
});
