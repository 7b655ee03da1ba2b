/* Most of the client's code is loaded when it is first needed. If a download fails, the code can stay missing: some
   browsers don't request the file again, and a new release deletes the old files. Only a reload of the page then helps.
   The native app contains all files. */
import { logger } from '@/core/logger';
import { sleep, withTimeout } from '@/core/timing';
import { isNative } from './native';

const PING_TIMEOUT_MS = 5000;
const RELOADED_KEY = 'code-reloaded-at';
/** Minimum time between two automatic reloads, in case the first one hasn't helped. */
const MIN_RELOAD_INTERVAL_MS = 600_000;
const RELOAD_TIMEOUT_MS = 10_000;

const importErrors = new WeakSet<object>();

/**
 * Whether `import()` has failed with this error. Either the download has failed, or the loaded file has thrown the
 * error: there is no reliable way to distinguish the two.
 */
export const isImportError = (error: unknown) =>
  typeof error === 'object' && !!error && importErrors.has(error);

const isServerReachable = () =>
  withTimeout(PING_TIMEOUT_MS, fetch(location.pathname, { method: 'HEAD', cache: 'no-store' })).then(
    ({ ok }) => ok,
    () => false,
  );

const failedPreloads = new Set<string>();
globalThis.addEventListener?.(
  'error',
  ({ target }) => {
    if (target instanceof HTMLLinkElement && target.rel === 'modulepreload') failedPreloads.add(target.href);
  },
  true,
);

async function fetchFailedPreload(url: string) {
  const { ok } = await fetch(url, { cache: 'reload' });
  if (ok) failedPreloads.delete(url);
}

/**
 * After a failed preload, Safari treats the file as missing until it is fetched in another way, even if the page
 * reloads.
 */
async function retryAfterFailedPreload<T>(load: () => Promise<T>) {
  try {
    return await load();
  } catch (error) {
    // Wait for the `error` event, which adds the file to `failedPreloads`.
    await sleep(50);
    if (!failedPreloads.size) throw error;
    await Promise.allSettled([...failedPreloads].map(fetchFailedPreload));
    return load();
  }
}

/** The build replaces every `import(…)` with `importCode(() => import(…))`, see `tools/lazy-code.ts`. */
export async function importCode<T>(load: () => Promise<T>): Promise<T> {
  try {
    // Don't start a download without a network: after a failure, some browsers never request the file again.
    if (!isNative && !navigator.onLine && !(await isServerReachable()))
      throw new Error('The device is offline');
    return await retryAfterFailedPreload(load);
  } catch (error) {
    importErrors.add(error as Error);
    throw error;
  }
}

/**
 * Loads JavaScript code that the player is waiting for. If the download fails, retries once, then reloads the page.
 * `isManual`: the player has tapped "Retry", so the page reloads even if it contains unsent text.
 */
export async function loadRequiredCode<T>(load: () => Promise<T>, isManual = false): Promise<T> {
  try {
    return await load();
  } catch (error) {
    if (!isImportError(error) || !(await isServerReachable())) throw error;
  }
  try {
    return await load();
  } catch (error) {
    if (isImportError(error)) await reloadForMissingCode(isManual);
    throw error;
  }
}

let isReloadBlocked = () => false;

/** Prevents reloads of the page while the callback returns true, for example during a fight. */
export const blockReloadWhile = (isBlocked: () => boolean) => {
  isReloadBlocked = isBlocked;
};

let reloading: Promise<void> | undefined;

/** Reloads the page after a code file failed to load, but not during a fight or if the server can't be reached. */
export async function reloadForMissingCode(isManual: boolean) {
  if (isNative || !(await isServerReachable()) || isReloadBlocked()) return;
  reloading ??= reloadPage(isManual).finally(() => (reloading = undefined));
  await reloading;
}

export const hasUnsentText = () =>
  [...document.querySelectorAll('textarea')].some(({ value, offsetParent }) => value && offsetParent);

const isTyping = () => document.activeElement?.matches('input, textarea') ?? false;

async function reloadPage(isManual: boolean) {
  try {
    const last = Number(sessionStorage.getItem(RELOADED_KEY));
    if (!isManual && (isTyping() || hasUnsentText() || Date.now() - last < MIN_RELOAD_INTERVAL_MS)) return;
    sessionStorage.setItem(RELOADED_KEY, String(Date.now()));
  } catch {
    // The browser can't store anything, not even the session. After a reload, the player would have to sign in again.
    return;
  }
  logger.warn('The page reloads because code is missing');
  location.reload();
  await sleep(RELOAD_TIMEOUT_MS);
}
