import { useEffect, useEffectEvent } from 'react';
import type { TwoWayCursorLoader } from './two-way-cursor-loader';

type Loader = Pick<TwoWayCursorLoader<{ id: string }>, 'hasNew' | 'loading' | 'requestDue'>;

/**
 * Loads new records when the list opens and, while it is open, whenever new ones are announced. Call it in an observer
 * component.
 */
export function useNewRecords(loader: Loader, open: boolean, load: () => void) {
  const due = loader.requestDue && !loader.loading;
  const begin = useEffectEvent(() => {
    if (loader.hasNew && !loader.loading) load();
  });
  useEffect(() => {
    if (open) begin();
  }, [open, due]);
}
