import { ROUTES, isGamePath } from '@/core/routes';
import { authState } from '@/net/auth-state';
import { isAuthCallbackPage } from './follow-session';

/** Returns the page to which the user must be redirected, or null if they can open this path. */
function ownAddress(path: string) {
  const { isAuthed, isPlayer } = authState;
  const entrance = path === ROUTES.ROOT || path === ROUTES.PAGE_LOGIN || path === ROUTES.PAGE_PLAYER_CREATE;
  if (isPlayer) return entrance ? ROUTES.TAB_HOME : null;
  if (!entrance && !isGamePath(path)) return null;
  const own = isAuthed ? ROUTES.PAGE_PLAYER_CREATE : ROUTES.PAGE_LOGIN;
  return own === path ? null : own;
}

/** Redirects before the router starts. Otherwise, the router would load a page that the user can't open. */
export function startAtOwnAddress() {
  if (isAuthCallbackPage()) return;
  const own = ownAddress(location.pathname);
  if (own) history.replaceState(history.state, '', own);
}
