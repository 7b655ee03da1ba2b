import { Calendar } from '@/core/calendar';
import { logger } from '@/core/logger';
import { synchronizeModules } from '../modules-initializer';

/** Loads the stores anew at each UTC midnight, when the game's day turns. */
export function scheduleDailySync(synchronize = synchronizeModules) {
  let timer: ReturnType<typeof setTimeout>;
  let stopped = false;
  const run = async () => {
    await synchronize().catch((error: unknown) => logger.warn('The daily load failed', error));
    if (!stopped) arm();
  };
  const arm = () => {
    const now = Date.now();
    timer = setTimeout(run, Calendar.endOfDay(now) + 1 - now);
  };
  arm();
  return () => {
    stopped = true;
    clearTimeout(timer);
  };
}
