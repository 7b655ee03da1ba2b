/**
 * Calls back when the next of something that comes back over time, such as an attempt at the tower, is there.
 */
export class RegainTimer {
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private readonly onRegained: () => void) {}

  /**
   * `regenAt` is when the running wait began; null when nothing is coming back. A wait that is over calls
   * nothing.
   */
  start(regenAt: number | null, duration: number) {
    clearTimeout(this.timer);
    const remaining = regenAt ? regenAt + duration - Date.now() : 0;
    if (remaining > 0) this.timer = setTimeout(this.onRegained, remaining);
  }
}
