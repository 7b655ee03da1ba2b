import { LRUCache } from 'lru-cache';

/** Creates a cache for up to 5,000 objects. Reading an object doesn't extend its lifetime. */
export const createTtlCache = <T extends object>(lifeMs: number) =>
  new LRUCache<string, T>({
    max: 5000,
    ttl: lifeMs,
    // The default, `performance.now`, can stop while the device sleeps. Old entries would then stay in the cache.
    perf: { now: () => Date.now() },
    // Don't cache the current time, because tests change it.
    ttlResolution: 0,
  });

/**
 * Restarts the lifetime of all objects that match, and returns their ids. Includes expired objects, because a screen
 * might still show them.
 */
export const renewEntries = <T extends object>(
  cache: LRUCache<string, T>,
  matches: (object: T, id: string) => boolean,
) =>
  cache.dump().flatMap(([id, { value }]) => {
    if (!matches(value, id)) return [];
    cache.set(id, value);
    return [id];
  });
