import { expect, it } from 'vitest';
import { skillWords } from '@/i18n/en-US/cfg/skills';
import { skillEffectRows } from '../tables/skill-effect-rows';
import { markedArgs } from './positions';
import { SKILL_SIGNATURES } from './skill-signatures';
import { describeSkill } from './skill-texts';

const rows = skillEffectRows();
const tell = (id: number) => {
  const [args, builder] = rows.get(id)!;
  if (typeof builder === 'number') throw new Error(`${id} shares the text of ${builder}`);
  return describeSkill(id, builder(...markedArgs(args.length)), skillWords);
};

/** What a text tells, in no order: phrases and tags with the position of their value. */
const toldBy = (text: string) =>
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
  SKILL_SIGNATURES.flatMap(([ids, told, notes = '']) =>
    ids.split(' ').map((id) => [Number(id), told, notes] as const),
  ),
)('%i tells %s', (id, told, notes) => {
  const text = tell(id);
  expect([toldBy(text.desc), text.notes.join(' ').replace(/\[buffDesc:|[\]{}]/g, '')]).toEqual([
    told.split(' ').sort(),
    notes,
  ]);
});
it('tells every number of every skill, in the text or in a note', () => {
  const untold = [...rows].flatMap(([id, [args, builder]]) => {
    if (typeof builder === 'number') return [];
    const { desc, notes } = tell(id);
    if (desc.includes('<attributes>')) return [];
    const told = new Set(
      [desc, ...notes]
        .join()
        .match(/(?<=[:{])\d+(?=[>},])/g)
        ?.map(Number),
    );
    return args.every((_, index) => told.has(index + 1)) && told.size === args.length
      ? []
      : [`${id} ${desc}`];
  });
  expect(untold).toEqual([]);
});
