import type { AnimSet } from '../anim-set';
import type { SkillBuilder } from '../tables/skill-effect-table';

/**
 * A value that can depend on the level of the skill (1 to 3). `5` is the same at all levels, `[10, 20]` means 10, 15
 * and 20, and `[10, 20, 50]` lists all three values.
 */
type LevelValue = number | readonly [first: number, last: number] | readonly [number, number, number];

export const byLevel = (...values: [first: number, last: number] | [number, number, number]): LevelValue =>
  values;

/** The values in `args` are the parameters of `build`. In the skill text, `{1}` is the first value. */
export type HeroSkill = readonly [args: readonly LevelValue[], build: SkillBuilder];

/** Skills by base id of the hero. The first skill is the active one, and `anim` is its animation. */
export type HeroSkills = Readonly<Record<number, readonly [anim: AnimSet, ...skills: HeroSkill[]]>>;

const halfway = (first: number, last: number) => {
  const middle = (first + last) / 2;
  return Number.isInteger(first) && Number.isInteger(last)
    ? Math.round(middle)
    : Math.round(middle * 100) / 100;
};

export function valueAt(value: LevelValue, level: number): number {
  if (typeof value === 'number') return value;
  const [first, last, third] = value as readonly [number, number, number?];
  const levels = third === undefined ? [first, halfway(first, last), last] : [first, last, third];
  return levels[level - 1]!;
}
