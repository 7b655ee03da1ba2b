/*
 * Checks the calculated gear tables against fixed numbers, so that a change to a formula or to the
 * list of tiers shows up as a different value. GearConfig is resolved once and shared by the
 * tests. `valuesOf` and `amounts` turn attributes and commands into plain values that are easy to
 * compare.
 */
import { expect, it, test } from 'vitest';
import { resolve } from '@/core/container';
import { Attribute, AttrSource, CmdType, GEAR_TYPE_LIST, GearType, Quality } from '@/proto-enums';
import { GearConfig, identifiedGearOfEachSlot } from './gear-config';
import { gearSetAttrs } from './gear-sets';

const table = resolve(GearConfig);
const valuesOf = (id: number) =>
  Object.fromEntries(table.cfg(id).attrs.map(({ attr, value }) => [Attribute[attr], value]));
/**
 * Gold commands become their signed amount, where a negative number is a cost. Other commands
 * become text such as `1011 x 3`, with 1 for a missing count.
 */
const amounts = (cmds: readonly { cfgId?: number | null; gold?: number | null; count?: number | null }[]) =>
  cmds.map(({ cfgId, gold, count }) => gold ?? `${cfgId} x ${count ?? 1}`);

test('three pieces are forged into the next tier, except for the two lowest tiers and the highest', () => {
  for (const slot of GEAR_TYPE_LIST) {
    const tiers = table.cfgByType(slot);
    // The `nextId` of tier 2 is the id of tier 3, and so on, so the expected ids start at index 3.
    expect(tiers.map(({ nextId }) => nextId)).toEqual([0, 0, ...tiers.slice(3).map(({ id }) => id), 0]);
  }
  const firstWeapons = table.cfgByType(GearType.weapon).filter(({ id }) => id <= 1056);
  expect(firstWeapons.reduce((sum, { worth }) => sum + worth, 0)).toBe(40_790);
  // Icons are numbered without gaps: the gear at index 8 has an id that ends in 33, but its icon
  // ends in 09.
  expect(GEAR_TYPE_LIST.map((slot) => table.cfgByType(slot)[8]!.icon)).toContain('gear-11009');
});

test.each([
  [1001, 1, 10, 1000, 'gear-1001', [], 80],
  [1011, 77, 60, 6000, 'gear-1003', ['1011 x 3', -5230, '1012 x 1'], 523],
  [16_055, 289, 6140, 614_000, 'gear-16018', ['16055 x 3', -3_540_490, '16056 x 1'], 354_049],
])('gear %i has the expected values and costs', (id, level, worth, price, icon, forge, identifyGold) => {
  const cfg = table.cfg(id);
  expect(cfg).toMatchObject({ level, worth, price, icon });
  expect(amounts(cfg.forge)).toEqual(forge);
  expect(amounts(cfg.identify)).toEqual([`${id} x 1`, -identifyGold, `${id} x 1`]);
});

test.each([
  [1001, { attack: 31, defBreak: 0.004 }],
  [1056, { attack: 1250, defBreak: 0.076 }],
  [4056, { health: 111_515, dmgRed: 0.12 }],
  [12_001, { speed: 0, ctrl: 0.004 }],
])('gear %i gives a hero the attributes %j', (id, values) => {
  // The names are compared in order too, so a missing, additional or moved attribute fails the
  // test.
  const actual = valuesOf(id);
  for (const [attr, value] of Object.entries(values)) expect(actual[attr]).toBeCloseTo(value, 9);
  expect(Object.keys(actual)).toEqual(Object.keys(values));
});

test.each([
  [1053, { attack: 7230, health: 8130, defense: 680, speed: 80, agility: 4340, strength: 1630 }],
  [1053, { initEnergy: 270, crit: 0.0723, expertise: 0.0452, critResist: 0.0181 }],
  [1001, { attack: 20, defense: 2, speed: 1, critResist: 0.000_04 }],
])('identified gear %i has the base values %j', (id, bases) => {
  const { attrBases } = table.cfg(id);
  for (const [attr, base] of Object.entries(bases))
    expect([attr, attrBases[Attribute[attr as keyof typeof Attribute]]]).toEqual([attr, base]);
});

it('returns null for unknown ids', () => {
  // 1003 and 1099 don't end in a tier suffix, and 5001 belongs to no slot.
  expect([0, 1003, 5001, 1099, null].map((id) => table.tryCfg(id))).toEqual([null, null, null, null, null]);
});

test('creates one piece of gear for every slot', () => {
  expect(identifiedGearOfEachSlot(2, Quality.rare)).toEqual(
    [1011, 2011, 3011, 4011, 11_011, 12_011, 13_011, 14_011, 15_011, 16_011].map((cfgId) => ({
      type: CmdType.addIdentifiedGear,
      cfgId,
      skipCond: false,
      quality: 2,
    })),
  );
});

test.each([
  [
    [1033, 2033, 3033],
    [0.06, 0.01],
  ],
  [
    [1043, 2043, 3043, 4043],
    [0.09, 0.04, 0.04],
  ],
  [
    [1042, 2042, 3043, 4043],
    [0.08, 0.09],
  ],
  [[1032, 11_033, 1041], []],
])('a hero who wears the gear %j gets the set bonuses %j', (ids, values) => {
  const deltas = gearSetAttrs(ids);
  expect(deltas.map(({ value }) => Number(value.toFixed(9)))).toEqual(values);
  expect(deltas.every(({ source }) => source === AttrSource.gearSet)).toBe(true);
});
