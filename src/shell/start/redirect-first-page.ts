import { ROUTES, isGamePath } from '@/core/routes';
import { authState } from '@/net/auth-state';
import { isAuthCallbackPage } from './connect-player';

/** Returns the page to which the user must be redirected, or null if they can open this path. */
function redirectTarget(path: string) {
  const { isAuthed, isPlayer } = authState;
  const entrance = path === ROUTES.ROOT || path === ROUTES.PAGE_LOGIN || path === ROUTES.PAGE_PLAYER_CREATE;
  if (isPlayer) return entrance ? ROUTES.TAB_HOME : null;
  if (!entrance && !isGamePath(path)) return null;
  const own = isAuthed ? ROUTES.PAGE_PLAYER_CREATE : ROUTES.PAGE_LOGIN;
  return own === path ? null : own;
}

/** Redirects before the router starts. Otherwise, the router would load a page that the user can't open. */
export function redirectFirstPage() {
  if (isAuthCallbackPage()) return;
  const own = redirectTarget(location.pathname);
  if (own) history.replaceState(history.state, '', own);
}
