import { describe, expect, it } from 'vitest';
import { TravelEventPb } from '@/adventure/travel/messages';
import { UseResultPb } from '@/inventory/item/messages';
import { type AnyRecordClass, toAlias, type WireMap } from '@/net/record';
import { EventDataPb } from '@/quests/event/messages';
import { BattleMetaPb, BattleRoleCharacterPb, BattleRolePb } from './battle';
import { CmdResultPb } from './cmd-results';
import {
  CmdAddItemPb,
  CmdCondPb,
  CmdPb,
  CmdProbPb,
  CmdWeightGroupPb,
  CmdWeightPb,
  toCmdRecord,
} from './commands';
import { CondAndPb, CondLevelPb, CondPb } from './conditions';
import { EffectResultPb } from './effect-results';

const modules = import.meta.glob<Record<string, unknown>>(
  ['../**/*messages.ts', './*.ts', '!./*.test.ts', '!./preload.ts'],
  { eager: true },
);
const classes = [...new Set(Object.values(modules).flatMap(Object.values))].filter(
  (it): it is AnyRecordClass => typeof it === 'function' && 'CLASS' in it,
);

const repeated = (values: string[]) => values.filter((value, index) => values.indexOf(value) !== index);

describe('record classes', () => {
  it('all names and routes are unique', () => {
    expect(classes.length).toBeGreaterThan(1000);
    expect(classes.filter((it) => it.name !== it.CLASS)).toEqual([]);
    expect(repeated(classes.map((it) => it.CLASS))).toEqual([]);
    expect(repeated(classes.map((it) => it.PATH).filter(Boolean))).toEqual([]);
  });

  it('each field of a class has a different one-letter key, even if the field is inherited', () => {
    const faulty = classes.filter((it) => {
      const letters = Object.values(it.fields).map((field) => field.key);
      return repeated(letters).length || letters.some((letter) => !/^[a-zA-Z]$/.test(letter));
    });
    expect(faulty.map((it) => it.CLASS)).toEqual([]);
  });

  it('the classes of all nested records are exported', () => {
    const nested = classes.flatMap((it) => Object.values(it.fields).flatMap((field) => field.of?.() ?? []));
    expect(nested.filter((it) => !classes.includes(it))).toEqual([]);
  });
});

describe('records with subtypes', () => {
  it.each<[AnyRecordClass, number, (tag: number) => WireMap]>([
    [CmdPb, 47, (a) => ({ a })],
    [CmdResultPb, 47, (a) => ({ a })],
    [CondPb, 62, (a) => ({ a })],
    [EffectResultPb, 40, (a) => ({ a })],
    [BattleMetaPb, 12, (a) => ({ a })],
    [EventDataPb, 17, (a) => ({ a })],
    [TravelEventPb, 6, (a) => ({ a })],
    [UseResultPb, 1, (a) => ({ a })],
    [BattleRolePb, 3, (b) => ({ a: 1, b })],
  ])('decodes each subtype of $0 as its own class', (base, count, wire) => {
    const read = Array.from({ length: 100 }, (_, tag) => base.fromAlias(wire(tag)));
    const subtypes = new Set(read.map((it) => (it.constructor as AnyRecordClass).CLASS));
    expect(subtypes.size).toBe(count + 1);
  });

  it('the second field of a battle role selects its subtype', () => {
    const role = BattleRolePb.fromAlias({ a: 7, b: 3, s: '1001' });
    expect(role).toBeInstanceOf(BattleRoleCharacterPb);
    expect(role).toMatchObject({ id: 7, playerId: '1001' });
  });

  it('nested commands keep their classes when they are decoded and encoded', () => {
    const wire = {
      a: 36,
      b: 1,
      c: [
        { a: 6, b: 40, c: [] },
        {
          a: 35,
          b: 60,
          c: [
            {
              a: 30,
              b: 0.25,
              c: [
                {
                  a: 18,
                  b: { a: 1, c: [{ a: 35, c: 1, d: 25 }] },
                  c: [
                    { a: 6, b: 10005, c: 2 },
                    { a: 47, b: 'of a later version', x: [1] },
                  ],
                },
              ],
            },
          ],
        },
      ],
    };
    const group = CmdPb.fromAlias(wire) as CmdWeightGroupPb;
    const [blank, weight] = group.cmds!;
    const prob = weight!.cmds![0] as CmdProbPb;
    const cond = prob.cmds![0] as CmdCondPb;
    const both = cond.cond as CondAndPb;
    const [item, unknown] = cond.cmds!;
    for (const [value, type] of [
      [group, CmdWeightGroupPb],
      [blank, CmdWeightPb],
      [weight, CmdWeightPb],
      [prob, CmdProbPb],
      [cond, CmdCondPb],
      [both, CondAndPb],
      [both.conds![0], CondLevelPb],
      [item, CmdAddItemPb],
      [unknown, CmdPb],
    ] as const)
      expect(value).toBeInstanceOf(type);
    expect(item).toMatchObject({ cfgId: 10005, count: 2 });
    expect(unknown!.type).toBe(47);
    expect(toAlias(group)).toEqual(wire);
  });

  it.each([
    { type: 6, cfgId: 10005, count: 2 },
    { a: 6, b: 10005, c: 2 },
  ])('converts %o to a command', (given) => {
    const command = toCmdRecord(given);
    expect(command).toBeInstanceOf(CmdAddItemPb);
    expect(toAlias(command)).toEqual({ a: 6, b: 10005, c: 2 });
  });
});
