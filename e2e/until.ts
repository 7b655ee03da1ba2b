import { setTimeout as sleep } from 'node:timers/promises';

/** Long enough for a machine that is busy with other things; a thing that shows sooner is not waited for. */
export const PATIENCE_MS = 60_000;

/** Asks again and again until something holds, on the server or on a page. */
export async function until(holds: () => Promise<unknown>, what: string) {
  const end = Date.now() + PATIENCE_MS;
  while (!(await holds())) {
    if (Date.now() > end) throw new Error(`Not so after ${PATIENCE_MS / 1000} s: ${what}`);
    await sleep(100);
  }
}
