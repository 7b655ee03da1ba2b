import { hash32 } from '@/core/seeded-random';

/** Random numbers from a seed, so that tests can be repeated. `state` is saved with the server's data. */
export class Random {
  constructor(private readonly state: { seed: number; draws: number }) {}

  /** Returns a number that is at least 0 and less than 1. */
  fraction() {
    return hash32(hash32(this.state.seed) + this.state.draws++) / 2 ** 31;
  }

  /** `high` is included. */
  between(low: number, high: number) {
    return low + Math.floor(this.fraction() * (high - low + 1));
  }

  chance(probability: number) {
    return this.fraction() < probability;
  }

  pick<T>(list: readonly T[]): T {
    if (!list.length) throw new Error('Nothing to pick from');
    return list[Math.floor(this.fraction() * list.length)]!;
  }

  weighted<T>(list: readonly T[], weightOf: (entry: T) => number): T {
    let left = this.fraction() * list.reduce((sum, entry) => sum + weightOf(entry), 0);
    for (const entry of list) {
      left -= weightOf(entry);
      if (left < 0) return entry;
    }
    return list.at(-1)!;
  }
}
