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

/** Downloads the bundle of a version if it's missing. `full` selects the full bundle instead of the incremental one. */
export async function fetchBundle(info: VersionInfo, full = false): Promise<boolean> {
  try {
    if ((await LiveUpdate.getDownloadedBundleIds()).includes(info.latest)) return true;
    const url = full ? info.fullUrl || info.url : info.url || info.fullUrl;
    await LiveUpdate.download(info.latest, url, (progress) => info.setProgress(progress));
    return true;
  } catch (error) {
    logger.warn('Failed to download bundle', error);
    await eventBus.emit('error', ErrorCode.APP_UPDATE_FAILED_TO_DOWNLOAD);
    return false;
  }
}

/** Starts a bundle. Deletes all others except the current one, which the native app restores if the start fails. */
export async function applyBundle(id: string) {
  await deleteBundles({ keep: [await LiveUpdate.getCurrentBundleId(), id] });
  await LiveUpdate.selectBundle(id);
  await reloadApp();
}
