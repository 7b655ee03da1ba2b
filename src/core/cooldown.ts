import { runInAction } from 'mobx';
import { makeFieldsObservable } from './observable-fields';
import { startSecondsCountdown } from './start-seconds-countdown';

/** Counts down the seconds until an action is allowed again, such as sending the next message. */
export class Cooldown {
  seconds = 0;
  private stop?: () => void;

  constructor() {
    makeFieldsObservable(this, 'seconds');
  }

  /** Replaces the running countdown. Without `enableAt`, the action is allowed immediately. */
  start(enableAt?: number | null) {
    this.stop?.();
    runInAction(() => (this.seconds = 0));
    this.stop = startSecondsCountdown(enableAt ?? 0, (seconds) => (this.seconds = seconds));
  }
}
