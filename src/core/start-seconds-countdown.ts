import { runInAction } from 'mobx';
import { ServerClock } from './server-clock';

/** An end that passed less than this long ago still reports 0. */
const GRACE_MS = 100;

/**
 * Reports the seconds left until a server timestamp (epoch ms): immediately, and then every second until 0.
 * Returns a function that cancels the countdown.
 */
export function startSecondsCountdown(namedEnd: number, report: (seconds: number) => void) {
  const endAt = ServerClock.onDevice(namedEnd);
  if (endAt + GRACE_MS <= Date.now()) return () => {};
  let timer: ReturnType<typeof setTimeout>;
  const tell = () => {
    const seconds = Math.max(Math.round((endAt - Date.now()) / 1000), 0);
    runInAction(() => report(seconds));
    return seconds;
  };
  const tick = () => {
    if (tell() > 0) timer = setTimeout(tick, 1000);
  };
  tell();
  timer = setTimeout(tick, endAt % 1000);
  return () => clearTimeout(timer);
}
