import { useEffect } from 'react';
import { logger } from '@/core/logger';
import { SECOND_MS } from '@/core/time-units';
import type { SeasonStore } from './season-store';

const CHECK_INTERVAL_MS = 10 * SECOND_MS;

export function useFreshSeason(store: SeasonStore) {
  useEffect(() => {
    if (!store.isEnabled) return;
    const refresh = () =>
      store
        .checkAndRefresh()
        .catch((error: unknown) => logger.warn('The arena season could not be refreshed', error));
    void refresh();
    const timer = setInterval(refresh, CHECK_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [store]);
}
