import type { SkillClauses } from './clauses';
import { plainGrammar } from './plain-grammar';

/** Joins clauses in Indonesian and Malay. */
export const malayGrammar = {
  ...plainGrammar({
    and: ' dan ',
    chance: 'peluang {percent} {what}',
    // "A chance to attack X, dealing Y" becomes "a chance to deal Y to X".
    asChance: (clause) => clause.replace(/^menyerang ([^,]+), memberikan (.*)$/, 'memberikan $2 kepada $1'),
  }),
  label: (name: string) => `${name}: `,
} satisfies Partial<SkillClauses>;
