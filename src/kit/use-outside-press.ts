import { useCallback, useRef } from 'react';
import { REACTION_MS } from './stray-taps';

/** Decides whether a press outside a dialog or drawer closes it. */
export function useOutsidePress() {
  const changedAt = useRef(0);
  return {
    /** Set it as the `ref` of an element that is mounted while the dialog is open. */
    opened: useCallback((part: HTMLElement | null) => {
      if (part) changedAt.current = performance.now();
    }, []),
    isMeant({ target, timeStamp }: Pick<Event, 'target' | 'timeStamp'>) {
      // The press closes only the open popover or menu, not the dialog below.
      if (document.querySelector('[data-radix-popper-content-wrapper]')) changedAt.current = timeStamp;
      const onToast = target instanceof Element && target.closest('[data-sonner-toaster]');
      return !onToast && timeStamp - changedAt.current > REACTION_MS;
    },
  };
}
