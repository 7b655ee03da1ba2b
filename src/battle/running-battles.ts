import { runInAction, when } from 'mobx';
import { observed } from '@/core/observed';
import { battleStore } from './battle-store';

/** Counts battles from the request until the player has seen the outcome. */
class RunningBattles {
  asked = 0;

  constructor() {
    observed(this, 'asked');
  }

  get any() {
    return this.asked > 0 || battleStore.busy;
  }

  async follow<T>(fight: Promise<T>): Promise<T> {
    const count = (change: number) => runInAction(() => (this.asked += change));
    count(1);
    try {
      return await fight;
    } finally {
      count(-1);
    }
  }

  /**
   * Resolves when the player has seen the outcome of all battles. Wait for it before you show data that reveals an
   * outcome.
   */
  seen = () => when(() => !this.any);
}

export const runningBattles = new RunningBattles();
