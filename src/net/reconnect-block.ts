import { serverFullState } from './server-full';
import { updateGate } from './update-gate';

/** The server has refused this client until a dialog is dealt with, so no further attempt is made. */
export const isReconnectBlocked = () => updateGate().blockReconnect || serverFullState.blockReconnect;

/**
 * Between two attempts of the connection manager nobody else opens a connection: a server that refuses one after the
 * other must not be stormed.
 */
export const betweenAttempts = { wait: false };
