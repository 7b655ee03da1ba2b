import { Calendar } from '@/core/calendar';
import { logger } from '@/core/logger';
import { ServerClock } from '@/core/server-clock';
import { MINUTE_MS } from '@/core/time-units';
import { synchronizeModules } from '../modules-initializer';

/** Reloads the data stores after each daily reset, which is at midnight UTC on the server. */
export function scheduleDailySync(synchronize = synchronizeModules) {
  let timer: ReturnType<typeof setTimeout>;
  let stopped = false;
  let day = Calendar.startOfDay(ServerClock.recentServerTime());
  const check = async () => {
    const today = Calendar.startOfDay(ServerClock.recentServerTime());
    if (today !== day) {
      day = today;
      await synchronize().catch((error: unknown) => logger.warn('The daily reload failed', error));
    }
    if (!stopped) schedule();
  };
  const schedule = () => {
    const now = ServerClock.recentServerTime();
    // Timers can stop while the device sleeps, so check the time every minute.
    timer = setTimeout(check, Math.min(Calendar.endOfDay(now) + 1 - now, MINUTE_MS));
  };
  schedule();
  return () => {
    stopped = true;
    clearTimeout(timer);
  };
}
