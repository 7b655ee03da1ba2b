import { ROUTES, isGamePath } from '@/core/routes';
import { authState } from '@/net/auth-state';
import { isAuthCallbackPage } from './follow-session';

/** The address that a user belongs to who opens the page on one that is not for them; null when it is. */
function ownAddress(path: string) {
  const { isAuthed, isPlayer } = authState;
  const entrance = path === ROUTES.ROOT || path === ROUTES.PAGE_LOGIN || path === ROUTES.PAGE_PLAYER_CREATE;
  if (isPlayer) return entrance ? ROUTES.TAB_HOME : null;
  if (!entrance && !isGamePath(path)) return null;
  const own = isAuthed ? ROUTES.PAGE_PLAYER_CREATE : ROUTES.PAGE_LOGIN;
  return own === path ? null : own;
}

/** Saves the router from opening pages that would only send the user on. */
export function startAtOwnAddress() {
  if (isAuthCallbackPage()) return;
  const own = ownAddress(location.pathname);
  if (own) history.replaceState(history.state, '', own);
}
