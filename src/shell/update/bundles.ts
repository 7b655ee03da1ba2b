import { eventBus } from '@/core/event-bus';
import { logger } from '@/core/logger';
import { LiveUpdate } from '@/platform/live-update';
import { ErrorCode } from '@/proto-enums';
import type { VersionInfo } from './version-info';

/** Deletes service workers and caches, because they could load the old version again. */
async function deleteCachedPages() {
  const workers = (await globalThis.navigator?.serviceWorker?.getRegistrations()) ?? [];
  await Promise.all(workers.map((worker) => worker.unregister()));
  const names = (await globalThis.caches?.keys()) ?? [];
  await Promise.all(names.map((name) => caches.delete(name)));
}

export async function reloadApp() {
  await deleteCachedPages().catch((error: unknown) =>
    logger.warn('Cached pages could not be deleted', error),
  );
  try {
    await LiveUpdate.reload();
  } catch (error) {
    logger.warn('LiveUpdate reload failed, falling back to hard reload', error);
    location.reload();
  }
}

/** Deletes all bundles except for `keep`. Returns false if that fails. */
export async function deleteBundles({ keep = [] }: { keep?: readonly (string | null)[] } = {}) {
  try {
    const old = (await LiveUpdate.getDownloadedBundleIds()).filter((id) => !keep.includes(id));
    await Promise.all(old.map((id) => LiveUpdate.remove(id)));
    return true;
  } catch (error) {
    logger.warn('Failed to clean legacy bundles', error);
    return false;
  }
}

async function download(info: VersionInfo, full: boolean) {
  const { latest, url, fullUrl } = info;
  try {
    if (!(await LiveUpdate.getDownloadedBundleIds()).includes(latest))
      await LiveUpdate.download(latest, full ? fullUrl || url : url || fullUrl, (progress) =>
        info.setProgress(progress),
      );
    return latest;
  } catch (error) {
    logger.warn('Failed to download bundle', error);
    await eventBus.emit('error', ErrorCode.APP_UPDATE_FAILED_TO_DOWNLOAD);
    return null;
  }
}

let running: Promise<string | null> | undefined;

/**
 * Downloads the bundle of the latest version if it's missing. `full` selects the full bundle instead of the incremental
 * one. Calls during a download wait for it instead of starting another one. Returns the id of the downloaded bundle: by
 * then, an even newer version can be the latest. Returns null if the download fails.
 */
export function fetchBundle(info: VersionInfo, full = false) {
  running ??= download(info, full).finally(() => (running = undefined));
  return running;
}

/** Starts a bundle. Deletes all others except the current one, which the native app restores if the start fails. */
export async function applyBundle(id: string) {
  await deleteBundles({ keep: [await LiveUpdate.getCurrentBundleId(), id] });
  await LiveUpdate.selectBundle(id);
  await reloadApp();
}
