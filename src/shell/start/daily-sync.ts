import { Calendar } from '@/core/calendar';
import { logger } from '@/core/logger';
import { synchronizeModules } from '../modules-initializer';

/** A device whose clock is some seconds early would ask before the server's day has turned, and keep the old one. */
const TURNED_MS = 10_000;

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
    timer = setTimeout(run, Calendar.endOfDay(now) + TURNED_MS - now);
  };
  arm();
  return () => {
    stopped = true;
    clearTimeout(timer);
  };
}
