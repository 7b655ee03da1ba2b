import { type RefObject, useEffect } from 'react';
import type { PageAnimation } from '@/core/local-config';

/** Half the duration of a page transition: dialogs close while the pages are still moving. */
const ROUTE_CLOSE_DELAY_MS = 200;

interface Options {
  checkLocation: boolean;
  currentPathname: string;
  dismiss: (value: null) => void;
  dismissed: boolean;
  openPathnameRef: RefObject<string>;
  pageAnimation: PageAnimation;
}

export function useCloseOnRouteChange(options: Options) {
  const { checkLocation, currentPathname, dismiss, dismissed, openPathnameRef, pageAnimation } = options;
  useEffect(() => {
    if (!checkLocation || dismissed || currentPathname === openPathnameRef.current) return;
    if (pageAnimation === 'off') {
      dismiss(null);
      return;
    }
    const timer = setTimeout(() => dismiss(null), ROUTE_CLOSE_DELAY_MS);
    return () => clearTimeout(timer);
  }, [checkLocation, currentPathname, dismiss, dismissed, openPathnameRef, pageAnimation]);
}
