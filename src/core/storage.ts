/** JSON values in `localStorage`, which can be full, blocked by the browser or hold invalid data. */
import { logger } from './logger';

/** Returns null if the value is missing or can't be read. */
export function readStored(key: string): unknown {
  try {
    return JSON.parse(localStorage.getItem(key) ?? 'null');
  } catch {
    logger.debug(`Can't read "${key}" from localStorage`);
    return null;
  }
}

/** Returns whether the value was saved. Null removes it. */
export function writeStored(key: string, value: unknown): boolean {
  try {
    if (value === null) localStorage.removeItem(key);
    else localStorage.setItem(key, JSON.stringify(value));
    return true;
  } catch (error) {
    logger.warn(`Can't write "${key}" to localStorage`, error);
    return false;
  }
}
