/** Detects stale responses: of several overlapping requests, only the latest one counts. */
export class Latest {
  private count = 0;

  /** Starts a request. Returns a function that tells whether it is still the latest one. */
  begin() {
    const own = ++this.count;
    return () => own === this.count;
  }
}
