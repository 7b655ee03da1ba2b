/** Places for things that may run at the same time. */
export class AnimSlots {
  private used = 0;
  private readonly waiting: (() => void)[] = [];

  constructor(private readonly limit: number) {}

  /** The function that gives the place back, effective once; nothing when all are taken. */
  take() {
    if (this.used >= this.limit) return undefined;
    this.used++;
    return this.releaseOnce();
  }

  /** Runs the work when there is a place for it, first come, first served. */
  async run(work: () => Promise<void>) {
    const release = this.take() ?? (await this.turn());
    try {
      await work();
    } finally {
      release();
    }
  }

  /**
   * A place that becomes free goes straight to the work that has waited longest, so no other can take it in
   * between.
   */
  private turn() {
    return new Promise<() => void>((done) => this.waiting.push(() => done(this.releaseOnce())));
  }

  private releaseOnce() {
    let held = true;
    return () => {
      if (!held) return;
      held = false;
      const next = this.waiting.shift();
      if (next) next();
      else this.used--;
    };
  }
}
