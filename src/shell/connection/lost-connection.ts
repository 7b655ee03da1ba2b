import { resolve } from '@/core/container';
import { storesReady } from '@/core/store-tiers';
import { authState } from '@/net/auth-state';
import { ConnectionManager } from '@/net/connection-manager';
import { maintenancePoller } from '@/net/maintenance-poller';
import { isReconnectBlocked } from '@/net/reconnect-block';
import { ErrorCode } from '@/proto-enums';
import { updateManager } from '../update/update-manager';

/** A player's connection has gone and did not come back at once. */
export function isConnectionLost() {
  const { sound, retryCount } = resolve(ConnectionManager);
  return !sound && authState.isPlayer && retryCount >= 1 && !isReconnectBlocked() && !updateManager.attention;
}

const NO_CONNECTION: ReadonlySet<ErrorCode> = new Set([
  ErrorCode.ERROR_NETWORK,
  ErrorCode.CONNECT_FAILED,
  ErrorCode.REQUEST_TIMEOUT,
  ErrorCode.ALREADY_CLOSED,
  ErrorCode.ERROR_INIT,
]);

/** The server can't be reached because it is being worked on. */
export const isClosedServer = (code: ErrorCode) => maintenancePoller.active && NO_CONNECTION.has(code);

/** Whether a dialog over the whole game says, or is about to say, what the error would. */
export function hasBlockingDialog(code: ErrorCode) {
  if (isReconnectBlocked())
    return (
      NO_CONNECTION.has(code) || [ErrorCode.SERVER_FULL, ErrorCode.APP_VERSION_REQUIRES_UPDATE].includes(code)
    );
  // A server that refuses the connection says so to each request that was waiting.
  if (code === ErrorCode.ERROR) return isConnectionLost();
  // Only players have a connection to lose; all others read of it where they stand.
  if (!authState.isPlayer || !NO_CONNECTION.has(code)) return false;
  const starting = !storesReady() && !resolve(ConnectionManager).connected;
  return maintenancePoller.active || starting || isConnectionLost();
}
