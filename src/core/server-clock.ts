import { runInAction } from 'mobx';
import { Calendar } from './calendar';
import { observed } from './observed';
import { HOUR_MS, SECOND_MS } from './time-units';
import { sleep } from './timing';

/** The device's clock may be ahead of the server's by up to this much. */
export const EARLY_CLOCK_MS = 10 * SECOND_MS;
/** How far the device's clock may drift ahead during a session. */
const DRIFT_MS = 3 * SECOND_MS;

/** The clock of the session. `now` is observable and updates every second, but only during a session. */
class Clock {
  now = Date.now();
  playerJoinedAt = 0;
  serverStartedAt = 0;
  /** UTC days since `playerJoinedAt`; 0 on the same day. */
  playerJoinedDays = 0;
  serverStartedDays = 0;
  private timer?: ReturnType<typeof setInterval>;
  /** The device's clock is behind the server's by at least this many ms. If negative, it may be ahead by that much. */
  private late = -EARLY_CLOCK_MS;

  constructor() {
    observed(this, 'now', 'playerJoinedAt', 'serverStartedAt', 'playerJoinedDays', 'serverStartedDays');
  }

  initialize(playerJoinedAt: number, serverStartedAt: number) {
    clearInterval(this.timer);
    runInAction(() => {
      this.playerJoinedAt = playerJoinedAt;
      this.serverStartedAt = serverStartedAt;
      this.now = Date.now();
      this.countDays();
    });
    this.timer = setInterval(() => this.tick(), SECOND_MS);
  }

  dispose() {
    clearInterval(this.timer);
    this.late = -EARLY_CLOCK_MS;
    runInAction(() => {
      this.playerJoinedAt = this.serverStartedAt = this.playerJoinedDays = this.serverStartedDays = 0;
      this.now = Date.now();
    });
  }

  /** Improves the estimate of the clock difference with a server timestamp that is in the past. */
  notePast(moment: number) {
    const ahead = moment - Date.now();
    if (ahead > this.late) this.late = ahead;
  }

  /** Converts a server timestamp to the device's clock. */
  onDevice(moment: number) {
    return moment - Math.max(this.late, 0);
  }

  /** Waits until the server's clock has passed a timestamp, too. Earlier, a free action would still cost something. */
  async reached(moment: number) {
    const left = moment + Math.max(-this.late, DRIFT_MS) - Date.now();
    if (left > 0) await sleep(left);
  }

  /** Updates `now` immediately instead of at the next second. */
  tick() {
    runInAction(() => {
      const before = this.now;
      this.now = Date.now();
      // Compares hours, because no tick may run exactly at midnight: timers stop while a device sleeps.
      if (Math.floor(before / HOUR_MS) !== Math.floor(this.now / HOUR_MS)) this.countDays();
    });
  }

  private countDays() {
    this.playerJoinedDays = Calendar.utcDaysDiff(this.playerJoinedAt, this.now);
    this.serverStartedDays = Calendar.utcDaysDiff(this.serverStartedAt, this.now);
  }
}

export const ServerClock = new Clock();
