/*
 * Wraps the console in four write functions that a minimum level turns on or off. `setLevel` gives
 * each one either a console function or `noop`, so callers can log without checking the level. The
 * shared `logger` writes everything in a local environment, otherwise only warnings and errors.
 */
import { EnvConfig } from './env-config';

export const enum LogLevel {
  debug = 0,
  info = 1,
  warn = 2,
  error = 3,
}

type Write = (message: unknown, detail?: unknown) => void;

const noop: Write = () => {};

/* oxlint-disable no-console -- the one place that writes to the console */
export class Logger {
  debug: Write = noop;
  info: Write = noop;
  warn: Write = noop;
  error: Write = noop;
  private level?: number;

  constructor(level?: number) {
    this.setLevel(level);
  }

  /** Assigns the console's functions directly, so that the console shows the caller's line number. */
  setLevel(level?: number) {
    // Must come first, because `writerFor` decides through `shouldLog`, which reads it.
    this.level = level;
    const writerFor = (wanted: number, write: Write): Write => (this.shouldLog(wanted) ? write : noop);
    this.debug = writerFor(LogLevel.debug, console.log);
    this.info = writerFor(LogLevel.info, console.info);
    this.warn = writerFor(LogLevel.warn, console.warn);
    this.error = writerFor(LogLevel.error, console.error);
  }

  /**
   * With level 2, `warn` and `error` pass. Without a level, nothing does.
   */
  shouldLog(level: number) {
    return this.level !== undefined && level >= this.level;
  }

  get isDebug() {
    return this.shouldLog(LogLevel.debug);
  }
  get isInfo() {
    return this.shouldLog(LogLevel.info);
  }
  get isWarn() {
    return this.shouldLog(LogLevel.warn);
  }
  get isError() {
    return this.shouldLog(LogLevel.error);
  }
}

export const logger = new Logger(EnvConfig.isLocal() ? LogLevel.debug : LogLevel.warn);
