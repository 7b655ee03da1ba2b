import { setTimeout as sleep } from 'node:timers/promises';

/** Long enough for a busy machine. Tests continue as soon as the expected element appears. */
export const TIMEOUT_MS = 60_000;

export async function until(condition: () => Promise<unknown>, description: string) {
  const end = Date.now() + TIMEOUT_MS;
  while (!(await condition())) {
    if (Date.now() > end) throw new Error(`Still not true after ${TIMEOUT_MS / 1000} s: ${description}`);
    await sleep(100);
  }
}
