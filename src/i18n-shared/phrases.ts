/**
 * Skill texts consist of phrases: who is hit, how hard, for how long. Each language defines the phrases once, as
 * patterns. In a skill text, `<rounds:3>` inserts the phrase `rounds` with the third value of the skill:
 *
 *   'Deals <atkDamage:2> to <randomEnemies:1> for <rounds:3>'
 *
 * A phrase can have several grammatical forms. For example, `<enemies.dat:1>` is the dative of `<enemies:1>`. It uses
 * the pattern `enemies.dat` or, if the language has no such pattern, the pattern `enemies`.
 */

type PhraseName =
  | 'active'
  | 'passive'
  | 'basicAttackBecomes'
  | 'atkDamage'
  | 'trueDamage'
  | 'times'
  | 'blocks'
  | 'buffs'
  | 'debuffs'
  | 'stacks'
  | 'allies'
  | 'frontAllies'
  | 'backAllies'
  | 'weakestAllies'
  | 'randomAllies'
  | 'enemies'
  | 'frontEnemies'
  | 'backEnemies'
  | 'weakestEnemies'
  | 'strongestEnemies'
  | 'randomEnemies'
  | 'randomBackEnemies'
  | 'randomOrFrontEnemies';

/**
 * The text of a phrase. It can contain other phrases, and `{n}` stands for the value. A phrase that is also used
 * without a value has two texts, for example `['{n} enemy heroes', 'all enemy heroes']`.
 */
type Pattern = string | readonly [withValue: string, without: string];
export type PhraseBook = Readonly<Record<PhraseName, Pattern> & Record<string, Pattern>>;

/** Phrases that are the same in all languages, because `RichText` translates their tags. */
const MARKUP: Readonly<Record<string, Pattern>> = {
  percent: '[percent:{n}]',
  rounds: '[round:{n}]',
  attributes: '[skill:attrs:{id}]',
};

export function composePhrases(book: PhraseBook, text: string): string {
  return text.replace(/<(\w+)(\.\w+)?(?::(\w+))?>/g, (_, name: string, form = '', position?: string) => {
    const pattern = MARKUP[name] ?? book[name + form] ?? book[name];
    if (pattern === undefined) throw new Error(`No phrase "${name}"`);
    const chosen = typeof pattern === 'string' ? pattern : pattern[position ? 0 : 1];
    if (!position && /\{n[,}]/.test(chosen)) throw new Error(`The phrase "${name}" needs a value`);
    // Inner phrases get the same form and position: inside `<enemies.dat:1>`, `<count>` becomes `<count.dat:1>`.
    const positionSuffix = position ? `:${position}` : '';
    const inner = chosen.replace(
      /<(\w+)(\.\w+)?>/g,
      (_phrase, part: string, innerForm = form) => `<${part}${innerForm}${positionSuffix}>`,
    );
    return composePhrases(book, inner).replace(/\{n(?=[,}])/g, `{${position}`);
  });
}
