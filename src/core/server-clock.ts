import { runInAction } from 'mobx';
import { Calendar } from './calendar';
import { observed } from './observed';
import { HOUR_MS, SECOND_MS } from './time-units';
import { sleep } from './timing';

/** A device's clock may be early by so much. That long after a moment, it has come for the server too. */
export const EARLY_CLOCK_MS = 10 * SECOND_MS;
/** A clock that was right when the session began may have become early by so much. */
const DRIFT_MS = 3 * SECOND_MS;

/**
 * The session's clock. Observers of `now` follow the time in steps of a second; it stands still between
 * sessions.
 */
class Clock {
  now = Date.now();
  playerJoinedAt = 0;
  serverStartedAt = 0;
  /** Whole UTC days since then; 0 on the day itself. */
  playerJoinedDays = 0;
  serverStartedDays = 0;
  private timer?: ReturnType<typeof setInterval>;
  /** By how much the device's clock is late at least; below 0, it may be early by as much. */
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

  /**
   * The server has told of a moment that lies behind. A device that has yet to see it has a clock that is late; one
   * that saw it long ago may have a clock that is early.
   */
  notePast(moment: number) {
    const ahead = moment - Date.now();
    if (ahead > this.late) this.late = ahead;
  }

  /** What the device's clock will show at a moment that the server has named. */
  onDevice(moment: number) {
    return moment - Math.max(this.late, 0);
  }

  /** Waits until a moment has come for the server too: what is free from then on would still have its price before. */
  async reached(moment: number) {
    const left = moment + Math.max(-this.late, DRIFT_MS) - Date.now();
    if (left > 0) await sleep(left);
  }

  /** Brings it up to the present moment, for those who can't wait for the next second. */
  tick() {
    runInAction(() => {
      const before = this.now;
      this.now = Date.now();
      // A device that slept past the hour's first second still counts the new day.
      if (Math.floor(before / HOUR_MS) !== Math.floor(this.now / HOUR_MS)) this.countDays();
    });
  }

  private countDays() {
    this.playerJoinedDays = Calendar.utcDaysDiff(this.playerJoinedAt, this.now);
    this.serverStartedDays = Calendar.utcDaysDiff(this.serverStartedAt, this.now);
  }
}

export const ServerClock = new Clock();
