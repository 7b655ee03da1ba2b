import { isNative } from './native';

const load = () => import('@capawesome/capacitor-live-update');

export interface DownloadProgress {
  totalBytes: number;
  downloadedBytes: number;
  /** From 0 to 1. */
  progress: number;
}

/**
 * Newer versions of this web bundle, which the native shell can run instead of the one it was installed with.
 * In a browser the page itself is the newest there is, so nothing is ever downloaded.
 */
export const LiveUpdate = {
  /** The bundles that are downloaded, by their version. */
  async bundles() {
    return isNative ? (await (await load()).LiveUpdate.getDownloadedBundles()).bundleIds : [];
  },

  /** The bundle that runs; none when it is the installed one. */
  async current() {
    return isNative ? (await (await load()).LiveUpdate.getCurrentBundle()).bundleId : null;
  },

  async remove(bundleId: string) {
    if (isNative) await (await load()).LiveUpdate.deleteBundle({ bundleId });
  },

  /** Code is taken over a secure connection only. */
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

  /** From the next start on. */
  async choose(bundleId: string) {
    if (isNative) await (await load()).LiveUpdate.setNextBundle({ bundleId });
  },

  /** Starts the application anew in the chosen bundle. */
  async reload() {
    if (isNative) await (await load()).LiveUpdate.reload();
    else location.reload();
  },

  /** The running bundle started well; the native shell would otherwise go back to the one before. */
  async markReady() {
    if (isNative) await (await load()).LiveUpdate.ready();
  },
};
