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

type LoadableStore = Pick<Store, 'synced' | 'syncData'>;

export async function loadStores(stores: readonly LoadableStore[]) {
  for (const store of stores) {
    try {
      // Try again, because a push can make a response outdated before it arrives. But don't try forever: stores of
      // locked features never load.
      for (let tries = 0; tries < MAX_TRIES && !store.synced; tries++) await store.syncData();
    } catch (error) {
      logger.warn('A store could not be loaded', error);
    }
  }
}

/**
 * Loads data stores one after another, and again when they are outdated. After a failure, they load again when the
 * connection is back or the component is mounted again. The component must be an `observer`. If it can't render without
 * the data, use `WaitForStores` or the `stores` of `PageContainer` instead.
 */
export function useSyncStores(stores: readonly LoadableStore[], skip = false) {
  const { connected } = resolve(ConnectionManager);
  const requested = useRef<readonly LoadableStore[]>([]);
  const missing = connected && !skip ? stores.filter((store) => !store.synced) : [];
  const loadMissing = useEffectEvent(() => {
    const outdated = missing.filter((store) => !requested.current.includes(store));
    requested.current = missing;
    if (outdated.length) void loadStores(outdated);
  });
  const missingKey = missing.map((store) => stores.indexOf(store)).join();
  // The data stores can't load before the game has started. Try all of them again afterwards.
  const started = storesReady();
  useEffect(() => {
    requested.current = [];
  }, [started]);
  useEffect(() => loadMissing(), [stores, missingKey, started]);
}
