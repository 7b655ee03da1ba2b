/** Lets the connection use the update manager without a circular import. */
export interface UpdateManagerApi {
  /** The running versions, which are sent to the server when the main channel opens. */
  readonly versions: { readonly app: string; readonly asset: string };
  /** True while a required update prevents all connection attempts. */
  readonly blockReconnect: boolean;
  notifyRequiresUpdate(): void;
}

export const BUILTIN_APP_VERSION = '1.1.3';
export const BUILTIN_ASSET_VERSION = '1.1.25';

let updateManager: UpdateManagerApi = {
  versions: { app: BUILTIN_APP_VERSION, asset: BUILTIN_ASSET_VERSION },
  blockReconnect: false,
  notifyRequiresUpdate() {},
};

export const updateManagerApi = () => updateManager;

export const registerUpdateManager = (next: UpdateManagerApi) => {
  updateManager = next;
};
