import { useLayoutEffect, useSyncExternalStore } from 'react';
import { centerInList } from './center-in-list';

const view = globalThis.visualViewport;

function subscribe(listener: () => void) {
  // Safari can send the event before the new height is available.
  const soon = () => requestAnimationFrame(listener);
  view?.addEventListener('resize', soon);
  view?.addEventListener('scroll', soon);
  return () => {
    view?.removeEventListener('resize', soon);
    view?.removeEventListener('scroll', soon);
  };
}

/**
 * The height of the on-screen keyboard. 0 if the browser has made the page lower, so that the keyboard covers nothing.
 */
const height = () => (view ? Math.max(0, Math.floor(innerHeight - view.height * view.scale)) : 0);

/**
 * How much of the page the keyboard covers. Browsers can scroll the page up to show the focused input, so this can be
 * less than the height of the keyboard.
 */
const overlap = () => Math.max(0, height() - Math.round(view?.offsetTop ?? 0));

/**
 * Returns CSS variables that keep a drawer above the on-screen keyboard: `--keyboard` is the height of the keyboard,
 * `--keyboard-overlap` is how much of the page it covers.
 */
export function useOnScreenKeyboard(enabled: boolean) {
  const taken = useSyncExternalStore(subscribe, height);
  const covered = useSyncExternalStore(subscribe, overlap);
  const open = enabled && taken > 0;
  // When the keyboard makes the drawer lower, the focused input could move out of view.
  useLayoutEffect(() => {
    if (open) centerInList(document.querySelector<HTMLElement>('[data-vaul-drawer] :focus'));
  }, [open, taken]);
  return {
    '--keyboard': `${open ? taken : 0}px`,
    '--keyboard-overlap': `${open ? covered : 0}px`,
  };
}
