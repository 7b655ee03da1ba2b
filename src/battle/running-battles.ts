import { runInAction, when } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import { battleStore } from './battle-store';

/** Tracks the battles whose outcome the player hasn't seen yet. */
class RunningBattles {
  requested = 0;

  constructor() {
    makeFieldsObservable(this, 'requested');
  }

  get any() {
    return this.requested > 0 || battleStore.busy;
  }

  async follow<T>(battle: Promise<T>): Promise<T> {
    const count = (change: number) => runInAction(() => (this.requested += change));
    count(1);
    try {
      return await battle;
    } finally {
      count(-1);
    }
  }

  /** Resolves when the player has seen all outcomes. Wait for it before you show data that reveals an outcome. */
  waitUntilSeen = () => when(() => !this.any);
}

export const runningBattles = new RunningBattles();
