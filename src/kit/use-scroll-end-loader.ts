import { type UIEvent, useCallback, useRef } from 'react';
import { logger } from '@/core/logger';
import { isNearEnd } from './near-end';

interface Options {
  disabled?: boolean;
  /** Loads more at this distance from the end of the list, in px. */
  threshold?: number;
}

/**
 * Returns a scroll handler that loads more near the end of a list, with one load at a time. If a load fails, it is
 * repeated when the player scrolls down to the end again.
 */
export function useScrollEndLoader(loader: () => unknown, { disabled = false, threshold = 5 }: Options = {}) {
  const running = useRef(false);
  /** The scroll position and the height of the list at the start of the last load, until the player leaves its end. */
  const loadedAt = useRef({ scrollTop: -1, scrollHeight: 0 });
  return useCallback(
    async ({ currentTarget }: UIEvent<HTMLElement>) => {
      if (disabled || running.current) return;
      const { scrollTop, scrollHeight } = currentTarget;
      if (!isNearEnd(currentTarget, threshold)) {
        loadedAt.current.scrollTop = -1;
        return;
      }
      // When the loading indicator disappears after a failed load, the browser scrolls back to `loadedAt`. Don't load
      // again then: if the server refuses the requests, they would never stop. If the height has changed, the list has
      // other rows, for example those of a search.
      if (scrollTop <= loadedAt.current.scrollTop && scrollHeight === loadedAt.current.scrollHeight) return;
      loadedAt.current = { scrollTop, scrollHeight };
      running.current = true;
      try {
        await loader();
      } catch (error) {
        logger.warn('Could not load more of a list', error);
      }
      running.current = false;
    },
    [loader, disabled, threshold],
  );
}
