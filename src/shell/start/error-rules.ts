import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { listenPush } from '@/net/listen-push';
import { ErrorMessage } from '@/net/messages';
import { isForcedLogoutCode } from '@/net/net-error';
import { Session } from '@/net/session';
import { ErrorCode } from '@/proto-enums';

// Subscribe when this module loads: the first connection opens before the first render.
eventBus.on('error', async (code) => {
  if (isForcedLogoutCode(code)) await resolve(Session).logout({ keepNewer: true });
});
// The server pushes errors, too, for example if the user must sign in again.
listenPush(ErrorMessage, ({ code }) => void eventBus.emit('error', code ?? ErrorCode.ERROR));
