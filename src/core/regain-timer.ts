import { SECOND_MS } from './time-units';

const RETRY_MS = 2 * SECOND_MS;

/** Calls `onRegained` when the player regains something over time, such as a tower attempt. */
export class RegainTimer {
  private timer?: ReturnType<typeof setTimeout>;
  /** The `regenAt` for which `onRegained` ran last. */
  private lastEnded: number | null = null;

  constructor(private readonly onRegained: () => void) {}

  /** `regenAt` is when the current wait began, or null if nothing regenerates. */
  start(regenAt: number | null, duration: number) {
    clearTimeout(this.timer);
    const remaining = regenAt ? regenAt + duration - Date.now() : 0;
    // If `regenAt` is the same as at the last callback, that callback ran too early: the device's clock is ahead. Retry
    // at growing intervals.
    const delay = regenAt && regenAt === this.lastEnded ? Math.max(RETRY_MS, -remaining) : remaining;
    if (delay > 0)
      this.timer = setTimeout(() => {
        this.lastEnded = regenAt;
        this.onRegained();
      }, delay);
  }
}
