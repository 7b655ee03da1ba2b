import { useEffect } from 'react';
import type { Dismiss } from './dialog-manager';

/** Closes a dialog whose subject is gone: a day ends the run, a season parts the teams. */
export function useDismissWhen(gone: boolean, dismiss: Dismiss) {
  useEffect(() => {
    if (gone) dismiss(null);
  }, [gone, dismiss]);
}
