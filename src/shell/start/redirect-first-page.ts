import { ROUTES, isGamePath } from '@/core/routes';
import { authState } from '@/net/auth-state';
import { isAuthCallbackPage } from './connect-player';

/** Returns the page to which the user must be redirected, or null if they can open this path. */
function redirectTarget(path: string) {
  const { isAuthed, isPlayer } = authState;
  const isEntryPage =
    path === ROUTES.ROOT || path === ROUTES.PAGE_LOGIN || path === ROUTES.PAGE_PLAYER_CREATE;
  if (isPlayer) return isEntryPage ? ROUTES.TAB_HOME : null;
  if (!isEntryPage && !isGamePath(path)) return null;
  const startPage = isAuthed ? ROUTES.PAGE_PLAYER_CREATE : ROUTES.PAGE_LOGIN;
  return startPage === path ? null : startPage;
}

/** Redirects before the router loads a page that the user can't open. */
export function redirectFirstPage() {
  if (isAuthCallbackPage()) return;
  const startPage = redirectTarget(location.pathname);
  if (startPage) history.replaceState(history.state, '', startPage);
}
