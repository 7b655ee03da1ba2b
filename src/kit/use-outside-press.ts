import { useCallback, useRef } from 'react';
import { REACTION_MS } from './stray-taps';

/** Tells of a press beside a dialog or drawer whether it is meant to close it. */
export function useOutsidePress() {
  const changedAt = useRef(0);
  return {
    /** The ref of something that comes and goes with it. */
    opened: useCallback((part: HTMLElement | null) => {
      if (part) changedAt.current = performance.now();
    }, []),
    isMeant({ target, timeStamp }: Pick<Event, 'target' | 'timeStamp'>) {
      // A popover closes first.
      if (document.querySelector('[data-radix-popper-content-wrapper]')) changedAt.current = timeStamp;
      const onToast = target instanceof Element && target.closest('[data-sonner-toaster]');
      return !onToast && timeStamp - changedAt.current > REACTION_MS;
    },
  };
}
