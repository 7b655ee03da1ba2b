import { Calendar } from '@/core/calendar';
import { logger } from '@/core/logger';
import { MAX_CLOCK_AHEAD_MS } from '@/core/server-clock';
import { MINUTE_MS } from '@/core/time-units';
import { synchronizeModules } from '../modules-initializer';

/** Reloads the data stores after each daily reset, which is at midnight UTC. */
export function scheduleDailySync(synchronize = synchronizeModules) {
  let timer: ReturnType<typeof setTimeout>;
  let stopped = false;
  const run = async () => {
    await synchronize().catch((error: unknown) => logger.warn('The daily reload failed', error));
    if (!stopped) schedule();
  };
  const schedule = (endOfDay = Calendar.endOfDay(Date.now())) => {
    // The device's clock can be ahead. Wait a little longer, so that it is past midnight on the server, too.
    const left = endOfDay + MAX_CLOCK_AHEAD_MS - Date.now();
    // Timers can stop while the device sleeps, so check the time every minute.
    timer = left > 0 ? setTimeout(schedule, Math.min(left, MINUTE_MS), endOfDay) : setTimeout(run);
  };
  schedule();
  return () => {
    stopped = true;
    clearTimeout(timer);
  };
}
