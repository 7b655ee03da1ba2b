import { useEffect, useRef, useState } from 'react';
import { useConfig } from '@/core/local-config';
import { locationStore } from '@/core/location-store';
import { BackButtonPriority, useBackButtonClose } from './back-button';
import { dialogManager, useDismiss } from './dialog-manager';
import { useCloseOnRouteChange } from './use-close-on-route-change';

interface Options {
  checkLocation: boolean;
  /** Takes the place of the entry's own. */
  dismiss?: (value?: unknown) => void;
}

/**
 * What dialogs and drawers have in common: they close on the back button, when the page changes, and on an
 * outside tap of the topmost one, always by dismissing their entry. The caller must be an observer.
 */
export function useModalEntry({ checkLocation, dismiss: ownDismiss }: Options) {
  const entry = useDismiss();
  const { dialogId, dismissed } = entry;
  const dismiss = ownDismiss ?? entry.dismiss;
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

  // Without animation the close comes one turn later, so that the press that dismissed it ends first.
  const [lateClosed, setLateClosed] = useState(false);
  useEffect(() => {
    if (!dismissed || animation.ui) return;
    const timer = setTimeout(() => setLateClosed(true));
    return () => clearTimeout(timer);
  }, [dismissed, animation.ui]);

  return {
    dismissed,
    open: !dismissed || (!animation.ui && !lateClosed),
    close: () => dismiss(null),
    onOpenPage: pathname === openPathname,
    onOpenChange(open: boolean) {
      if (!open && !dismissed && dialogManager.isTop(dialogId)) dismiss(null);
    },
  };
}
