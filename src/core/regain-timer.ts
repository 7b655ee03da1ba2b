/** Tells when the next of something that comes back over time is there. */
export class RegainTimer {
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private readonly onRegained: () => void) {}

  /** `regenAt` is when the running wait began, none when nothing is on its way; one in the past is over. */
  start(regenAt: number | null, duration: number) {
    clearTimeout(this.timer);
    const remaining = regenAt ? regenAt + duration - Date.now() : 0;
    if (remaining > 0) this.timer = setTimeout(this.onRegained, remaining);
  }
}
