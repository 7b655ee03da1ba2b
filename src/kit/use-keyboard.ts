import { useLayoutEffect, useSyncExternalStore } from 'react';
import { centreInList } from './centre-in-list';

const view = globalThis.visualViewport;

function subscribe(listener: () => void) {
  // Safari may tell of a new height before it has it.
  const soon = () => requestAnimationFrame(listener);
  view?.addEventListener('resize', soon);
  view?.addEventListener('scroll', soon);
  return () => {
    view?.removeEventListener('resize', soon);
    view?.removeEventListener('scroll', soon);
  };
}

/** A phone's keyboard covers the page; only where it makes the page lower instead, nothing is left to make room for. */
const height = () => (view ? Math.max(0, Math.floor(innerHeight - view.height * view.scale)) : 0);

/** Browsers push the page up until the field shows that is typed into, and its end out from under the keyboard. */
const overlap = () => Math.max(0, height() - Math.round(view?.offsetTop ?? 0));

/**
 * Makes room for a phone's keyboard in a drawer. Gives its styles what the keyboard takes from the screen, and what it
 * covers at the end of the page.
 */
export function useKeyboard(enabled: boolean) {
  const taken = useSyncExternalStore(subscribe, height);
  const covered = useSyncExternalStore(subscribe, overlap);
  const open = enabled && taken > 0;
  // What is typed into would slide out of view in a drawer that gets lower.
  useLayoutEffect(() => {
    if (open) centreInList(document.querySelector<HTMLElement>('[data-vaul-drawer] :focus'));
  }, [open, taken]);
  return {
    '--keyboard': `${open ? taken : 0}px`,
    '--keyboard-overlap': `${open ? covered : 0}px`,
  };
}
