import { type RefObject, useEffect } from 'react';

/** After a page has slid in. */
const DELAY_MS = 500;
const MARGIN = 24;

/** Scrolls the list around the element, as far as needed to see the control that carries it; also on a turned phone. */
export function useLeadIntoView(ref: RefObject<Element | null>) {
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const lead = () => {
      const control = ref.current?.parentElement;
      const list = control?.closest('[data-scroll-container]');
      if (!control || !list) return;
      const [own, around] = [control.getBoundingClientRect(), list.getBoundingClientRect()];
      const below = own.bottom + MARGIN - around.bottom;
      const above = own.top - MARGIN - around.top;
      const top = below > 0 ? below : Math.min(above, 0);
      if (top) list.scrollBy({ top, behavior: 'smooth' });
    };
    const leadSoon = () => {
      clearTimeout(timer);
      timer = setTimeout(lead, DELAY_MS);
    };
    leadSoon();
    // The window's size would tell of keyboards and toolbars too, and take the list out of the player's hand.
    const orientation = globalThis.screen?.orientation as ScreenOrientation | undefined;
    orientation?.addEventListener('change', leadSoon);
    return () => {
      clearTimeout(timer);
      orientation?.removeEventListener('change', leadSoon);
    };
  }, [ref]);
}
