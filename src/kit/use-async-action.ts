import { useCallback, useRef, useState } from 'react';

/** Runs an action once at a time and tells whether it is under way. */
export function useAsyncAction<A extends unknown[], R>(
  action: (...args: A) => Promise<R>,
): [pending: boolean, run: (...args: A) => Promise<R | undefined>] {
  const [pending, setPending] = useState(false);
  const running = useRef(false);
  const run = useCallback(
    async (...args: A) => {
      if (running.current) return undefined;
      running.current = true;
      setPending(true);
      try {
        return await action(...args);
      } finally {
        running.current = false;
        setPending(false);
      }
    },
    [action],
  );
  return [pending, run];
}
