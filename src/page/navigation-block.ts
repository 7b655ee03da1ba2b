import { useEffect } from 'react';
import { backButtonRegistry } from '@/kit/back-button';
import { authState } from '@/net/auth-state';
import { blockReloadWhile } from '@/platform/lazy-code';

let blocks = 0;
let heldPosition = 0;

/** React Router numbers its entries in the browser history. */
const position = () => (history.state as { idx?: number } | null)?.idx ?? 0;

/** Browsers report a back navigation only afterwards. This returns to the page before the router notices. */
function holdPlace(event: PopStateEvent) {
  if (!blocks) return;
  event.stopImmediatePropagation();
  const away = heldPosition - position();
  if (away) history.go(away);
}
// Add this listener before that of the router, because listeners are called in this order.
if (typeof window !== 'undefined') window.addEventListener('popstate', holdPlace);

/** If the session has ended, the sign-in page can always open. */
export const isNavigationBlocked = () => blocks > 0 && authState.isPlayer;
blockReloadWhile(isNavigationBlocked);

function blockNavigation() {
  if (!blocks++) heldPosition = position();
  // Intercepts the phone's back button and the swipe back, as an open dialog does.
  const release = backButtonRegistry.register(0, () => {});
  return () => {
    release();
    blocks--;
  };
}

/** While this component is mounted, the player can't leave the page. */
export function BlockNavigation() {
  useEffect(blockNavigation, []);
  return null;
}
