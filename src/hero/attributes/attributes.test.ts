/*
 * Checks how changes of an attribute combine into a total, how they are merged for display, how
 * combat power is weighted and how server records are filtered. The totals go through
 * `AttributeSet` as in the game, mostly with attack as the example.
 */
import { describe, expect, it } from 'vitest';
import { AttrDeltaPb } from '@/alias/attributes';
import { ATTRIBUTE_LIST, AttrSource, Attribute, ValueDeltaType } from '@/proto-enums';
import { scaleDelta } from '@/rules/value-delta';
import {
  type AttrDelta,
  attackBonus,
  attackFlat,
  critBonus,
  initEnergyFlat,
  moveSpeedFlat,
  withSource,
} from './attr-delta';
import { AttributeRules } from './attribute-rules';
import { AttributeSet } from './attribute-set';
import { ATTRIBUTE_GROUPS } from './attribute-table';
import { calcCombatPower } from './combat-power';

const { base, level, star, gem } = AttrSource;
/**
 * Lets a case list changes with a source next to changes without one.
 */
const from = (source: AttrSource, ...deltas: AttrDelta[]) => withSource(source, deltas);
const attackScale = (value: number): AttrDelta => ({ attr: Attribute.attack, ...scaleDelta(value) });

describe('the total of an attribute', () => {
  // In the longest case, the base is 100 + 50 = 150, the factor 1.1 and the bonuses 0.2 + 0.3 =
  // 0.5. That gives 150 * 1.1 * 1.5 = 247.5, and the 30 from the gem and the 10 without a source
  // are added afterwards: 287.5.
  it.each<[string, AttrDelta[], [ValueDeltaType, number] | undefined]>([
    ['bonuses alone add up', [attackBonus(0.05), attackBonus(0.03)], [ValueDeltaType.bonus, 0.08]],
    ['factors alone have no effect', [attackScale(2)], undefined],
    [
      'without a base, the bonus remains',
      [...from(base, attackFlat(0)), attackBonus(0.3)],
      [ValueDeltaType.bonus, 0.3],
    ],
    [
      'factors and bonuses multiply only the base',
      [
        ...from(base, attackFlat(100)),
        ...from(level, attackFlat(50)),
        attackScale(1.1),
        attackBonus(0.2),
        ...from(gem, attackBonus(0.3), attackFlat(30)),
        attackFlat(10),
      ],
      [ValueDeltaType.flat, 287.5],
    ],
    [
      'flat changes of stars belong to the base',
      [...from(star, attackFlat(10)), attackBonus(1)],
      [ValueDeltaType.flat, 20],
    ],
    [
      'a negative change is added after the bonus',
      [...from(base, attackFlat(10)), attackFlat(-10), attackBonus(0.5)],
      [ValueDeltaType.flat, 5],
    ],
  ])('%s', (_, deltas, expected) => {
    const final = new AttributeSet(deltas).getAttrDeltas(Attribute.attack).getFinal();
    // If no total is expected, both sides are undefined, which also proves that `getFinal`
    // returned nothing.
    expect(final?.type).toBe(expected?.[0]);
    // Sums of fractions aren't exact in floating point, so the value is compared to 10 digits.
    if (expected) expect(final?.value).toBeCloseTo(expected[1], 10);
  });

  // The gem's flat amounts merge to 3, while its bonus keeps a row of its own. Zero values are
  // skipped, so the factors 0, 2 and 3 give 6 and not 0.
  it('combines changes by source and type', () => {
    const set = new AttributeSet(
      from(gem, attackFlat(1), attackBonus(0.1), attackFlat(2)),
      [attackScale(0), attackScale(2), attackScale(3)],
      from(base, attackFlat(5), attackFlat(0)),
    );
    expect(
      set
        .getAttrDeltas(Attribute.attack)
        .getSourceRows()
        .map(({ source, value }) => [source, value]),
    ).toEqual([
      [gem, 3],
      [gem, 0.1],
      [undefined, 6],
      [base, 5],
    ]);
  });
});

// Initial energy gives 50 * 53.16 = 2658. Attack and critical hits give 1010 + 355.55 = 1365.55,
// rounded to 1366. Move speed has weight 0, and strength is left out.
it.each([
  ['no attributes', [], 0],
  ['initial energy', [initEnergyFlat(50)], 2658],
  ['attack and critical hits', [attackFlat(1000), critBonus(0.05)], 1366],
  ['move speed and strength', [moveSpeedFlat(500), { ...attackFlat(100), attr: Attribute.strength }], 0],
])('calculates the combat power of a fighter with %s', (_, deltas, power) =>
  expect(calcCombatPower(new AttributeSet(deltas))).toBe(power),
);

// Sorted by number, because the groups don't follow the order of the list. An attribute in two
// groups would fail here too.
it('every attribute belongs to a group', () =>
  expect(
    Object.values(ATTRIBUTE_GROUPS)
      .flat()
      .sort((a, b) => a - b),
  ).toEqual([...ATTRIBUTE_LIST]));

it('ignores unknown and incomplete attributes from the server', () => {
  const records = [
    { attr: Attribute.crit, delta: { type: ValueDeltaType.bonus, value: 0.1 } },
    { attr: 21, delta: { type: ValueDeltaType.flat, value: 1 } },
    { attr: Attribute.attack, delta: { type: ValueDeltaType.flat, value: 7 } },
    { attr: Attribute.attack },
  ].map((record) => AttrDeltaPb.create(record));
  // The record with attribute 21 and the one without a delta are dropped. The second call also
  // drops the flat attack.
  expect(AttributeRules.toAttrDeltas(records)).toEqual([critBonus(0.1), attackFlat(7)]);
  expect(AttributeRules.toIdentifiedGearAttrDeltas(records)).toEqual([critBonus(0.1)]);
});
