import { isNative } from './native';

const load = () => import('@capawesome/capacitor-live-update');

interface DownloadProgress {
  totalBytes: number;
  downloadedBytes: number;
  /** From 0 to 1. */
  progress: number;
}

/**
 * The native app can download newer bundles of this web client, and run them instead of the bundle that is part of the
 * app. The id of a bundle is its version. Browsers always load the newest version.
 */
export const LiveUpdate = {
  async getDownloadedBundleIds() {
    return isNative ? (await (await load()).LiveUpdate.getDownloadedBundles()).bundleIds : [];
  },

  /** Null for the bundle that is part of the installed app. */
  async getCurrentBundleId() {
    return isNative ? (await (await load()).LiveUpdate.getCurrentBundle()).bundleId : null;
  },

  async remove(bundleId: string) {
    if (isNative) await (await load()).LiveUpdate.deleteBundle({ bundleId });
  },

  /** Accepts only `https` addresses, because bundles contain code. */
  async download(bundleId: string, url: string, onProgress: (progress: DownloadProgress) => void) {
    if (!isNative) throw new Error("Browsers can't download bundles");
    if (!url.startsWith('https://')) throw new Error(`Not an https address: ${url}`);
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
  async selectBundle(bundleId: string) {
    if (isNative) await (await load()).LiveUpdate.setNextBundle({ bundleId });
  },

  /** Restarts the app with the selected bundle. */
  async reload() {
    if (isNative) await (await load()).LiveUpdate.reload();
    else location.reload();
  },

  /** Confirms that the current bundle has started. Otherwise, the native app returns to the previous one. */
  async markReady() {
    if (isNative) await (await load()).LiveUpdate.ready();
  },
};
