import type { AnimSet } from '../anim-set';
import type { SkillBuilder } from '../tables/skill-effect-table';

/**
 * A number of a skill: the same at all levels, or what it is at the first and at the last one (between them it is
 * halfway), or what it is at each.
 */
type Growing = number | readonly [first: number, last: number] | readonly [number, number, number];

export const up = (...values: [first: number, last: number] | [number, number, number]): Growing => values;

/** What a skill does, and the numbers it does it with, in the order in which its text tells them. */
export type HeroSkill = readonly [args: readonly Growing[], build: SkillBuilder];

/** By base id: how the active skill looks, then the active skill and the passive ones. */
export type HeroSkills = Readonly<Record<number, readonly [anim: AnimSet, ...skills: HeroSkill[]]>>;

const halfway = (first: number, last: number) => {
  const middle = (first + last) / 2;
  return Number.isInteger(first) && Number.isInteger(last)
    ? Math.round(middle)
    : Math.round(middle * 100) / 100;
};

export function valueAt(value: Growing, level: number): number {
  if (typeof value === 'number') return value;
  const [first, last, third] = value as readonly [number, number, number?];
  const levels = third === undefined ? [first, halfway(first, last), last] : [first, last, third];
  return levels[level - 1]!;
}
