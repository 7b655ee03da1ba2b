import { useEffect, useRef } from 'react';
import { resolve } from '@/core/container';
import { logger } from '@/core/logger';
import { useScrollEndLoader } from '@/kit/use-scroll-end-loader';
import { ConnectionManager } from '@/net/connection-manager';

/**
 * The approximate height of a row. Lists that might not fill the screen load more rows by themselves, because the player
 * couldn't scroll them.
 */
const ROW_PX = 60;

interface InfiniteScrollOptions {
  count: number;
  more: boolean;
  loading: boolean;
  loadMore: () => Promise<unknown>;
  /** Whether a short list loads more rows without scrolling. Default: true. */
  autoLoad?: boolean;
}

/**
 * Loads more rows when the player scrolls to the end of a list. Attach the returned handler to the element that
 * scrolls. Empty and short lists also load rows without scrolling, but only while the client is connected. In tests,
 * call `provide(ConnectionManager, { connected: true } as ConnectionManager)` first.
 */
export function useInfiniteScroll({
  count,
  more,
  loading,
  loadMore,
  autoLoad = true,
}: InfiniteScrollOptions) {
  const { connected } = resolve(ConnectionManager);
  const shouldLoad = autoLoad && connected && more && count < innerHeight / ROW_PX;
  /** The number of rows before the last load. If it's still the same, the load has failed, so don't try it again. */
  const countBefore = useRef<number>(undefined);
  useEffect(() => {
    if (!shouldLoad) countBefore.current = undefined;
    // While a page loads, `loadMore` wouldn't load another one.
    if (!shouldLoad || loading || countBefore.current === count) return;
    countBefore.current = count;
    loadMore().catch((error: unknown) => logger.warn('A list could not be loaded', error));
  }, [shouldLoad, loading, count, loadMore]);
  return useScrollEndLoader(loadMore, { disabled: loading });
}
