/** What this device remembers. Its storage can be full, closed to the page, or hold broken data. */
import { logger } from './logger';

/** Null when there is nothing to be read. */
export function readStored(key: string): unknown {
  try {
    return JSON.parse(localStorage.getItem(key) ?? 'null');
  } catch {
    logger.debug(`Nothing to be read under ${key}`);
    return null;
  }
}

/** Null forgets what was there. Tells whether it was done. */
export function writeStored(key: string, value: unknown): boolean {
  try {
    if (value === null) localStorage.removeItem(key);
    else localStorage.setItem(key, JSON.stringify(value));
    return true;
  } catch (error) {
    logger.warn(`${key} could not be stored`, error);
    return false;
  }
}
