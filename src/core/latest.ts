/** Tells which of several questions of one kind was asked last: only its answer counts. */
export class Latest {
  private count = 0;

  /** Overtakes whatever was asked before. The result tells whether nothing has overtaken this since. */
  begin() {
    const own = ++this.count;
    return () => own === this.count;
  }
}
