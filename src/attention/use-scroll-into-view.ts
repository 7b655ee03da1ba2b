import { type RefObject, useEffect } from 'react';

/** The page transition has ended after this time. */
const DELAY_MS = 500;
const MARGIN = 24;

/** Scrolls the surrounding list until the element's parent is visible, also after the phone has been rotated. */
export function useScrollIntoView(ref: RefObject<Element | null>) {
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const scrollIntoView = () => {
      const control = ref.current?.parentElement;
      const list = control?.closest('[data-scroll-container]');
      if (!control || !list) return;
      const [controlBox, listBox] = [control.getBoundingClientRect(), list.getBoundingClientRect()];
      const below = controlBox.bottom + MARGIN - listBox.bottom;
      const above = controlBox.top - MARGIN - listBox.top;
      const top = below > 0 ? below : Math.min(above, 0);
      if (top) list.scrollBy({ top, behavior: 'smooth' });
    };
    const scrollLater = () => {
      clearTimeout(timer);
      timer = setTimeout(scrollIntoView, DELAY_MS);
    };
    scrollLater();
    // Not `resize`: keyboards and toolbars also fire it, and the list would move while the player scrolls.
    const orientation = globalThis.screen?.orientation as ScreenOrientation | undefined;
    orientation?.addEventListener('change', scrollLater);
    return () => {
      clearTimeout(timer);
      orientation?.removeEventListener('change', scrollLater);
    };
  }, [ref]);
}
