import { installedAppVersion } from '@/platform/app';

/** Lets the connection use the update manager without a circular import. */
export interface UpdateManagerApi {
  /** True while a required update prevents all connection attempts. */
  readonly blockReconnect: boolean;
  notifyRequiresUpdate(): void;
}

export const BUILTIN_APP_VERSION = '1.1.3';
export const BUILTIN_ASSET_VERSION = '1.1.25';

/** The running versions. The server refuses outdated ones. */
export async function runningVersions() {
  const installed = await installedAppVersion().catch(() => null);
  return { appVersion: installed ?? BUILTIN_APP_VERSION, assetVersion: BUILTIN_ASSET_VERSION };
}

let updateManager: UpdateManagerApi = {
  blockReconnect: false,
  notifyRequiresUpdate() {},
};

export const updateManagerApi = () => updateManager;

export const registerUpdateManager = (next: UpdateManagerApi) => {
  updateManager = next;
};
