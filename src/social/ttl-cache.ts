import { LRUCache } from 'lru-cache';

/** Creates a cache for up to 500 objects. Reading an object doesn't extend its lifetime. */
export const createTtlCache = <T extends object>(lifeMs: number) =>
  new LRUCache<string, T>({
    max: 500,
    ttl: lifeMs,
    // The default, `performance.now`, can stop while the device sleeps. Old entries would then stay in the cache.
    perf: { now: () => Date.now() },
    // Don't cache the current time, because tests change it.
    ttlResolution: 0,
  });

/**
 * Includes expired objects, because a screen might still show them. Before you write new data into such an object, put
 * it into the cache again.
 */
export const allEntries = <T extends object>(cache: LRUCache<string, T>) =>
  cache.dump().map(([id, { value }]) => [id, value] as const);
