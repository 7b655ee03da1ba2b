import { useEffect } from 'react';
import type { Dismiss } from './dialog-manager';

/** Closes a dialog when its subject no longer exists, for example a team after the end of the season. */
export function useDismissWhen(isGone: boolean, dismiss: Dismiss) {
  useEffect(() => {
    if (isGone) dismiss(null);
  }, [isGone, dismiss]);
}
