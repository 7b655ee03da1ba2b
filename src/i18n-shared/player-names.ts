interface NameWords {
  /** Given names. */
  names: string;
  /** Prefixes of the given names, each written as one word. */
  prefixes: string;
  /** More prefixes: every first half goes with every second half. */
  halves: readonly [first: string, second: string];
  /** How the two halves become one word. */
  join?: (first: string, second: string) => string;
}

const words = (text: string) => text.trim().split(/\s+/);

/**
 * The words of random player names, separated by blanks: a prefix and a name, written as one. Computer opponents
 * are named by position in these lists, so every language has the same word at the same place.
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
    prefixes: [...words(prefixes), ...first.flatMap((one) => second.map((other) => join(one, other)))],
  };
}
