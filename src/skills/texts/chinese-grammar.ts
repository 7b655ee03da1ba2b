import type { SkillClauses } from './clauses';

type JoiningFunctions = Pick<
  SkillClauses,
  'label' | 'joinClauses' | 'joinSentences' | 'chance' | 'consequence' | 'and'
>;

/** Whether a clause starts with a condition, such as "If ..." or "After ...". */
const hasCondition = (clause: string) => /^(?:若|[^，]*[时時后後]，)/.test(clause);

/** Shared by Simplified and Traditional Chinese. */
export const chineseGrammar: JoiningFunctions = {
  label: (name) => `${name}：`,
  joinClauses: (all) => all.join('，'),
  joinSentences: (all) =>
    all.reduce(
      (text, clause, i) => text + (hasCondition(clause) || hasCondition(all[i - 1]!) ? '；' : '，') + clause,
    ),
  chance: (percent, all) => `有${percent}概率${all.join('，')}`,
  /** Orders the clauses as in "in the first 3 rounds, if attacked, heals itself (once per round)". */
  consequence: (ifs, what) => {
    const rounds = ifs.filter((clause) => /^(?:前.*回合$|[从從]第)/.test(clause));
    const limits = ifs.filter((clause) => clause.startsWith('（'));
    const others = ifs.filter((clause) => !rounds.includes(clause) && !limits.includes(clause));
    return [...rounds, ...others, what].join('，') + limits.join('');
  },
  and: (all) => (all.length < 2 ? all.join('') : `${all.slice(0, -1).join('、')}和${all.at(-1)}`),
};
