/*
 * Checks star upgrades and fusions against the hero table, so that no hero gets stuck and no
 * recipe asks for a hero that doesn't exist. `format` turns material lists into short texts, which
 * keeps the expected values readable.
 */
import { expect, test } from 'vitest';
import { resolve } from '@/core/container';
import { FactionType } from '@/proto-enums';
import { HeroConfigService } from './hero-config';
import { HeroFuseConfig } from './hero-fuse';
import type { HeroMaterialSpec } from './hero-materials';
import { HeroStarUpConfig } from './hero-star-up';

const starUp = resolve(HeroStarUpConfig);
const fuse = resolve(HeroFuseConfig);

const format = (materials: readonly HeroMaterialSpec[]) =>
  materials.map(
    ({ id, faction, star, count, keptBase }) =>
      `${count} x ${id ?? `any ${FactionType[faction!]} ${star}-star`}${keptBase ? ' kept' : ''}`,
  );

test('every hero can reach its highest star, and all required materials exist', () => {
  const heroes = resolve(HeroConfigService);
  // An upgrade row belongs to the star that the hero leaves. Hero 1107 has rows from 110706 to
  // 110714, but none for 110715, because there is no 16th star.
  expect(starUp.keys).toEqual(heroes.keys.filter((id) => id % 100 >= 6 && heroes.contains(id + 1)));
  const materials = [...starUp.cfgs, ...fuse.cfgs].flatMap((row) => row.materials);
  // Materials without an id accept any hero of a faction and star, so there is nothing to look up.
  expect(materials.filter(({ id }) => id && !heroes.contains(id))).toEqual([]);
  // Shadow fusions do consume 520103, but `isMaterial` only knows the 5-star heroes needed for 6
  // stars.
  expect([fuse.isMaterial(520_103), fuse.isMaterial(110_605)]).toEqual([false, true]);
});

test.each([
  [110_706, 2000, ['6 x any basic 5-star']],
  [610_207, 3000, ['1 x any light 6-star', '6 x any light 5-star']],
  [520_409, 10_000, ['3 x 520405', '1 x any mixed 9-star', '1 x any shadow 6-star']],
  [110_714, 30_000, ['3 x 110705', '1 x any mixed 10-star', '1 x any mixed 9-star']],
])('the next star of hero %d costs %d badges and the heroes %j', (id, badges, materials) => {
  const row = starUp.cfg(id);
  expect(row.cost).toMatchObject([{ cfgId: 10_005, count: badges }]);
  expect(format(row.materials)).toEqual(materials);
});

test('heroes below 6 stars have no star upgrade', () => {
  expect(starUp.contains(110_705)).toBe(false);
  // `cfg` still returns an empty row for an id outside the keys, so only `contains` tells the
  // difference.
  expect(starUp.cfg(110_705)).toMatchObject({ materialCnt: 0, cost: [], materials: [] });
});

// Here the id is the result of the fusion. The count includes the kept hero: 1 + 1 + 1 + 5 = 8 for
// 110706. Hero 5202 ends at 5 stars, so 520206 has no row.
test.each([
  [110_706, 8, ['1 x 110705 kept', '1 x 110705', '1 x 110605', '5 x any basic 5-star']],
  [520_206, 0, null],
  [110_405, 12, ['1 x 110404 kept', '2 x 110404', '5 x any basic 4-star', '4 x any basic 3-star']],
  [630_105, 12, ['1 x 630104 kept', '2 x 630104', '4 x 640103', '5 x any light 4-star']],
])('the fusion to hero %d requires %d heroes: %j', (id, count, materials) => {
  const row = fuse.tryCfg(id);
  expect(row && [row.materialCnt, format(row.materials)]).toEqual(materials && [count, materials]);
});
