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
  /** The scroll position at the start of the last load, until the player leaves the end of the list. */
  const loadedAt = useRef(-1);
  return useCallback(
    async ({ currentTarget }: UIEvent<HTMLElement>) => {
      if (disabled || running.current) return;
      const { scrollTop, clientHeight } = currentTarget;
      if (!isNearEnd(currentTarget, threshold)) {
        loadedAt.current = -1;
        return;
      }
      // When the loading indicator disappears after a failed load, the browser scrolls back to `loadedAt`, or a little
      // higher if a virtual list has corrected the heights of its rows. Don't load again then: if the server refuses the
      // requests, they would never stop. If the end is more than a screen higher, the list has other rows, for example
      // those of a search. At the top, load in any case: the player can't scroll up to load more.
      const distance = loadedAt.current - scrollTop;
      if (scrollTop > 0 && distance >= 0 && distance <= clientHeight) return;
      loadedAt.current = scrollTop;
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
