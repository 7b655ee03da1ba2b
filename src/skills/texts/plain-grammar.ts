import type { SkillClauses } from './clauses';

type JoiningFunctions = Pick<
  SkillClauses,
  'joinClauses' | 'joinSentences' | 'chance' | 'consequence' | 'and'
>;

interface JoiningWords {
  /** Joins clauses. Default: ", ". */
  comma?: string;
  /** Joins sentences. Default: "; ". */
  pause?: string;
  /** Includes the spaces: " and ". */
  and: string;
  /** For example, "a {percent} chance to {what}". */
  chance: string;
  /** Changes a clause that follows "a 30% chance to", for example from "stuns" to "stun". */
  asChance: (clause: string) => string;
}

/** For languages that can join clauses without changing their words. */
export const plainGrammar = ({ comma = ', ', pause = '; ', ...words }: JoiningWords): JoiningFunctions => {
  const and = (all: readonly string[]) =>
    all.length < 2 ? all.join() : `${all.slice(0, -1).join(comma)}${words.and}${all.at(-1)}`;
  return {
    joinClauses: (all) => all.join(comma),
    joinSentences: (all) => all.join(pause),
    chance: (percent, all) =>
      words.chance.replace('{percent}', percent).replace('{what}', () => and(all.map(words.asChance))),
    consequence: (ifs, what) => [...ifs, what].join(comma),
    and,
  };
};
