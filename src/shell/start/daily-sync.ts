import { Calendar } from '@/core/calendar';
import { logger } from '@/core/logger';
import { synchronizeModules } from '../modules-initializer';

/**
 * Loads the stores anew at each UTC midnight, when the game's day turns: twice, since a device whose clock is some
 * seconds early asks before the server's day has turned. The second load keeps its distance by itself.
 */
export function scheduleDailySync(synchronize = synchronizeModules) {
  let timer: ReturnType<typeof setTimeout>;
  let stopped = false;
  const load = () => synchronize().catch((error: unknown) => logger.warn('The daily load failed', error));
  const run = async () => {
    await load();
    if (!stopped) await load();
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
