import { LRUCache } from 'lru-cache';

/** Keeps so many things, each for a time that looking at it does not prolong. */
export const lifeCache = <T extends object>(lifeMs: number) =>
  new LRUCache<string, T>({
    max: 500,
    ttl: lifeMs,
    // By the clock of all other times, read anew each time.
    perf: { now: () => Date.now() },
    ttlResolution: 0,
  });
