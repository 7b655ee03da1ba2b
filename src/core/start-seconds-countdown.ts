import { runInAction } from 'mobx';
import { ServerClock } from './server-clock';

const GRACE_MS = 100;

/**
 * Reports the seconds left until a server timestamp (epoch ms): immediately, and then every second until 0. Reports
 * nothing if the timestamp is more than `GRACE_MS` ago. Returns a function that cancels the countdown.
 */
export function startSecondsCountdown(serverEnd: number, report: (seconds: number) => void) {
  const endAt = ServerClock.toDeviceTime(serverEnd);
  if (endAt + GRACE_MS <= Date.now()) return () => {};
  let timer: ReturnType<typeof setTimeout>;
  const reportLeft = () => {
    const seconds = Math.max(Math.round((endAt - Date.now()) / 1000), 0);
    runInAction(() => report(seconds));
    return seconds;
  };
  const tick = () => {
    if (reportLeft() > 0) timer = setTimeout(tick, 1000);
  };
  reportLeft();
  timer = setTimeout(tick, endAt % 1000);
  return () => clearTimeout(timer);
}
