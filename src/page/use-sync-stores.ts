import { useEffect, useEffectEvent, useRef } from 'react';
import { resolve } from '@/core/container';
import type { FeatureModule } from '@/core/feature-module';
import { logger } from '@/core/logger';
import { storesReady } from '@/core/store-tiers';
import { ConnectionManager } from '@/net/connection-manager';

export type Store = Pick<
  FeatureModule,
  'isEnabled' | 'loaded' | 'loading' | 'replay' | 'synced' | 'syncData'
>;

const MAX_TRIES = 5;

type Loading = Pick<Store, 'synced' | 'syncData'>;

export async function loadStores(stores: readonly Loading[]) {
  for (const store of stores) {
    try {
      // A notice may outdate an answer that is on its way. Stores that are closed to the player stay as they are.
      for (let tries = 0; tries < MAX_TRIES && !store.synced; tries++) await store.syncData();
    } catch (error) {
      logger.warn('A store could not be loaded', error);
    }
  }
}

/**
 * Loads stores one after another: whenever the connection comes up, and what gets outdated meanwhile. A store that
 * fails is asked again on the next visit. For observer components that can be seen without the data; `Loaded` and the
 * `stores` of a page wait for them.
 */
export function useSyncStores(stores: readonly Loading[], skip = false) {
  const { connected } = resolve(ConnectionManager);
  const asked = useRef<readonly Loading[]>([]);
  const missing = connected && !skip ? stores.filter((store) => !store.synced) : [];
  const loadMissing = useEffectEvent(() => {
    const outdated = missing.filter((store) => !asked.current.includes(store));
    asked.current = missing;
    if (outdated.length) void loadStores(outdated);
  });
  const which = missing.map((store) => stores.indexOf(store)).join();
  // While the game doesn't start, nothing can be loaded; a later start that succeeds makes up for it.
  const started = storesReady();
  useEffect(() => {
    asked.current = [];
  }, [started]);
  useEffect(() => loadMissing(), [stores, which, started]);
}
