import { setTimeout as sleep } from 'node:timers/promises';

/** Long enough for a busy machine. Tests continue as soon as the expected element appears. */
export const TIMEOUT_MS = 60_000;

/** Checks a condition on the server or a page every 100 ms until it is true. */
export async function until(holds: () => Promise<unknown>, what: string) {
  const end = Date.now() + TIMEOUT_MS;
  while (!(await holds())) {
    if (Date.now() > end) throw new Error(`Still not true after ${TIMEOUT_MS / 1000} s: ${what}`);
    await sleep(100);
  }
}
