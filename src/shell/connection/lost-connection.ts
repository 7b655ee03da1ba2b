import { resolve } from '@/core/container';
import { storesReady } from '@/core/store-tiers';
import { authState } from '@/net/auth-state';
import { ConnectionManager } from '@/net/connection-manager';
import { maintenancePoller } from '@/net/maintenance-poller';
import { isReconnectBlocked } from '@/net/reconnect-block';
import { ErrorCode } from '@/proto-enums';
import { updateManager } from '../update/update-manager';

/** Whether the player has lost the connection and the client couldn't restore it immediately. */
export function isConnectionLost() {
  const { isStable, retryCount } = resolve(ConnectionManager);
  return (
    !isStable && authState.isPlayer && retryCount >= 1 && !isReconnectBlocked() && !updateManager.attention
  );
}

const CONNECTION_ERRORS: ReadonlySet<ErrorCode> = new Set([
  ErrorCode.ERROR_NETWORK,
  ErrorCode.CONNECT_FAILED,
  ErrorCode.REQUEST_TIMEOUT,
  ErrorCode.ALREADY_CLOSED,
  ErrorCode.ERROR_INIT,
]);

export const isMaintenanceError = (code: ErrorCode) =>
  maintenancePoller.active && CONNECTION_ERRORS.has(code);

/** Whether a blocking dialog explains this error, or will soon open and explain it. */
export function hasBlockingDialog(code: ErrorCode) {
  if (isReconnectBlocked())
    return (
      CONNECTION_ERRORS.has(code) ||
      [ErrorCode.SERVER_FULL, ErrorCode.APP_VERSION_REQUIRES_UPDATE].includes(code)
    );
  // If the server refuses the connection, requests fail with this general code, too. So check the connection.
  if (code === ErrorCode.ERROR) return isConnectionLost();
  // Before the user is in the game, no dialog reports a lost connection, so the caller must show the error.
  if (!authState.isPlayer || !CONNECTION_ERRORS.has(code)) return false;
  const starting = !storesReady() && !resolve(ConnectionManager).connected;
  return maintenancePoller.active || starting || isConnectionLost();
}
