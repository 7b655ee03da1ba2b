import { logger } from '@/core/logger';
import { synchronizeModules } from '../modules-initializer';

const DAY_MS = 86_400_000;

/** Loads the stores anew at each UTC midnight, when the game's day turns. */
export function scheduleDailySync(synchronize = synchronizeModules) {
  let timer: ReturnType<typeof setTimeout>;
  let stopped = false;
  const run = async () => {
    await synchronize().catch((error: unknown) => logger.warn('The daily load failed', error));
    if (!stopped) arm();
  };
  const arm = () => {
    timer = setTimeout(run, DAY_MS - (Date.now() % DAY_MS));
  };
  arm();
  return () => {
    stopped = true;
    clearTimeout(timer);
  };
}
