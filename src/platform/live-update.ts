import { isNative } from './native';

const load = () => import('@capawesome/capacitor-live-update');

interface DownloadProgress {
  totalBytes: number;
  downloadedBytes: number;
  /** From 0 to 1. */
  progress: number;
}

/**
 * Updates for the native app: it can download a newer version of this web client and run it instead of the installed
 * one. Browsers always load the newest version, so they don't download updates.
 */
export const LiveUpdate = {
  /** Versions of all downloaded updates. */
  async bundles() {
    return isNative ? (await (await load()).LiveUpdate.getDownloadedBundles()).bundleIds : [];
  },

  /** The version of the running update, or null for the installed version. */
  async current() {
    return isNative ? (await (await load()).LiveUpdate.getCurrentBundle()).bundleId : null;
  },

  async remove(bundleId: string) {
    if (isNative) await (await load()).LiveUpdate.deleteBundle({ bundleId });
  },

  /** Only from `https` addresses, because updates contain code. */
  async download(bundleId: string, url: string, onProgress: (progress: DownloadProgress) => void) {
    if (!isNative) throw new Error('A browser has no bundles');
    if (!url.startsWith('https://')) throw new Error(`Not a secure address: ${url}`);
    const { LiveUpdate: plugin } = await load();
    const listener = await plugin.addListener('downloadBundleProgress', (event) => {
      if (event.bundleId === bundleId) onProgress(event);
    });
    try {
      await plugin.downloadBundle({ artifactType: 'zip', bundleId, url });
    } finally {
      await listener.remove();
    }
  },

  /** Takes effect at the next start. */
  async choose(bundleId: string) {
    if (isNative) await (await load()).LiveUpdate.setNextBundle({ bundleId });
  },

  /** Restarts the app with the chosen version. */
  async reload() {
    if (isNative) await (await load()).LiveUpdate.reload();
    else location.reload();
  },

  /** Confirms that the running version has started. Otherwise, the native app returns to the previous one. */
  async markReady() {
    if (isNative) await (await load()).LiveUpdate.ready();
  },
};
