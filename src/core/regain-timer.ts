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
    let delay = regenStart + duration - Date.now();
    if (regenStart === this.lastRegenStart) {
      // `onRegained` was called too early, because the device's clock is ahead. Retry with increasing delays.
      delay = Math.max(RETRY_MS, -delay);
    }
    if (delay > 0)
      this.timer = setTimeout(() => {
        this.lastRegenStart = regenStart;
        this.onRegained();
      }, delay);
  }
}
