/**
 * What the connection asks of the update manager. The manager itself speaks over the connection, so it
 * enters here when it is made instead of being imported.
 */
export interface UpdateGate {
  /** The versions that run now; the server sees them when the main channel opens. */
  readonly versions: { readonly app: string; readonly asset: string };
  /** A forced update stands in the way of every reconnect. */
  readonly blockReconnect: boolean;
  notifyRequiresUpdate(): void;
}

export const BUILTIN_APP_VERSION = '1.1.3';
export const BUILTIN_ASSET_VERSION = '1.1.25';

let gate: UpdateGate = {
  versions: { app: BUILTIN_APP_VERSION, asset: BUILTIN_ASSET_VERSION },
  blockReconnect: false,
  notifyRequiresUpdate() {},
};

export const updateGate = () => gate;

export const registerUpdateGate = (next: UpdateGate) => {
  gate = next;
};
