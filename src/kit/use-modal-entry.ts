import { useEffect, useRef, useState } from 'react';
import { useConfig } from '@/core/local-config';
import { locationStore } from '@/core/location-store';
import { BackButtonPriority, useBackButtonClose } from './back-button';
import { dialogManager, useDismiss } from './dialog-manager';
import { useCloseOnRouteChange } from './use-close-on-route-change';

interface Options {
  checkLocation: boolean;
  /** Called instead of the dialog's own `dismiss`. */
  dismiss?: (value?: unknown) => void;
}

/**
 * Closes the dialog or drawer when the player uses the back button, taps outside or leaves the page. The calling
 * component must be an observer.
 */
export function useModalEntry({ checkLocation, dismiss: customDismiss }: Options) {
  const entry = useDismiss();
  const { dialogId, dismissed } = entry;
  const dismiss = customDismiss ?? entry.dismiss;
  const { animation } = useConfig().config;
  const { pathname } = locationStore;
  const [openPathname] = useState(pathname);
  const openPathnameRef = useRef(openPathname);

  useBackButtonClose({
    enabled: !dismissed,
    onClose: () => dismiss(null),
    priority: BackButtonPriority.modal,
  });
  useCloseOnRouteChange({
    checkLocation,
    currentPathname: pathname,
    dismiss,
    dismissed,
    openPathnameRef,
    pageAnimation: animation.page,
  });

  // Without animations, keep the dialog until all handlers of the closing click have run: some of them look for it.
  const [hasClosedLate, setHasClosedLate] = useState(false);
  useEffect(() => {
    if (!dismissed || animation.ui) return;
    const timer = setTimeout(() => setHasClosedLate(true));
    return () => clearTimeout(timer);
  }, [dismissed, animation.ui]);

  return {
    dismissed,
    open: !dismissed || (!animation.ui && !hasClosedLate),
    close: () => dismiss(null),
    isOnSamePage: pathname === openPathname,
    onOpenChange(open: boolean) {
      if (!open && !dismissed && dialogManager.isTop(dialogId)) dismiss(null);
    },
  };
}
