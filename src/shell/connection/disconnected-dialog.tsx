/*
 * Tells a player that the connection is gone, and offers to log out or to reconnect at once.
 * `isConnectionLost` decides whether there is a loss, `useLongDisconnect` delays the opening, and
 * the component fills the dialog from `ConnectionManager` and `maintenancePoller`. The hooks run
 * while the observer renders, so a change of an observable value that they read also renders the
 * dialog again.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { resolve } from '@/core/container';
import { ConnectionStatus } from '@/core/event-bus';
import { useTranslation } from '@/i18n-shared';
import {
  AlertDialog,
  AlertDialogContent,
  AlertDialogDescription,
  AlertDialogFooter,
  AlertDialogHeader,
  AlertDialogTitle,
} from '@/kit/alert-dialog';
import { AsyncButton } from '@/kit/async-button';
import { ConnectionManager } from '@/net/connection-manager';
import { maintenancePoller } from '@/net/maintenance-poller';
import { Session } from '@/net/session';
import { isConnectionLost } from './lost-connection';

const OPEN_DELAY_MS = 1000;
const MESSAGE_LENGTH = 100;

/** Returns true after the connection has been lost for `OPEN_DELAY_MS`. */
function useLongDisconnect() {
  const lost = isConnectionLost();
  const [open, setOpen] = useState(false);
  // Closes during rendering instead of in an effect, so React renders again before it shows the
  // outdated open dialog. The check of `open` keeps this from repeating forever.
  if (!lost && open) setOpen(false);
  useEffect(() => {
    if (!lost) return;
    const timer = setTimeout(() => setOpen(true), OPEN_DELAY_MS);
    // If the connection returns after 600 ms, for example, this clears the timer and the dialog
    // doesn't open at all.
    return () => clearTimeout(timer);
  }, [lost]);
  return open;
}

/** Empty for messages without a translation: they are too technical for players. */
function useTranslatedMessage({ message }: ConnectionManager) {
  const text = useTranslation().t(message ?? '');
  // A key can also lead to something other than a string, which counts as no translation. Longer
  // texts are cut to 100 characters.
  return typeof text === 'string' ? text.slice(0, MESSAGE_LENGTH) : '';
}

export const DisconnectedDialog = observer(function DisconnectedDialog() {
  const { sys, word } = useTranslation().t.ui;
  const connection = resolve(ConnectionManager);
  const open = useLongDisconnect();
  const message = useTranslatedMessage(connection);
  // Maintenance takes precedence: it changes the title, hides the connection's own message and
  // adds the hint about the closed server.
  const maintenance = maintenancePoller.active;
  // While an attempt is running, the countdown gives way to the reconnecting text, and the
  // reconnect button shows that it is loading.
  const connecting = connection.isStatus(ConnectionStatus.connecting);
  const title = maintenance ? sys.maintenanceRestarting : sys.disconnected;
  return (
    <AlertDialog open={open}>
      <AlertDialogContent>
        <AlertDialogHeader>
          <AlertDialogTitle>{title}</AlertDialogTitle>
        </AlertDialogHeader>
        <AlertDialogDescription className="sr-only">{title}</AlertDialogDescription>
        <div className="flex flex-col items-center gap-2 py-2 text-center text-sm">
          {!maintenance && message && <p>{message}</p>}
          {connecting ? (
            <p>{sys.reconnecting}</p>
          ) : (
            connection.retryCountdown > 0 && <p>{sys.retryCountdown(connection.retryCountdown)}</p>
          )}
          <p className="text-muted-foreground">
            {sys.retryCount}: {connection.retryCount}
          </p>
          {maintenance && (
            <>
              <p>{sys.serverClosed}</p>
              <p className="text-muted-foreground">{sys.serverClosedHint}</p>
            </>
          )}
        </div>
        <AlertDialogFooter>
          <AsyncButton variant="outline" onClick={() => resolve(Session).logout()}>
            {word.logout}
          </AsyncButton>
          <AsyncButton
            variant="bounce"
            loading={connecting}
            onClick={() => connection.triggerImmediateReconnect()}
          >
            {word.reconnect}
          </AsyncButton>
        </AlertDialogFooter>
      </AlertDialogContent>
    </AlertDialog>
  );
});
