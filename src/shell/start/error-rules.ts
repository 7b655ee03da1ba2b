import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { listenPush } from '@/net/listen-push';
import { ErrorMessage } from '@/net/messages';
import { Session } from '@/net/session';
import { ErrorCode } from '@/proto-enums';

const FORCED_LOGOUT: ReadonlySet<ErrorCode> = new Set([
  ErrorCode.FORCE_LOGOUT,
  ErrorCode.BAD_ACCESS_TOKEN,
  ErrorCode.BAD_REFRESH_TOKEN,
]);

export const isForcedLogoutCode = (code: ErrorCode) => FORCED_LOGOUT.has(code);

/** Ends the session on the errors that demand it. */
export const signOutOnForcedLogout = () =>
  eventBus.on('error', async (code) => {
    if (isForcedLogoutCode(code)) await resolve(Session).logout();
  });

/** Reports errors that the server pushes. */
export const relayServerErrors = () =>
  listenPush(ErrorMessage, ({ code }) => void eventBus.emit('error', code ?? ErrorCode.ERROR));
