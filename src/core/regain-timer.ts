import { SECOND_MS } from './time-units';

const RETRY_MS = 2 * SECOND_MS;

/** Calls `onRegained` when the player regains something over time, such as a tower attempt. */
export class RegainTimer {
  private timer?: ReturnType<typeof setTimeout>;
  /** The `waitStart` for which `onRegained` was called last. */
  private lastWaitStart: number | null = null;

  constructor(private readonly onRegained: () => void) {}

  /** `waitStart` is null if nothing regenerates. */
  start(waitStart: number | null, duration: number) {
    clearTimeout(this.timer);
    const remaining = waitStart ? waitStart + duration - Date.now() : 0;
    // `onRegained` was already called for this wait, but on the server, the wait isn't over yet: the device's clock is
    // ahead. Retry at growing intervals: 2, 2, 4, 8 … seconds.
    const delay = waitStart && waitStart === this.lastWaitStart ? Math.max(RETRY_MS, -remaining) : remaining;
    if (delay > 0)
      this.timer = setTimeout(() => {
        this.lastWaitStart = waitStart;
        this.onRegained();
      }, delay);
  }
}
