import { SECOND_MS } from './time-units';

const RETRY_MS = 2 * SECOND_MS;

/** Calls `onRegained` when the next unit of something that regenerates is available, such as a tower attempt. */
export class RegainTimer {
  private timer?: ReturnType<typeof setTimeout>;
  /** The `regenAt` of the last wait that has ended. */
  private lastEnded: number | null = null;

  constructor(private readonly onRegained: () => void) {}

  /**
   * `regenAt` is when the current wait began, or null if nothing regenerates. If the wait is already over, the callback
   * only runs if it has run too early before.
   */
  start(regenAt: number | null, duration: number) {
    clearTimeout(this.timer);
    const remaining = regenAt ? regenAt + duration - Date.now() : 0;
    // If the device's clock is ahead, the callback ran too early. Retry at growing intervals.
    const delay = regenAt && regenAt === this.lastEnded ? Math.max(RETRY_MS, -remaining) : remaining;
    if (delay > 0)
      this.timer = setTimeout(() => {
        this.lastEnded = regenAt;
        this.onRegained();
      }, delay);
  }
}
