import { SECOND_MS } from './time-units';

const RETRY_MS = 2 * SECOND_MS;

/** Calls `onRegained` when the player regains something over time, such as a tower attempt. */
export class RegainTimer {
  private timer?: ReturnType<typeof setTimeout>;
  private lastRegenStart: number | null = null;

  constructor(private readonly onRegained: () => void) {}

  start(regenStart: number | null, duration: number) {
    clearTimeout(this.timer);
    if (!regenStart) return;
    const dueAt = regenStart + duration;
    let delay = dueAt - Date.now();
    if (regenStart === this.lastRegenStart) {
      // `onRegained` was called too early, because the device's clock is ahead. Try again, and wait as long as has
      // already passed since `dueAt`, so that the delay doubles each time.
      delay = Math.max(RETRY_MS, Date.now() - dueAt);
    }
    if (delay > 0)
      this.timer = setTimeout(() => {
        this.lastRegenStart = regenStart;
        this.onRegained();
      }, delay);
  }
}
