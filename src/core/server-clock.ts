import { runInAction } from 'mobx';
import { Calendar } from './calendar';
import { makeFieldsObservable } from './observable-fields';
import { SECOND_MS } from './time-units';
import { sleep } from './timing';

/**
 * The longest time that `waitUntilPassed` waits because the device's clock might be ahead. Buttons are disabled while
 * it waits.
 */
export const MAX_CLOCK_AHEAD_MS = 10 * SECOND_MS;
const MIN_WAIT_MS = 3 * SECOND_MS;

/**
 * The clock of the session. `now` is the device's time. It is observable and updates every second, but only during a
 * session.
 */
class Clock {
  now = Date.now();
  playerJoinedAt = 0;
  serverStartedAt = 0;
  /** UTC days since `playerJoinedAt`; 0 on the same day. */
  playerJoinedDays = 0;
  serverStartedDays = 0;
  private timer?: ReturnType<typeof setInterval>;
  /**
   * The device's clock is between `minClockAhead` and `maxClockAhead` ms ahead of the server's. Negative numbers mean
   * that it is behind.
   */
  private minClockAhead = -Infinity;
  private maxClockAhead = Infinity;

  constructor() {
    makeFieldsObservable(
      this,
      'now',
      'playerJoinedAt',
      'serverStartedAt',
      'playerJoinedDays',
      'serverStartedDays',
      'minClockAhead',
      'maxClockAhead',
    );
  }

  /** A number that changes at midnight in the device's time zone. */
  get localDay() {
    return Calendar.daysDiff(0, this.now);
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
    runInAction(() => {
      this.minClockAhead = -Infinity;
      this.maxClockAhead = Infinity;
      this.playerJoinedAt = this.serverStartedAt = this.playerJoinedDays = this.serverStartedDays = 0;
      this.now = Date.now();
    });
  }

  /**
   * Improves the estimate of the clock difference with a server timestamp. The server created the timestamp after
   * `earliest` (in device time), for example after the request was sent. Ignores 0 and NaN: the server has sent no
   * timestamp then.
   */
  calibrate(pastServerTime: number, earliest = -Infinity) {
    if (!(pastServerTime > 0)) return;
    runInAction(() => {
      this.minClockAhead = Math.max(this.minClockAhead, earliest - pastServerTime);
      this.maxClockAhead = Math.min(this.maxClockAhead, Date.now() - pastServerTime);
    });
  }

  /**
   * How far the device's clock is ahead of the server's, in ms. Negative if it is behind. 0 if the clock might be right
   * and the response of the server has only arrived late.
   */
  private get clockError() {
    return Math.min(Math.max(this.minClockAhead, 0), this.maxClockAhead);
  }

  toDeviceTime(serverTime: number) {
    return serverTime + this.clockError;
  }

  toServerTime(deviceTime: number) {
    return deviceTime - this.clockError;
  }

  /**
   * Returns the server's time minus a few seconds, so that it has certainly passed there. Works even if the device's
   * clock is wrong by hours.
   */
  recentServerTime() {
    // Until the server has sent its first timestamp, `maxClockAhead` is infinite. Ignore it then.
    const clockAhead = this.maxClockAhead < Infinity ? this.maxClockAhead : 0;
    return Date.now() - clockAhead - MAX_CLOCK_AHEAD_MS;
  }

  /**
   * Waits until the timestamp (in device time) has also passed on the server. Call it before an action that becomes free
   * then, such as the first vote of a day. Otherwise, the server might charge for it.
   */
  async waitUntilPassed(deviceTime: number) {
    // `deviceTime` already includes `clockError`.
    const clockAhead = this.maxClockAhead - this.clockError;
    // The difference between the clocks can have grown since it was measured, so always wait a few seconds.
    const delay = Math.min(Math.max(clockAhead, MIN_WAIT_MS), MAX_CLOCK_AHEAD_MS);
    const left = deviceTime + delay - Date.now();
    if (left > 0) await sleep(left);
  }

  /** Updates `now` immediately instead of at the next second. */
  tick() {
    runInAction(() => {
      const before = this.now;
      this.now = Date.now();
      if (!Calendar.isSameDay(before, this.now)) this.countDays();
    });
  }

  private countDays() {
    this.playerJoinedDays = Calendar.utcDaysDiff(this.playerJoinedAt, this.now);
    this.serverStartedDays = Calendar.utcDaysDiff(this.serverStartedAt, this.now);
  }
}

export const ServerClock = new Clock();
