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
      // `onRegained` was called too early, because the device's clock is ahead. Retry with increasing delays.
      delay = Math.max(RETRY_MS, -delay);
    }
    if (delay > 0)
      this.timer = setTimeout(() => {
        this.lastWaitStart = waitStart;
        this.onRegained();
      }, delay);
  }
}
