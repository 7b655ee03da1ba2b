import { useEffect } from 'react';
import { backButtonRegistry } from '@/kit/back-button';
import { authState } from '@/net/auth-state';
import { blockReloadWhile } from '@/platform/lazy-code';
import { historyPosition } from './page-history';

let blocks = 0;
let blockedPosition = 0;

/** Browsers report a back navigation too late to prevent it, so undo it before the router notices. */
function undoNavigation(event: PopStateEvent) {
  if (!blocks) return;
  event.stopImmediatePropagation();
  const offset = blockedPosition - historyPosition();
  if (offset) history.go(offset);
}
// Add this listener before the router's, so that the browser calls it first.
if (typeof window !== 'undefined') window.addEventListener('popstate', undoNavigation);

/** Whether the player can't leave the page. False after the session has ended, so that the sign-in page can open. */
export const isNavigationBlocked = () => blocks > 0 && authState.isPlayer;
blockReloadWhile(isNavigationBlocked);

function blockNavigation() {
  if (!blocks++) blockedPosition = historyPosition();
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
