/** Detects stale responses: of several overlapping requests, only the latest one counts. */
export class LatestTracker {
  private count = 0;

  /** Call it when a request starts. Returns a function that tells whether that request is still the latest one. */
  begin() {
    const own = ++this.count;
    return () => own === this.count;
  }

  /** Marks the responses to all pending requests as stale. */
  ignorePending() {
    this.count++;
  }
}
