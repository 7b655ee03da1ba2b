/*
 * Much of the client is fetched when it is first needed. What did not arrive can stay lost: some browsers remember it
 * and don't ask again, and after a release the old files are gone. Then only a document that loads anew can have it.
 * The native shell has all files at hand.
 */
import { logger } from '@/core/logger';
import { sleep, withTimeout } from '@/core/timing';
import { isNative } from './native';

const ANSWER_WITHIN_MS = 5000;
const RELOADED_KEY = 'code-reloaded-at';
/** A document that has loaded anew by itself does not do so again for this long: it may not have helped. */
const PAUSE_MS = 600_000;
const GONE_AFTER_MS = 10_000;

const failures = new WeakSet<object>();

/**
 * Tells code that did not arrive from code that failed later. What fails while it loads counts as lost, too: each
 * browser has its own words for what did not arrive.
 */
export const isLostCode = (error: unknown) => typeof error === 'object' && !!error && failures.has(error);

/** Whether the server of the document can be reached. */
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

/** What a preload has lost, Safari takes for lost, in new documents too, until it is fetched in another way. */
async function loadPastPreloads<T>(load: () => Promise<T>) {
  try {
    return await load();
  } catch (error) {
    // The preload tells of its failure a moment later.
    await sleep(50);
    if (!lostPreloads.size) throw error;
    await Promise.allSettled([...lostPreloads].map(fetchPreloaded));
    return load();
  }
}

/** The build sends every `import()` through here. None begins while the network is away, so none gets lost then. */
export async function fetchCode<T>(load: () => Promise<T>): Promise<T> {
  try {
    if (!isNative && !navigator.onLine && !(await serverAnswers())) throw new Error('The network is away');
    return await loadPastPreloads(load);
  } catch (error) {
    failures.add(error as Error);
    throw error;
  }
}

/** Loads code that something waits for, also when it was lost before. `byHand`: the player has just asked for it. */
export async function needCode<T>(load: () => Promise<T>, byHand = false): Promise<T> {
  try {
    return await load();
  } catch (error) {
    if (!isLostCode(error) || !(await serverAnswers())) throw error;
  }
  try {
    return await load();
  } catch (error) {
    if (isLostCode(error)) await reloadForCode(byHand);
    throw error;
  }
}

let isHeld = () => false;

/** While `held` says so, the document must stay: a fight would be lost with it. */
export const holdDocument = (held: () => boolean) => {
  isHeld = held;
};

let leaving: Promise<void> | undefined;

/** Loads the document anew at the same address, if that may bring what was lost; returns if it does not. */
export async function reloadForCode(byHand: boolean) {
  if (isNative || !(await serverAnswers()) || isHeld()) return;
  leaving ??= leave(byHand).finally(() => (leaving = undefined));
  await leaving;
}

/** What the player has written and not sent would be lost with the document. */
export const hasUnsentText = () =>
  [...document.querySelectorAll('textarea')].some(({ value, offsetParent }) => value && offsetParent);

const isTyping = () => document.activeElement?.matches('input, textarea') ?? false;

async function leave(byHand: boolean) {
  try {
    const last = Number(sessionStorage.getItem(RELOADED_KEY));
    if (!byHand && (isTyping() || hasUnsentText() || Date.now() - last < PAUSE_MS)) return;
    sessionStorage.setItem(RELOADED_KEY, String(Date.now()));
  } catch {
    // A browser that keeps nothing would forget the session as well.
    return;
  }
  logger.warn('The document loads anew to fetch code that was lost');
  location.reload();
  await sleep(GONE_AFTER_MS);
}
