import { SECOND_MS } from './time-units';

const RETRY_MS = 2 * SECOND_MS;

/** Calls `onRegained` when the player regains something over time, such as a tower attempt. */
export class RegainTimer {
  private timer?: ReturnType<typeof setTimeout>;
  private lastWaitStart: number | null = null;

  constructor(private readonly onRegained: () => void) {}

  /** `waitStart` is null if nothing regenerates. */
  start(waitStart: number | null, duration: number) {
    clearTimeout(this.timer);
    if (!waitStart) return;
    let delay = waitStart + duration - Date.now();
    if (waitStart === this.lastWaitStart) {
      // The device's clock is ahead, so `onRegained` was called too early. Retry after 2, 2, 4, 8 … seconds.
      delay = Math.max(RETRY_MS, -delay);
    }
    if (delay > 0)
      this.timer = setTimeout(() => {
        this.lastWaitStart = waitStart;
        this.onRegained();
      }, delay);
  }
}
