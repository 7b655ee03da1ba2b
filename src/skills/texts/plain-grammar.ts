import type { SkillClauses } from './clauses';

type Joints = Pick<SkillClauses, 'thought' | 'thoughts' | 'chance' | 'consequence' | 'and'>;

interface JoiningWords {
  /** What stands between clauses, and between thoughts. */
  comma?: string;
  pause?: string;
  /** With its blanks: " and ". */
  and: string;
  /** "a {percent} chance to {what}" */
  chance: string;
  /** A clause as it reads where there is but a chance for it. */
  asChance: (clause: string) => string;
}

/** How clauses are joined where no word changes its form for it. */
export const plainGrammar = ({ comma = ', ', pause = '; ', ...words }: JoiningWords): Joints => {
  const and = (all: readonly string[]) =>
    all.length < 2 ? all.join() : `${all.slice(0, -1).join(comma)}${words.and}${all.at(-1)}`;
  return {
    thought: (all) => all.join(comma),
    thoughts: (all) => all.join(pause),
    chance: (percent, all) =>
      words.chance.replace('{percent}', percent).replace('{what}', () => and(all.map(words.asChance))),
    consequence: (ifs, what) => [...ifs, what].join(comma),
    and,
  };
};
