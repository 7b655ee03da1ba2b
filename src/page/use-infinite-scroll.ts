import { useEffect } from 'react';
import { resolve } from '@/core/container';
import { logger } from '@/core/logger';
import { useScrollEndLoader } from '@/kit/use-scroll-end-loader';
import { ConnectionManager } from '@/net/connection-manager';

/** Lists this short don't fill a screen, and a list that can't be scrolled would never ask for more. */
const SHORT_LIST = 15;

interface InfiniteScrollOptions {
  count: number;
  more: boolean;
  loading: boolean;
  loadMore: () => Promise<unknown>;
  /** Off while nothing of the list is to be seen. */
  active?: boolean;
}

/**
 * Keeps a list going that the server gives page by page. The handler belongs to what scrolls. A page that fails is
 * asked for again at the next scroll to the end, and when the connection comes back.
 */
export function useInfiniteScroll({ count, more, loading, loadMore, active = true }: InfiniteScrollOptions) {
  const { connected } = resolve(ConnectionManager);
  const due = active && connected && more && count < SHORT_LIST;
  useEffect(() => {
    if (due) loadMore().catch((error: unknown) => logger.warn('A list could not be loaded', error));
  }, [due, count, loadMore]);
  return useScrollEndLoader(loadMore, { disabled: loading });
}
