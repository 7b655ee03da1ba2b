import { useEffect, useEffectEvent } from 'react';
import type { TwoWayCursorLoader } from './two-way-cursor-loader';

type Loader = Pick<TwoWayCursorLoader<{ id: string }>, 'hasNew' | 'loading' | 'unasked'>;

/**
 * Loads what is new in a list: when it comes on the screen, and there after each notice, one load at a time. For
 * observer components.
 */
export function useNewRecords(loader: Loader, open: boolean, load: () => void) {
  const due = loader.unasked && !loader.loading;
  const begin = useEffectEvent(() => {
    if (loader.hasNew && !loader.loading) load();
  });
  useEffect(() => {
    if (open) begin();
  }, [open, due]);
}
