/**
 * Converts between milliseconds and larger units; the conversions from milliseconds round down to
 * whole units.
 */
export const SECOND_MS = 1000;
export const MINUTE_MS = 60 * SECOND_MS;
export const HOUR_MS = 60 * MINUTE_MS;
export const DAY_MS = 24 * HOUR_MS;

export const secondsToMs = (seconds: number) => seconds * SECOND_MS;
export const minutesToMs = (minutes: number) => minutes * MINUTE_MS;
export const hoursToMs = (hours: number, minutes = 0) => hours * HOUR_MS + minutes * MINUTE_MS;
export const daysToMs = (days: number) => days * DAY_MS;

/**
 * `Math.floor` rounds toward negative infinity, so -1 ms gives -1 second, not 0.
 */
export const msToSeconds = (ms: number) => Math.floor(ms / SECOND_MS);
export const msToMinutes = (ms: number) => Math.floor(ms / MINUTE_MS);
export const msToHours = (ms: number) => Math.floor(ms / HOUR_MS);
export const msToDays = (ms: number) => Math.floor(ms / DAY_MS);

/**
 * Longer values aren't cut: 5 gives "05", 123 gives "123".
 */
export const pad2 = (value: number) => String(value).padStart(2, '0');
