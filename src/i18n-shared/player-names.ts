interface NameWords {
  names: string;
  /** Words that can be placed before a name. */
  prefixes: string;
  /** Two lists of words that form more prefixes. For example, "Ash" and "born" form the prefix "Ashborn". */
  halves: readonly [first: string, second: string];
  /** Joins two words from `halves`. By default, the second directly follows the first. */
  join?: (first: string, second: string) => string;
}

const words = (text: string) => text.trim().split(/\s+/);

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
