/** Words separated by spaces or line breaks. */
type WordList = string;

interface NameWords {
  names: WordList;
  /** Words that can be placed before a name. */
  prefixes: WordList;
  /**
   * Further prefixes: each word of the first list joined to each word of the second. "Ash" and "born" form "Ashborn".
   */
  halves: readonly [first: WordList, second: WordList];
  /** Joins two words from `halves`. By default, the second directly follows the first. */
  join?: (first: string, second: string) => string;
}

const words = (list: WordList) => list.trim().split(/\s+/);

/**
 * Every language must list its words in the same order as English, so that the name of a bot has the same meaning in
 * all languages.
 */
export function playerNames({
  names,
  prefixes,
  halves,
  join = (first, second) => first + second,
}: NameWords) {
  const [first, second] = halves.map(words) as [string[], string[]];
  return {
    names: words(names),
    prefixes: [...words(prefixes), ...first.flatMap((start) => second.map((end) => join(start, end)))],
  };
}
