import { runInAction } from 'mobx';
import { observed } from './observed';
import { startSecondsCountdown } from './start-seconds-countdown';

/** Counts the seconds until something is allowed again, such as the next message. */
export class Cooldown {
  seconds = 0;
  private stop?: () => void;

  constructor() {
    observed(this, 'seconds');
  }

  /** Takes the place of the one before. Without a time it is allowed at once. */
  start(enableAt?: number | null) {
    this.stop?.();
    runInAction(() => (this.seconds = 0));
    this.stop = startSecondsCountdown(enableAt ?? 0, (seconds) => (this.seconds = seconds));
  }
}
