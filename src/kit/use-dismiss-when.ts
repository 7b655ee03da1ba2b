import { useEffect } from 'react';
import type { Dismiss } from './dialog-manager';

/** Closes a dialog when its subject, for example a team, no longer exists. */
export function useDismissWhen(isGone: boolean, dismiss: Dismiss) {
  useEffect(() => {
    if (isGone) dismiss(null);
  }, [isGone, dismiss]);
}
