import type { SkillClauses } from './clauses';

type Joints = Pick<SkillClauses, 'label' | 'thought' | 'thoughts' | 'chance' | 'consequence' | 'and'>;

/** What waits for an event or a condition stands apart from the rest. */
const standsApart = (thought: string) => /^(?:若|[^，]*[时時后後]，)/.test(thought);

/** How clauses are joined in Chinese, in either script. */
export const chineseGrammar: Joints = {
  label: (name) => `${name}：`,
  thought: (all) => all.join('，'),
  thoughts: (all) =>
    all.reduce((text, one, i) => text + (standsApart(one) || standsApart(all[i - 1]!) ? '；' : '，') + one),
  chance: (percent, all) => `有${percent}概率${all.join('，')}`,
  /** The rounds in which something happens come before the moment; how often it does follows in brackets. */
  consequence: (ifs, what) => {
    const rounds = ifs.filter((one) => /^(?:前.*回合$|[从從]第)/.test(one));
    const limits = ifs.filter((one) => one.startsWith('（'));
    const others = ifs.filter((one) => !rounds.includes(one) && !limits.includes(one));
    return [...rounds, ...others, what].join('，') + limits.join('');
  },
  and: (all) => (all.length < 2 ? all.join('') : `${all.slice(0, -1).join('、')}和${all.at(-1)}`),
};
