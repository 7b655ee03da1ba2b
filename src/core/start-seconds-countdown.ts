import { runInAction } from 'mobx';
import { ServerClock } from './server-clock';

/** A moment that has only just passed still gives its 0. */
const GRACE_MS = 100;

/**
 * Reports the whole seconds left until a moment that the server has named (epoch ms): at once, and then in step
 * with the moment's own seconds until 0. Stores count with it how long something stays disabled. Returns what
 * cancels it.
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
