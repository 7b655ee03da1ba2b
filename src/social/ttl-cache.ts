import { LRUCache } from 'lru-cache';

/** Creates a cache for up to 500 objects. Reading an object doesn't extend its lifetime. */
export const createTtlCache = <T extends object>(lifeMs: number) =>
  new LRUCache<string, T>({
    max: 500,
    ttl: lifeMs,
    // Use `Date.now` like the rest of the code, and read the time on every access.
    perf: { now: () => Date.now() },
    ttlResolution: 0,
  });
