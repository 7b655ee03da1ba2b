import { type UIEvent, useCallback, useRef } from 'react';
import { logger } from '@/core/logger';
import { isNearEnd } from './near-end';

interface Options {
  disabled?: boolean;
  /** Loads more at this distance from the end of the list, in px. */
  threshold?: number;
}

/** Returns a scroll handler that loads more near the end of a list, with one load at a time. */
export function useScrollEndLoader(loader: () => unknown, { disabled = false, threshold = 5 }: Options = {}) {
  const running = useRef(false);
  return useCallback(
    async ({ currentTarget }: UIEvent<HTMLElement>) => {
      if (disabled || running.current || !isNearEnd(currentTarget, threshold)) return;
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
