import { serverFullState } from './server-full';
import { updateManagerApi } from './update-manager-api';

/** True while a required update or a full server prevents all connection attempts. */
export const isReconnectBlocked = () => updateManagerApi().blockReconnect || serverFullState.blockReconnect;

/**
 * While this is active, requests don't open a connection: only the connection manager retries, at intervals. This
 * protects a server that refuses connections.
 */
export const connectionPause = { isActive: false };
