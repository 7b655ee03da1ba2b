/*
 * Checks the generated skill texts against the real effect table. `describe` builds a skill with
 * placeholder arguments, so the expected texts contain argument positions instead of numbers. The
 * tests compare placeholders with the signatures, try a grammar that differs from English, provoke
 * the error for a skill without a text, and look for arguments that no text mentions.
 */
import { expect, it } from 'vitest';
import { skillWords } from '@/i18n/en-US/cfg/skills';
import { skillEffectRows } from '../tables/skill-effect-rows';
import { placeholderArgs } from './positions';
import { SKILL_SIGNATURES } from './skill-signatures';
import { type SkillWords, describeSkill } from './skill-texts';

const rows = skillEffectRows();
const describe = (id: number, words = skillWords) => {
  const [args, builder] = rows.get(id)!;
  // A number in place of a builder refers to another skill, so there are no effects to describe
  // under this id.
  if (typeof builder === 'number') throw new Error(`${id} shares the text of ${builder}`);
  return describeSkill(id, builder(...placeholderArgs(args.length)), words);
};

/**
 * Reduces a text to its placeholders, sorted so that word order does not matter. For example,
 * `<atkDamage:2>`, `[percent:{3}]` and `[round:{4}]` become `atkDamage:2`, `percent:3` and
 * `rounds:4`. Repeated placeholders are kept, and the labels are left out.
 */
const placeholdersOf = (text: string) =>
  (text.match(/<\w+(:\d+)?>|\[(percent|round):\{[^\]]+\]|\[buff:[^\]]+\]|\{\d+\}/g) ?? [])
    .map((found) =>
      found
        .replace(
          /^\[(?:(percent)|(round)):\{(\d+)\}\]$/,
          (_, percent, _round, at) => `${percent ?? 'rounds'}:${at}`,
        )
        .replace(/^<(.*)>$/, '$1'),
    )
    .filter((found) => found !== 'active' && found !== 'passive')
    .sort();

it.each(
  SKILL_SIGNATURES.flatMap(([ids, content, buffDescs = '']) =>
    ids.split(' ').map((id) => [Number(id), content, buffDescs] as const),
  ),
)('the text of skill %i contains %s', (id, content, buffDescs) => {
  const text = describe(id);
  // Unlike the placeholders, the buff descriptions must keep their order.
  // `[buffDesc:soulHarm:{2}]` is compared as `soulHarm:2`.
  expect(
    [placeholdersOf(text.desc), text.buffDescs.join(' ').replace(/\[buffDesc:|[\]{}]/g, '')],
    `If you changed the effects of skill ${id} on purpose, update its row in skill-signatures.ts`,
  ).toEqual([content.split(' ').sort(), buffDescs]);
});

const { clauses, customTexts } = skillWords;
/** A few German phrases, to test a grammar that differs from English. */
const german: SkillWords = {
  ...skillWords,
  customTexts: { ...customTexts, 110221: 'Steinhaut', 110321: '<passive> (selten): kontert' },
  clauses: {
    ...clauses,
    // The colon depends on the id, which shows that `label` receives it: 110221 gets the narrow
    // one, 110411 the wide one.
    label: (name, id) => (id < 110_300 ? `${name}: ` : `${name}：`),
    joinClauses: (all) => all.join(' und '),
    joinSentences: (all) => all.join('. '),
    chance: (percent, all) => `mit ${percent} Chance ${all.join(' und ')}`,
    and: (all) => all.join(' und '),
    // Only composed texts pass through `finish`, so the handwritten `Steinhaut` is expected
    // without a full stop.
    finish: (text) => `${text}.`,
    who: { ...clauses.who, 'target.acc': 'das Ziel' },
    attributes: {
      ...clauses.attributes,
      Atk: 'den Angriff',
      'Atk.own': 'den eigenen Angriff',
      Def: 'die Abwehr',
      Speed: 'das Tempo',
      DmgRed: 'den Schutz',
    },
    attributeOf: {
      ...clauses.attributeOf,
      self: '{what.own}',
      target: '{what} des Ziels',
      group: '{what} {who.gen}',
    },
    nextAttributeOf: { group: 'deren {what}' },
    changes: {
      raise: 'hebt {changes}{lasting} an',
      raisedAttribute: '{attribute} um {amount}',
      lower: 'senkt {changes}{lasting}',
      loweredAttribute: '{attribute} um {amount}',
    },
    groupChanges: undefined,
    lasting: ' für {rounds}',
    effects: { ...clauses.effects, damage: 'fügt {who.dat} {amount} zu', stun: 'betäubt {who.acc}' },
  },
};

// The first mention shows the group phrase with its case, such as `<randomEnemies.dat:1>`, and the
// next one the words `das Ziel`. The text of skill 110321 starts with its own label, so no second
// one is added.
it.each([
  [
    110111,
    '<active>: fügt <randomEnemies.dat:1> <atkDamage:2> zu. mit [percent:{3}] Chance betäubt das Ziel für [round:{4}].',
  ],
  [
    110411,
    '<active>：fügt <weakestEnemies.dat:1> <atkDamage:2> zu und senkt den Angriff des Ziels um [percent:{3}] für [round:{4}]. hebt den eigenen Angriff um [percent:{5}] für [round:{6}] an.',
  ],
  [
    10200,
    'fügt <randomEnemies.dat:1> <trueDamage:2> zu und senkt die Abwehr des Ziels um [percent:{3}] und das Tempo um {4} für [round:{5}]. hebt den Angriff <randomAllies.gen:6> um [percent:{7}] für [round:{8}] an.',
  ],
  [
    330441,
    '<passive>：when own HP first falls below [percent:{1}], hebt den Schutz <allies.gen> um [percent:{2}] und deren den Angriff um [percent:{2}] für [round:{3}] an.',
  ],
  [110221, '<passive>: Steinhaut'],
  [110321, '<passive> (selten): kontert'],
])('supports other grammars: the text of skill %i is %s', (id, text) => {
  expect(describe(id, german).desc).toBe(text);
});

it('throws an error with the id of a skill that needs a handwritten text but has none', () =>
  expect(() => describe(230_321, { ...skillWords, customTexts: {} })).toThrow('Describe skill 230321 in'));

it('mentions every value of every skill, in the text or in the description of a buff', () => {
  const incomplete = [...rows].flatMap(([id, [args, builder]]) => {
    if (typeof builder === 'number') return [];
    const { desc, buffDescs } = describe(id);
    // `<attributes>` stands for a whole list that is filled in later, so its values can't be found
    // here.
    if (desc.includes('<attributes>')) return [];
    // Finds positions in both notations: 2 in `<atkDamage:2>` and 3 in `[percent:{3}]`.
    const values = new Set(
      [desc, ...buffDescs]
        .join()
        .match(/(?<=[:{])\d+(?=[>},])/g)
        ?.map(Number),
    );
    // Each position from 1 on must occur, and the equal size rules out positions beyond the
    // arguments.
    return args.every((_, index) => values.has(index + 1)) && values.size === args.length
      ? []
      : [`${id} ${desc}`];
  });
  expect(incomplete).toEqual([]);
});
