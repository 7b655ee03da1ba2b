import { serverFullState } from './server-full';
import { updateGate } from './update-gate';

/** The server has refused this client until a dialog is dealt with, so no further attempt is made. */
export const isReconnectBlocked = () => updateGate().blockReconnect || serverFullState.blockReconnect;
