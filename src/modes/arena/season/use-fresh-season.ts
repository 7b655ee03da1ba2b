import { useEffect } from 'react';
import { logger } from '@/core/logger';
import { SECOND_MS } from '@/core/time-units';
import { challengeLock } from '@/hero-screens/lineup-edit/begin-fight';
import type { SeasonStore } from './season-store';

const CHECK_INTERVAL_MS = 10 * SECOND_MS;

export function useFreshSeason(store: SeasonStore) {
  useEffect(() => {
    if (!store.isEnabled) return;
    function refresh() {
      // While the player edits the lineup for a fight, keep the opponents: the server might choose new ones.
      if (challengeLock.isBusy) return;
      store
        .checkAndRefresh()
        .catch((error: unknown) => logger.warn('The arena season could not be refreshed', error));
    }
    refresh();
    const timer = setInterval(refresh, CHECK_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [store]);
}
