/*
 * Turns two kinds of server push into actions for the whole app. A closing server starts the
 * maintenance polling, informs the player and ends the connection, while command results go to the
 * event bus for display in a dialog.
 */
import { CmdResultMessage } from '@/alias/cmd-results';
import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { FeatureModule } from '@/core/feature-module';
import { registerStore } from '@/core/store-tiers';
import { currentTranslation } from '@/i18n-shared/translation';
import { listenPush } from '@/net/listen-push';
import { maintenancePoller } from '@/net/maintenance-poller';
import { ServerClosedMessage } from '@/net/messages';
import { RsocketClient } from '@/net/rsocket-client';

/** Handles the pushes that don't belong to a single feature. */
class ServerPushStore extends FeatureModule {
  constructor() {
    super({ eager: true });
  }

  protected override onInitialize() {
    return [
      listenPush(ServerClosedMessage, () => {
        // Read when the push arrives, not at start-up, so the notice uses the language set at that
        // moment.
        const { serverClosed, serverClosedHint } = currentTranslation.t.ui.sys;
        maintenancePoller.setActive(true);
        void eventBus.emit('notifier', 'info', `${serverClosed} ${serverClosedHint}`);
        resolve(RsocketClient).disconnect();
      }),
      listenPush(CmdResultMessage, ({ results }) => {
        // A push without results is dropped, but an empty array is truthy and is still emitted.
        if (results) void eventBus.emit('cmds', results, 'dialog');
      }),
    ];
  }
}

export const serverPushStore = registerStore('serverPushStore', new ServerPushStore());
