/*
 * Checks that the effects of all skills can be built, numbered and looked up by level. One
 * `SkillEffectTable` with the real rows serves the tests about game data, while the tests in `the
 * table` create small tables from handmade rows to provoke single errors. The last test bypasses
 * the table: it calls the builders from `skillEffectRows` directly and sorts the skills into
 * kinds, so its counts change whenever a skill is added or its top-level effects change.
 */
import { describe, expect, it } from 'vitest';
import { resolve } from '@/core/container';
import { HeroBaseTable } from '@/hero/tables/hero-base';
import { EffectType, SkillType } from '@/proto-enums';
import { attackDamage, lockBasicEffect, stun, withProb } from '../effects';
import { actEffect } from '../effects/general';
import { randomEnemies } from '../effects/selectors';
import { skillKindOf } from '../skill-ids';
import { SkillDisplayTable } from './skill-display-table';
import { skillEffectRows } from './skill-effect-rows';
import { type SkillEffectRow, SkillEffectTable } from './skill-effect-table';

const table = new SkillEffectTable();

it('can build the effects of every skill', () => {
  expect(table.keys).toEqual(new SkillDisplayTable().keys);
  for (const { id, flatten } of table.cfgs) {
    const buffs = flatten.filter(({ type }) => type === EffectType.addBuff).length;
    // An effect id is the skill id times 100 plus a running number, so a skill has room for 99
    // ids. An `addBuff` effect uses two of them, one for itself and one for its `cfg`, which is
    // why buffs count twice. With 100 ids, the last one would fall outside the skill's own range.
    expect(flatten.length + buffs, `${id}`).toBeLessThan(100);
  }
});

/** `directDamage` lists the effects that deal direct damage: 2 stands for the effect whose id ends with 02. */
it.each<[skillId: number, idCount: number | null, directDamage: number[]]>([
  [110_111, 7, [2]],
  [10_100, 12, [2]],
  [111_131, 13, [3]],
  [210_611, 12, [2, 8]],
  [220_811, 26, [2]],
  [150_511, 33, [2, 8, 22]],
  [110_811, 6, [3, 4]],
  [110_021, 1, []],
  [110_321, null, []],
])('gives the effects and buffs of skill %i consecutive ids', (id, idCount, directDamage) => {
  const { flatten } = table.cfg(id);
  const last = flatten.at(-1)!;
  // The id of a buff's `cfg` comes directly after the id of the effect that adds it.
  const ids = flatten.flatMap((effect) =>
    effect.type === EffectType.addBuff ? [effect.id!, effect.cfg.id!] : effect.id!,
  );
  // For skill 110_111 with its 7 ids, this expects 11_011_101 to 11_011_107 without gaps and in
  // the order of `flatten`.
  expect(ids).toEqual(ids.map((_, index) => id * 100 + index + 1));
  // With `null` only the number of ids stays unchecked; the other expectations still apply.
  if (idCount) expect(ids).toHaveLength(idCount);
  expect(last.skillId).toBe(id);
  const direct = flatten.flatMap((effect) =>
    effect.type === EffectType.damage && effect.direct ? effect.id! % 100 : [],
  );
  expect(direct).toEqual(directDamage);
});

it('gives the effects of an "else" branch lower ids than those of the "then" branch', () => {
  const ternary = table.cfg(150_511).flatten.filter(({ type }) => type === EffectType.ternary);
  const outer = ternary.find((effect) => 'others' in effect && effect.others)!;
  // Lists only the direct children of a branch. The numbers that are skipped, such as 10 between 9
  // and 11, belong to nested effects or to the `cfg` of a buff.
  const ends = (effects: { id?: number }[] = []) => effects.map(({ id }) => id! % 100);
  expect([
    ends('others' in outer ? outer.others : []),
    ends('effects' in outer ? outer.effects : []),
  ]).toEqual([
    [8, 9, 11],
    [20, 22, 23, 25],
  ]);
});

