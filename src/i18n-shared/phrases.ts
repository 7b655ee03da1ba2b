/**
 * The phrases of which skill texts are made: who is hit, how hard, for how long. A language gives each phrase
 * once, as a pattern; a skill text names the phrase and the position of the value it tells:
 *
 *   'Deals <atkDamage:2> to <randomEnemies:1> for <rounds:3>'
 *
 * Grammar lives in the patterns: plural branches, and forms such as a case. `<enemies.dat:1>` is told by the pattern
 * `enemies.dat`, or by the plain one, in which every phrase takes the form that it has.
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
 * `{n}` in a pattern is the value of the phrase; patterns may use one another. One that is also told without a
 * value ("all enemy heroes") has a second form for that.
 */
type Pattern = string | readonly [withValue: string, without: string];
export type PhraseBook = Readonly<Record<PhraseName, Pattern> & Record<string, Pattern>>;

/** These read the same everywhere, since markup tells the value in the reader's language. */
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
    // A phrase inside a phrase tells the same value in the same form.
    const value = position ? `:${position}` : '';
    const inner = chosen.replace(
      /<(\w+)(\.\w+)?>/g,
      (_phrase, part: string, own = form) => `<${part}${own}${value}>`,
    );
    return composePhrases(book, inner).replace(/\{n(?=[,}])/g, `{${position}`);
  });
}
