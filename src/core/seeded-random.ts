/**
 * The server draws the same numbers, so the arithmetic is fixed to the last bit: each product is formed in
 * double precision and loses its lowest bits before it wraps. `Math.imul` would give other values.
 */
const MULTIPLIER = 73244475;

const spread = (x: number) => (x >>> 16) ^ x;

export const Hash32 = {
  /** From a whole number to one from 0 to 2^31. */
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

  /** From `lower` up to, but not including, `upper`. */
  nextIntInRange(seed: number, lower: number, upper: number) {
    return lower >= upper ? lower : lower + (hash32(seed) % (upper - lower));
  },

  nextBoolean: (seed: number) => hash32(seed) % 2 === 0,

  randomOne<T>(seed: number, list: readonly T[]): T {
    if (!list.length) throw new Error('Random one from an empty list.');
    return list.length === 1 ? list[0]! : list[SeededRandom.nextIntInRange(seed, 0, list.length)]!;
  },
};

/** By the platform's own random numbers; nothing from an empty sequence. */
export function randomElement<T>(items: Iterable<T>): T | undefined {
  const list = [...items];
  return list[Math.floor(Math.random() * list.length)];
}
