import { useEffect, useEffectEvent } from 'react';
import { ConnectionManager } from '@/net/connection-manager';
import { resolve } from '@/core/container';
import type { FeatureModule } from '@/core/feature-module';
import { logger } from '@/core/logger';

type Store = Pick<FeatureModule, 'synced' | 'syncData'>;

const MAX_TRIES = 5;

/**
 * Loads what a screen shows, one store after another, whenever the connection comes up. A store that fails is
 * asked again on the next visit. For observer components.
 */
export function useSyncStores(stores: readonly Store[], skip = false) {
  const { connected } = resolve(ConnectionManager);
  const missing = stores.filter((store) => !store.synced);
  const load = useEffectEvent(async () => {
    for (const store of missing) {
      try {
        // A notice may outdate an answer that is on its way. Stores that are closed to the player stay as they are.
        for (let tries = 0; tries < MAX_TRIES && !store.synced; tries++) await store.syncData();
      } catch (error) {
        logger.warn('A store could not be loaded', error);
      }
    }
  });
  const due = connected && !skip && missing.length > 0;
  useEffect(() => {
    if (due) void load();
  }, [due]);
}
