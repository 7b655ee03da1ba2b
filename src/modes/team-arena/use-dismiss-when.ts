import { useEffect } from 'react';
import type { Dismiss } from '@/kit/dialog-manager';

/** Closes a dialog whose subject is gone: a season that ends parts the teams. */
export function useDismissWhen(gone: boolean, dismiss: Dismiss) {
  useEffect(() => {
    if (gone) dismiss(null);
  }, [gone, dismiss]);
}
