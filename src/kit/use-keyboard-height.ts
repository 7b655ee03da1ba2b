import { useSyncExternalStore } from 'react';

const view = globalThis.visualViewport;

function subscribe(listener: () => void) {
  view?.addEventListener('resize', listener);
  return () => view?.removeEventListener('resize', listener);
}

/** A phone's keyboard covers the page; only where it makes the page lower instead, nothing is left to make room for. */
const height = () => (view ? Math.max(0, Math.round(innerHeight - view.height * view.scale)) : 0);

/** How many pixels of the page a phone's keyboard covers. */
export const useKeyboardHeight = () => useSyncExternalStore(subscribe, height);
