import { useEffect } from 'react';
import { ConnectionManager } from '@/net/connection-manager';
import { resolve } from '@/core/container';
import type { FeatureModule } from '@/core/feature-module';
import { logger } from '@/core/logger';

type Store = Pick<FeatureModule, 'synced' | 'syncData'>;

/** Loads what a screen shows, one store after another, whenever the connection comes up. For observer components. */
export function useSyncStores(stores: readonly Store[], skip = false) {
  const { connected } = resolve(ConnectionManager);
  const missing = stores.filter((store) => !store.synced);
  const [next] = missing;
  useEffect(() => {
    if (!connected || skip || !next) return;
    next.syncData().catch((error: unknown) => logger.warn('A store could not be loaded', error));
  }, [connected, skip, next]);
}
