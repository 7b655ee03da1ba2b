import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { listenPush } from '@/net/listen-push';
import { ErrorMessage } from '@/net/messages';
import { isForcedLogoutCode } from '@/net/net-error';
import { Session } from '@/net/session';
import { ErrorCode } from '@/proto-enums';

export const signOutOnForcedLogout = () =>
  eventBus.on('error', async (code) => {
    if (isForcedLogoutCode(code)) await resolve(Session).logout({ keepNewer: true });
  });

/** Emits an `error` event for each error that the server pushes, so that `signOutOnForcedLogout` receives it. */
export const reportPushedErrors = () =>
  listenPush(ErrorMessage, ({ code }) => void eventBus.emit('error', code ?? ErrorCode.ERROR));
