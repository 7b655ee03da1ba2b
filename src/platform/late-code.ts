/* Most of the client's code is loaded when it is first needed. If a download fails, the code can stay missing: some
   browsers don't request the file again, and a new release deletes the old files. Only a reload of the page then helps.
   The native app contains all files. */
import { logger } from '@/core/logger';
import { sleep, withTimeout } from '@/core/timing';
import { isNative } from './native';

const ANSWER_WITHIN_MS = 5000;
const RELOADED_KEY = 'code-reloaded-at';
/** Minimum time between two automatic reloads, in case the first one hasn't helped. */
const PAUSE_MS = 600_000;
const GONE_AFTER_MS = 10_000;

const failures = new WeakSet<object>();

/**
 * Whether `import()` has failed with this error. Each browser reports failed downloads with a different error, so
 * errors that the loaded file throws at its start count, too.
 */
export const isLostCode = (error: unknown) => typeof error === 'object' && !!error && failures.has(error);

const serverAnswers = () =>
  withTimeout(ANSWER_WITHIN_MS, fetch(location.pathname, { method: 'HEAD', cache: 'no-store' })).then(
    ({ ok }) => ok,
    () => false,
  );

const lostPreloads = new Set<string>();
globalThis.addEventListener?.(
  'error',
  ({ target }) => {
    if (target instanceof HTMLLinkElement && target.rel === 'modulepreload') lostPreloads.add(target.href);
  },
  true,
);

async function fetchPreloaded(url: string) {
  const { ok } = await fetch(url, { cache: 'reload' });
  if (ok) lostPreloads.delete(url);
}

/**
 * After a failed preload, Safari treats the file as missing until it is fetched in another way, even if the page
 * reloads.
 */
async function loadPastPreloads<T>(load: () => Promise<T>) {
  try {
    return await load();
  } catch (error) {
    // The `error` event of the preload arrives a little later.
    await sleep(50);
    if (!lostPreloads.size) throw error;
    await Promise.allSettled([...lostPreloads].map(fetchPreloaded));
    return load();
  }
}

/**
 * The build wraps every `import()` in this function. Without a network, it doesn't start the download, because browsers
 * may remember the failure.
 */
export async function fetchCode<T>(load: () => Promise<T>): Promise<T> {
  try {
    if (!isNative && !navigator.onLine && !(await serverAnswers())) throw new Error('The network is away');
    return await loadPastPreloads(load);
  } catch (error) {
    failures.add(error as Error);
    throw error;
  }
}

/**
 * Loads code that the player is waiting for. If it is missing, retries once, then reloads the page. `isManual`: whether
 * the player has asked for it.
 */
export async function needCode<T>(load: () => Promise<T>, isManual = false): Promise<T> {
  try {
    return await load();
  } catch (error) {
    if (!isLostCode(error) || !(await serverAnswers())) throw error;
  }
  try {
    return await load();
  } catch (error) {
    if (isLostCode(error)) await reloadForCode(isManual);
    throw error;
  }
}

let isHeld = () => false;

/** Prevents reloads of the page while the callback returns true, for example during a fight. */
export const holdDocument = (held: () => boolean) => {
  isHeld = held;
};

let leaving: Promise<void> | undefined;

/** Reloads the page to get missing code. Does nothing during a fight or if the server can't be reached. */
export async function reloadForCode(isManual: boolean) {
  if (isNative || !(await serverAnswers()) || isHeld()) return;
  leaving ??= leave(isManual).finally(() => (leaving = undefined));
  await leaving;
}

export const hasUnsentText = () =>
  [...document.querySelectorAll('textarea')].some(({ value, offsetParent }) => value && offsetParent);

const isTyping = () => document.activeElement?.matches('input, textarea') ?? false;

async function leave(isManual: boolean) {
  try {
    const last = Number(sessionStorage.getItem(RELOADED_KEY));
    if (!isManual && (isTyping() || hasUnsentText() || Date.now() - last < PAUSE_MS)) return;
    sessionStorage.setItem(RELOADED_KEY, String(Date.now()));
  } catch {
    // If the browser can't store anything, a reload would also end the session.
    return;
  }
  logger.warn('The document loads anew to fetch code that was lost');
  location.reload();
  await sleep(GONE_AFTER_MS);
}
