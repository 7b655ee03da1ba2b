export class AnimSlots {
  private used = 0;
  private readonly waiting: (() => void)[] = [];

  constructor(private readonly limit: number) {}

  /** Returns a function that frees the slot again. Undefined if no slot is free. */
  take() {
    if (this.used >= this.limit) return undefined;
    this.used++;
    return this.createRelease();
  }

  /** The work that has waited longest starts first. */
  async run(work: () => Promise<void>) {
    const release = this.take() ?? (await this.waitForSlot());
    try {
      await work();
    } finally {
      release();
    }
  }

  /**
   * Resolves when a slot is free. The slot is passed directly to a waiting caller, so that a new call of `take` can't
   * get it.
   */
  private waitForSlot() {
    return new Promise<() => void>((done) => this.waiting.push(() => done(this.createRelease())));
  }

  private createRelease() {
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
