import { useCallback, useRef } from 'react';
import { REACTION_MS } from './accidental-taps';

/**
 * Decides whether a press outside a dialog closes it. Ignores presses just after the dialog has opened: they belong to
 * a double click.
 */
export function useOutsidePress() {
  const lastChange = useRef(0);
  return {
    /** Pass this as `ref` to an element that mounts with the dialog. It records when the dialog opens. */
    mountedRef: useCallback((element: HTMLElement | null) => {
      if (element) lastChange.current = performance.now();
    }, []),
    shouldClose({ target, timeStamp }: Pick<Event, 'target' | 'timeStamp'>) {
      // If a popover or menu is open, the press closes only that, not the dialog below.
      if (document.querySelector('[data-radix-popper-content-wrapper]')) lastChange.current = timeStamp;
      const onToast = target instanceof Element && target.closest('[data-sonner-toaster]');
      return !onToast && timeStamp - lastChange.current > REACTION_MS;
    },
  };
}
