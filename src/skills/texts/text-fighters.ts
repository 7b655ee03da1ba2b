/*
 * Decides how a text names the fighters that an effect refers to. `fighterOf` resolves a selector
 * to one of the current fighters or to a new group with a phrase. `nextWords` hands out that
 * phrase once, and afterwards the short word for the person. The spent phrase is deleted from the
 * fighter object, so all holders of the same object see the change.
 */
import { Attribute, SkillSelectorType as S } from '@/proto-enums';
import type { SkillSelector } from '../effect-nodes';
import type { Person, SkillClauses } from './clauses';
import { argPosition } from './positions';
import { type Inflected, inForm, wordOf } from './words';

/** A fighter in a text. `phrase` is a full description, which is only used for the first mention. */
export interface TextFighter {
  person: Person;
  phrase?: string;
}

export interface TextFighters {
  subject: TextFighter;
  actor: TextFighter;
  target: TextFighter;
}

export const createFighter = (person: Person): TextFighter => ({ person });
export const SELF = createFighter('self');

/** Names of the phrases for groups of fighters. The keys consist of words from `selectorWord`. */
const GROUP_PHRASES: Readonly<Record<string, string>> = {
  'enemy pos': 'enemies',
  'enemy front pos': 'frontEnemies',
  'enemy back pos': 'backEnemies',
  'enemy health': 'weakestEnemies',
  'enemy health-desc': 'strongestEnemies',
  'enemy random': 'randomEnemies',
  'enemy back random': 'randomBackEnemies',
  'ally pos': 'allies',
  'ally front pos': 'frontAllies',
  'ally back pos': 'backAllies',
  'ally health': 'weakestAllies',
  'ally random': 'randomAllies',
};

function selectorWord(step: SkillSelector): string {
  switch (step.type) {
    case S.enemy:
      return 'enemy';
    case S.ally:
      return 'ally';
    case S.front:
      return 'front';
    case S.back:
      return 'back';
    case S.sortPos:
      return 'pos';
    case S.sortRand:
      return 'random';
    case S.sortAttr:
      // Only health has words here: ascending order puts the lowest first, which leads to the
      // `weakest` phrases. A `?` matches no key of `GROUP_PHRASES`, so `fighterOf` throws an
      // error.
      return step.attr === Attribute.health ? (step.asc ? 'health' : 'health-desc') : '?';
    // An empty word drops out of the key. `fighterOf` reads the limit separately.
    case S.alive:
    case S.limit:
      return '';
    default:
      return '?';
  }
}

export function fighterOf(selector: SkillSelector, fighters: TextFighters): TextFighter {
  switch (selector.type) {
    case S.subject:
    case S.holder:
      return fighters.subject;
    case S.actor:
    case S.source:
      return fighters.actor;
    case S.target:
      return fighters.target;
    case S.and: {
      const [first] = selector.selectors;
      // If the first selector is neither enemy nor ally, it decides alone and the others are
      // ignored.
      if (first?.type !== S.enemy && first?.type !== S.ally) return fighterOf(first!, fighters);
      // For example, enemy, alive, random order and a limit equal to the first argument give the
      // key `enemy random` and the phrase `<randomEnemies:1>`. The words keep the order of the
      // selectors, so another order may match no key.
      const steps = selector.selectors.map(selectorWord).filter(Boolean).join(' ');
      const name = GROUP_PHRASES[steps];
      if (!name) throw new Error(`No phrase describes the targets "${steps}"`);
      const limit = selector.selectors.find((step) => step.type === S.limit);
      const position = limit ? argPosition(limit.limit) : undefined;
      if (limit && !position) throw new Error(`The number of "${steps}" must be a value of the skill`);
      return {
        person: first.type === S.enemy ? 'target' : 'them',
        phrase: position ? `<${name}:${position}>` : `<${name}>`,
      };
    }
    default:
      throw new Error(`No phrase describes a selector of type ${selector.type}`);
  }
}

/** Returns the words for a fighter: "2 random enemies" at the first mention, then "the target". */
export function nextWords(fighter: TextFighter, { who }: SkillClauses): Inflected {
  const { person, phrase } = fighter;
  // The returned function keeps the phrase, so one clause can ask for several forms of it. The
  // phrase is spent even if that function is not called.
  delete fighter.phrase;
  return (form) => (phrase ? inForm(phrase, form) : wordOf(who, person, form));
}
