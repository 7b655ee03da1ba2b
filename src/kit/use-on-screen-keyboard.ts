import { useLayoutEffect, useSyncExternalStore } from 'react';
import { centerInList } from './center-in-list';

const viewport = globalThis.visualViewport;

function subscribe(listener: () => void) {
  // Safari can send the event before the new height is available.
  const onNextFrame = () => requestAnimationFrame(listener);
  viewport?.addEventListener('resize', onNextFrame);
  viewport?.addEventListener('scroll', onNextFrame);
  return () => {
    viewport?.removeEventListener('resize', onNextFrame);
    viewport?.removeEventListener('scroll', onNextFrame);
  };
}

/** The height of the on-screen keyboard in px. 0 if the browser makes the page smaller to leave room for it. */
const keyboardHeight = () =>
  viewport ? Math.max(0, Math.floor(innerHeight - viewport.height * viewport.scale)) : 0;

/**
 * How much of the page the keyboard covers. Less than the height of the keyboard if the browser has scrolled the page
 * up to show the focused input.
 */
const coveredHeight = () => Math.max(0, keyboardHeight() - Math.round(viewport?.offsetTop ?? 0));

/** Returns the CSS variables that keep a drawer above the on-screen keyboard. */
export function useOnScreenKeyboard(enabled: boolean) {
  const height = useSyncExternalStore(subscribe, keyboardHeight);
  const covered = useSyncExternalStore(subscribe, coveredHeight);
  const open = enabled && height > 0;
  // When the keyboard reduces the height of the drawer, the focused input could move out of view.
  useLayoutEffect(() => {
    if (open) centerInList(document.querySelector<HTMLElement>('[data-vaul-drawer] :focus'));
  }, [open, height]);
  return {
    '--keyboard': `${open ? height : 0}px`,
    '--keyboard-overlap': `${open ? covered : 0}px`,
  };
}
