import { runInAction } from 'mobx';
import { ServerClock } from './server-clock';

/** A countdown that starts up to this many ms after its end reports 0. If it starts later, it reports nothing. */
const GRACE_MS = 100;

/**
 * Reports the seconds left until a server timestamp (epoch ms): immediately, and then every second until 0.
 * Returns a function that cancels the countdown.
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
