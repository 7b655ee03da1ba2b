import { runInAction } from 'mobx';
import { observed } from '@/core/observed';
import { startSecondsCountdown } from '@/core/start-seconds-countdown';

/** Counts the seconds until the player may write again. */
export class Cooldown {
  seconds = 0;
  private stop?: () => void;

  constructor() {
    observed(this, 'seconds');
  }

  /** Takes the place of the one before. Without a time the player may write at once. */
  start(enableAt?: number | null) {
    this.stop?.();
    runInAction(() => (this.seconds = 0));
    this.stop = startSecondsCountdown(enableAt ?? 0, (seconds) => (this.seconds = seconds));
  }
}
