import { SECOND_MS } from './time-units';

const AGAIN_MS = 2 * SECOND_MS;

/**
 * Calls back when the next of something that comes back over time, such as an attempt at the tower, is there.
 */
export class RegainTimer {
  private timer?: ReturnType<typeof setTimeout>;
  /** The last wait whose end was called. */
  private called: number | null = null;

  constructor(private readonly onRegained: () => void) {}

  /**
   * `regenAt` is when the running wait began; null when nothing is coming back. A wait that is over calls
   * nothing.
   */
  start(regenAt: number | null, duration: number) {
    clearTimeout(this.timer);
    const remaining = regenAt ? regenAt + duration - Date.now() : 0;
    // A device whose clock is early has asked before anything was there. It asks again, ever more rarely.
    const delay = regenAt && regenAt === this.called ? Math.max(AGAIN_MS, -remaining) : remaining;
    if (delay > 0)
      this.timer = setTimeout(() => {
        this.called = regenAt;
        this.onRegained();
      }, delay);
  }
}
