/*
 * Pins the numbers that the identification rules derive from the configuration tables: attribute
 * amounts, combat power, quality, level labels, the unbinding price and sigil costs. The pieces
 * are plain objects with a real `GearCfg` and chosen rolls, so no store or server is involved. The
 * expected values are literals, so a change to the settings or tables can fail these tests even if
 * the logic stays the same.
 */
import { describe, expect, it, test } from 'vitest';
import { resolve } from '@/core/container';
import {
  type AttrDelta,
  attackBonus,
  critBonus,
  dmgCritBonus,
  healthBonus,
} from '@/hero/attributes/attr-delta';
import { Attribute, GEAR_TYPE_LIST, GearType, Quality } from '@/proto-enums';
import { GearConfig } from '../gear/tables/gear-config';
import { IdentifiedGearRules } from './identified-gear-rules';
import { identifyQualityRange, sigilMinQuality, sigilQualityWeights, sigilTiers } from './identify-sigils';
import { IdentifyAttrConfig } from './tables/identify-attrs';

const { common, uncommon, rare, epic, legendary, artifact } = Quality;
const gear = (cfgId: number, ...attrs: AttrDelta[]) => ({ cfg: resolve(GearConfig).cfg(cfgId), attrs });
/**
 * Six equal rolls of at most 1 each, so clamping leaves the sum alone. Repeating one attribute is
 * fine, because the quality adds up the rolls without merging them.
 */
const rolls = (sum: number) => gear(1053, ...Array.from({ length: 6 }, () => attackBonus(sum / 6)));

test.each([
  ['the best random values', gear(1053, attackBonus(1), critBonus(1)), [2319.93, 0.015_58], 2454, uncommon],
  ['average random values', gear(1053, attackBonus(0.5), critBonus(0.5)), [1623.95, 0.010_906], 1718, common],
  [
    'random values outside the range from 0 to 1',
    gear(1053, attackBonus(-1), critBonus(7)),
    [927.97, 0.015_58],
    1048,
    common,
  ],
  ['the highest tier', gear(1056, attackBonus(1)), [3190.78], 3223, common],
  ['no attributes', gear(1053), [], 0, common],
  ["an attribute that the slot can't have", gear(1053, healthBonus(1)), [], 0, common],
])('calculates the attributes and quality of gear with %s', (_, piece, values, power, quality) => {
  const shown = IdentifiedGearRules.getDisplayAttrs(piece);
  // Needed because the loop below would pass without checking anything if the list were empty.
  expect(shown).toHaveLength(values.length);
  // Comparing the ratio gives the same relative tolerance to attack in the thousands and crit in
  // the hundredths.
  shown.forEach(({ value }, index) => expect(value / values[index]!).toBeCloseTo(1, 3));
  expect(IdentifiedGearRules.calcCombatPower(piece)).toBe(power);
  expect(IdentifiedGearRules.checkQuality(piece)).toBe(quality);
});

// Neighbouring rows enclose a limit, such as 1.79 and 1.81. They stay off the limit itself, where
// rounding in the sum of six fractions could tip the result.
test.each([
  [1.79, common],
  [1.81, uncommon],
  [3.23, uncommon],
  [3.25, rare],
  [4.43, rare],
  [4.45, epic],
  [5.39, epic],
  [5.41, legendary],
  [5.87, legendary],
  [6, artifact],
])('gear whose random values add up to %d has the quality %i', (sum, quality) =>
  expect(IdentifiedGearRules.checkQuality(rolls(sum))).toBe(quality),
);

describe('attributes of a slot', () => {
  const table = resolve(IdentifyAttrConfig);

  it('each attribute of a slot is listed once and has a factor', () => {
    for (const { required, candidates, factors } of GEAR_TYPE_LIST.map((slot) => table.cfg(slot))) {
      const all = [...required, ...candidates];
      expect(new Set(all).size).toBe(all.length);
      // The negated comparison also catches a missing factor. `identifiedGearAttrs` would treat
      // that as 0 and silently drop the attribute.
      expect(all.filter((attr) => !(factors[attr]! > 0))).toEqual([]);
    }
  });

  it.each([
    [GearType.weapon, Attribute.attack, 0.5134],
    [GearType.weapon, Attribute.crit, 0.3448],
    [GearType.weapon, Attribute.dmgAssassin, 0.0797],
    [GearType.ring, Attribute.health, 8.4148],
    [GearType.helmet, Attribute.ctrlImmunity, 0.002],
    [GearType.gloves, Attribute.dmgCrit, 1.4977],
    [GearType.shield, Attribute.defense, 1.2],
  ])('in slot %i, attribute %i has the factor %d', (slot, attr, factor) =>
    expect(table.cfg(slot).factors[attr]).toBe(factor),
  );
});

test('raises tiny bonuses to the smallest value that can be displayed', () => {
  const [attr] = IdentifiedGearRules.getDisplayAttrs(gear(15_001, dmgCritBonus(0)));
  expect(attr!.value).toBe(0.0001);
});

const bestWeapon = resolve(GearConfig).cfgByType(GearType.weapon).at(-1)!;
// Gear 1033 starts at level 199 and its successor at 215. A player of level 205 caps the range at
// 205, and one of level 150 pulls both ends down to 150, so a single level is shown.
test.each([
  [1033, 250, 'Lv.199~215'],
  [1033, 205, 'Lv.199~205'],
  [1033, 150, 'Lv.150'],
  [bestWeapon.id, 300, `Lv.${bestWeapon.level}~300`],
])('shows the possible levels of gear %i for a player of level %i: %s', (cfgId, level, label) =>
  expect(IdentifiedGearRules.formatIdentifyLevelLabel(resolve(GearConfig).cfg(cfgId), level)).toBe(label),
);

test('the price of unbinding does not depend on the random attributes', () =>
  expect(IdentifiedGearRules.calcUnbindCost({ ...gear(1033), level: 199 })).toBe(1433));

describe('sigils', () => {
  // At tier 0 the scaled costs are all 1, but each quality must cost at least one more than the
  // previous one, hence 1, 2, 3.
  it.each([
    [0, [1, 2, 3]],
    [8, [1, 2, 3]],
    [9, [1, 2, 4]],
    [10, [1, 3, 4]],
    [12, [1, 3, 6]],
    [15, [1, 4, 9]],
    [18, [1, 6, 12]],
  ])('for gear of tier %i, the three guaranteed qualities cost %j sigils', (tier, costs) =>
    expect(sigilTiers(tier).map((each) => each.sigilCost)).toEqual(costs),
  );

  // The count must match a cost exactly: at tier 12 the costs are 1, 3 and 6, so 2 sigils
  // guarantee nothing and common stays possible.
  it.each([
    [3, 8, epic, epic, artifact],
    [3, 12, rare, rare, artifact],
    [2, 12, null, common, artifact],
    [0, 12, null, common, artifact],
  ])('%i sigils for gear of tier %i guarantee the quality %s', (count, tier, floor, min, max) => {
    expect(sigilMinQuality(count, tier)).toBe(floor);
    expect(identifyQualityRange(count, tier)).toEqual({ min, max });
  });

  // Each step above the floor halves the weight: epic has 400 as the floor itself, 200 above rare
  // and 100 above uncommon. No weight falls below 1.
  it('each quality above the guaranteed one is less likely than the previous one', () =>
    expect(
      [uncommon, rare, epic].map((floor) => sigilQualityWeights(floor).map(({ weight }) => weight)),
    ).toEqual([
      [2000, 700, 100, 8, 1],
      [1400, 200, 15, 1],
      [400, 30, 2],
    ]));
});
