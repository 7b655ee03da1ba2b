import type { SkillClauses } from './clauses';
import { plainGrammar } from './plain-grammar';

/** How clauses are joined in Indonesian and Malay. */
export const malayGrammar = {
  ...plainGrammar({
    and: ' dan ',
    chance: 'peluang {percent} {what}',
    // What there is a chance for names its target behind the damage.
    asChance: (clause) => clause.replace(/^menyerang ([^,]+), memberikan (.*)$/, 'memberikan $2 kepada $1'),
  }),
  label: (name: string) => `${name}: `,
} satisfies Partial<SkillClauses>;
