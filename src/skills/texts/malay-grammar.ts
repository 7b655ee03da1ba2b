import type { SkillClauses } from './clauses';
import { plainGrammar } from './plain-grammar';

/** The first skills have a plain colon behind their label, all later ones a wide one. */
const LAST_WITH_PLAIN_COLON = 110_731;

/** How clauses are joined in Indonesian and Malay. */
export const malayGrammar = {
  ...plainGrammar({
    and: ' dan ',
    chance: 'peluang {percent} {what}',
    // What there is a chance for names its target behind the damage.
    asChance: (clause) => clause.replace(/^menyerang ([^,]+), memberikan (.*)$/, 'memberikan $2 kepada $1'),
  }),
  label: (name: string, id: number) => name + (id > LAST_WITH_PLAIN_COLON ? '：' : ': '),
} satisfies Partial<SkillClauses>;
