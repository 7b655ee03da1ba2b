import { Calendar } from '@/core/calendar';
import { logger } from '@/core/logger';
import { MAX_CLOCK_AHEAD_MS } from '@/core/server-clock';
import { synchronizeModules } from '../modules-initializer';

/** Loads the stores anew after each UTC midnight, when the game's day turns. */
export function scheduleDailySync(synchronize = synchronizeModules) {
  let timer: ReturnType<typeof setTimeout>;
  let stopped = false;
  const run = async () => {
    await synchronize().catch((error: unknown) => logger.warn('The daily load failed', error));
    if (!stopped) arm();
  };
  const arm = () => {
    const now = Date.now();
    // Before the server's day has turned it would tell of the old one.
    timer = setTimeout(run, Calendar.endOfDay(now) + MAX_CLOCK_AHEAD_MS - now);
  };
  arm();
  return () => {
    stopped = true;
    clearTimeout(timer);
  };
}