describe('the table', () => {
  // `Object.entries` returns the ids as strings, but the table looks them up as numbers, so they
  // are converted back.
  const tableOf = (rows: Record<number, SkillEffectRow>) =>
    new SkillEffectTable(new Map(Object.entries(rows).map(([id, row]) => [Number(id), row])));
  const hit = () => attackDamage(1);

  // Each case asks for skill 110_111. In the third one, row 110111 refers to row 5, which again
  // holds a number. `getEffects` follows only one reference, so it stops there and reports the 6.
  it.each<[string, Record<number, SkillEffectRow>, string]>([
    ['an unknown skill', {}, 'skill effect config not found: 110111'],
    [
      'a reference to an unknown skill',
      { 110111: [[1], 12_345] },
      'skill effect refer not found: 12345 (from 110111)',
    ],
    [
      'a reference to a reference',
      { 110111: [[], 5], 5: [[], 6], 6: [[], () => []] },
      'refer[1] is not a function: 6',
    ],
    [
      'a `lockBasic` effect inside a condition',
      { 110111: [[], () => [withProb(0.5, lockBasicEffect())]] },
      'Lookup effect 24 cannot be nested inside cond/ternary (skillId=110111)',
    ],
    [
      'a `lockBasic` effect inside an action',
      { 110111: [[], () => [actEffect(randomEnemies(), lockBasicEffect())]] },
      'Lookup effect 24 must be a top-level skill effect (skillId=110111)',
    ],
    ['an active skill without an action', { 110111: [[], () => [hit()]] }, 'Invalid active skill: 110111'],
  ])('rejects %s', (_, rows, message) => {
    const wrong = tableOf(rows);
    // The second call must fail in the same way, so a failed first call may not leave a config
    // behind that later calls would get.
    for (const _again of [1, 2]) expect(() => wrong.cfg(110_111)).toThrow(message);
  });

  it('accepts the buff `stun` inside a condition, although this buff contains a `lockBasic` effect', () => {
    const table = tableOf({
      110111: [[], () => [actEffect(randomEnemies(), hit(), withProb(0.5, stun(2)))]],
    });
    expect(table.cfg(110_111).flatten).toHaveLength(6);
  });
});

it('has different values for each level', () => {
  // The last digit of a hero skill id is its level: 110_712 and 110_713 are levels 2 and 3 of the
  // same skill.
  expect([110_712, 110_713, 20_012, 250_711, 250_713, 110_042].map((id) => table.cfg(id).args)).toEqual([
    [1, 0.2, 2, 1],
    [2.2, 0.3, 2, 5.8],
    [2, 1],
    [0, 1.5, 0.2, 2],
    [4, 3, 0.6, 2],
    [20],
  ]);
  // `toEqual` compares numbers exactly, so a rounded 0.93 might not match the sixth value.
  expect(table.cfg(10_130).args).toEqual([4, 223_500, 74_500, 3, 4, 0.03 + 0.03 * 30, 2]);
});

it('has the expected number of skills of each kind for the heroes of the first release', () => {
  const kinds: Record<string, number> = {};
  for (const [id, [args, builder]] of skillEffectRows()) {
    // A number as builder marks a row that reuses another skill's builder. Skipping these rows
    // counts a hero skill once instead of once per level.
    if (typeof builder === 'number' || id < 20_000 || id > 310_121) continue;
    if (resolve(HeroBaseTable).tryCfg(Math.floor(id / 100))?.version) continue;
    // Contains only the types of top-level effects; what is nested in a condition or buff doesn't
    // influence the kind.
    const types = new Set(builder(...args).map(({ type }) => type));
    const passive = skillKindOf(id) === SkillType.passive;
    // The order of the checks matters: a passive skill with both `attr` and `ternary` effects
    // counts as "attributes and more", not as "under a condition".
    const kind = !passive
      ? 'attacks'
      : types.has(EffectType.replaceBasic)
        ? 'new basic attack'
        : types.has(EffectType.attr)
          ? types.size === 1
            ? 'attributes'
            : 'attributes and more'
          : types.has(EffectType.ternary)
            ? 'under a condition'
            : 'triggers';
    kinds[kind] = (kinds[kind] ?? 0) + 1;
  }
  expect(kinds).toEqual({
    attacks: 66,
    attributes: 49,
    'attributes and more': 8,
    triggers: 76,
    'new basic attack': 15,
    'under a condition': 3,
  });
});
