import { useEffect } from 'react';
import { backButtonRegistry } from '@/kit/back-button';
import { authState } from '@/net/auth-state';
import { blockReloadWhile } from '@/platform/lazy-code';

let blocks = 0;
let heldPosition = 0;

/** The router numbers the entries it makes in the history of the browser. */
const position = () => (history.state as { idx?: number } | null)?.idx ?? 0;

/** The browser reports a step back after it has moved, so it is sent back before the router hears of it. */
function holdPlace(event: PopStateEvent) {
  if (!blocks) return;
  event.stopImmediatePropagation();
  const away = heldPosition - position();
  if (away) history.go(away);
}
// Listeners are called in the order in which they were added, and this one must come before the router's.
if (typeof window !== 'undefined') window.addEventListener('popstate', holdPlace);

/** A user whose session has ended is led to the sign-in all the same. */
export const isNavigationBlocked = () => blocks > 0 && authState.isPlayer;
blockReloadWhile(isNavigationBlocked);

function blockNavigation() {
  if (!blocks++) heldPosition = position();
  // Takes the hardware back button and the swipe as an open dialog would, but stays.
  const release = backButtonRegistry.register(0, () => {});
  return () => {
    release();
    blocks--;
  };
}

/** While it is shown, nothing leads away from the page. */
export function BlockNavigation() {
  useEffect(blockNavigation, []);
  return null;
}
