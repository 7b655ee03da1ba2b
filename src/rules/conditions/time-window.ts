/**
 * Describes a span of time and how one moment relates to it. The state is set when a window is
 * created and doesn't change later, so it applies only to the `now` used at that time. Windows are
 * immutable: combining two of them first merges the bounds and then creates a new window for the
 * `now` that is passed in. The shared constants carry a state without any bounds.
 */
export enum TimeWindowState {
  CURRENT = 'CURRENT',
  PRIVATE = 'PRIVATE',
  FUTURE = 'FUTURE',
  EXPIRED = 'EXPIRED',
}

/** The start or end of a time window in epoch ms, inclusive. Null means no limit. */
type Bound = number | null;

/**
 * A missing limit gives way to the other one, which suits an intersection. `expand` can't use
 * this, since there a missing limit has to win.
 */
const merge = (a: Bound, b: Bound, choose: (a: number, b: number) => number) =>
  a === null ? b : b === null ? a : choose(a, b);

export class TimeWindow {
  static readonly CURRENT = new TimeWindow(TimeWindowState.CURRENT);
  static readonly PRIVATE = new TimeWindow(TimeWindowState.PRIVATE);
  static readonly FUTURE = new TimeWindow(TimeWindowState.FUTURE);

  constructor(
    readonly state: TimeWindowState,
    readonly startAt: Bound = null,
    readonly endAt: Bound = null,
  ) {}

  /**
   * The start is checked first. If the bounds are reversed, as after shrinking two windows that
   * don't overlap, the result is `FUTURE` before the start and `EXPIRED` from then on, but never
   * `CURRENT`.
   */
  static validate(now: number, startAt: Bound, endAt: Bound) {
    if (startAt !== null && now < startAt) return TimeWindowState.FUTURE;
    return endAt !== null && now > endAt ? TimeWindowState.EXPIRED : TimeWindowState.CURRENT;
  }

  static at(now: number, startAt: Bound, endAt: Bound) {
    return new TimeWindow(TimeWindow.validate(now, startAt, endAt), startAt, endAt);
  }

  /** Returns the time that both windows have in common. */
  shrink(now: number, other: TimeWindow) {
    return this.merged(
      now,
      other,
      merge(this.startAt, other.startAt, Math.max),
      merge(this.endAt, other.endAt, Math.min),
    );
  }

  /** Returns the window from the earlier start to the later end. */
  expand(now: number, other: TimeWindow) {
    // Gaps are swallowed: days 0 to 4 and days 7 to 8 become days 0 to 8, including days 5 and 6.
    const startAt =
      this.startAt === null || other.startAt === null ? null : Math.min(this.startAt, other.startAt);
    const endAt = this.endAt === null || other.endAt === null ? null : Math.max(this.endAt, other.endAt);
    return this.merged(now, other, startAt, endAt);
  }

  /**
   * If the other window is private, its state is kept whatever the bounds say. Otherwise the state
   * is determined from the merged bounds and `now`.
   */
  private merged(now: number, other: TimeWindow, startAt: Bound, endAt: Bound) {
    return other.state === TimeWindowState.PRIVATE
      ? new TimeWindow(other.state, startAt, endAt)
      : TimeWindow.at(now, startAt, endAt);
  }
}
