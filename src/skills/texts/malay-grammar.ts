import type { SkillClauses } from './clauses';

type Joints = Pick<SkillClauses, 'label' | 'thought' | 'thoughts' | 'chance' | 'consequence' | 'and'>;

/** The first skills have a plain colon behind their label, all later ones a wide one. */
const LAST_WITH_PLAIN_COLON = 110_731;

/** What there is a chance for names its target behind the damage. */
const asChance = (clause: string) =>
  clause.replace(/^menyerang ([^,]+), memberikan (.*)$/, 'memberikan $2 kepada $1');

const and = (all: readonly string[]) =>
  all.length < 2 ? all.join() : `${all.slice(0, -1).join(', ')} dan ${all.at(-1)}`;

/** How clauses are joined in Indonesian and Malay. */
export const malayGrammar: Joints = {
  label: (name, id) => name + (id > LAST_WITH_PLAIN_COLON ? '：' : ': '),
  thought: (all) => all.join(', '),
  thoughts: (all) => all.join('; '),
  chance: (percent, all) => `peluang ${percent} ${and(all.map(asChance))}`,
  consequence: (ifs, what) => [...ifs, what].join(', '),
  and,
};
