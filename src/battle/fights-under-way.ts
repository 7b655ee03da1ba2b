import { runInAction, when } from 'mobx';
import { observed } from '@/core/observed';
import { battleStore } from './battle-store';

/** Fights from the question to the server until the player has seen how they end. */
class FightsUnderWay {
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

  /** The server tells the outcome of a fight before it has been shown. Whatever speaks of it waits for this. */
  seen = () => when(() => !this.any);
}

export const fightsUnderWay = new FightsUnderWay();
