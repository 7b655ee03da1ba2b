import type { SkillClauses } from './clauses';

type Joints = Pick<SkillClauses, 'thought' | 'thoughts' | 'chance' | 'consequence' | 'and'>;

interface JoiningWords {
  /** With its blanks: " and ". */
  and: string;
  /** "a {percent} chance to {what}" */
  chance: string;
  /** A clause as it reads where there is but a chance for it. */
  asChance: (clause: string) => string;
}

/** How clauses are joined where no word changes its form for it. */
export const plainGrammar = (words: JoiningWords): Joints => {
  const and = (all: readonly string[]) =>
    all.length < 2 ? all.join() : `${all.slice(0, -1).join(', ')}${words.and}${all.at(-1)}`;
  return {
    thought: (all) => all.join(', '),
    thoughts: (all) => all.join('; '),
    chance: (percent, all) =>
      words.chance.replace('{percent}', percent).replace('{what}', () => and(all.map(words.asChance))),
    consequence: (ifs, what) => [...ifs, what].join(', '),
    and,
  };
};
