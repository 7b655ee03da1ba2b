import { useCallback, useRef, useState } from 'react';

/** Prevents an action from running twice at the same time. */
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
