/**
 * The server generates the same numbers, so the arithmetic must match exactly: products are rounded to double
 * precision before they wrap to 32 bits. `Math.imul` would return other values.
 */
const MULTIPLIER = 73244475;

const spread = (x: number) => (x >>> 16) ^ x;

export const Hash32 = {
  /** Maps an integer to a number from 0 to 2^31. */
  hash32(value: number) {
    let x = value | 0;
    x = (spread(x) * MULTIPLIER) | 0;
    x = (spread(x) * MULTIPLIER) | 0;
    return Math.abs(spread(x));
  },
};

export const { hash32 } = Hash32;

export const SeededRandom = {
  nextInt: hash32,

  /** Returns a number from `lower` (inclusive) to `upper` (exclusive). */
  nextIntInRange(seed: number, lower: number, upper: number) {
    return lower >= upper ? lower : lower + (hash32(seed) % (upper - lower));
  },

  nextBoolean: (seed: number) => hash32(seed) % 2 === 0,

  randomOne<T>(seed: number, list: readonly T[]): T {
    if (!list.length) throw new Error('Random one from an empty list.');
    return list.length === 1 ? list[0]! : list[SeededRandom.nextIntInRange(seed, 0, list.length)]!;
  },
};

export function randomElement<T>(items: Iterable<T>): T | undefined {
  const list = [...items];
  return list[Math.floor(Math.random() * list.length)];
}
