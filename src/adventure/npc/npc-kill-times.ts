import { observable, runInAction } from 'mobx';
import { eventBus } from '@/core/event-bus';
import { latestKill } from './npc-cfg';

/** Remembers when NPCs were defeated, because they are absent for some time afterwards. */
export class NpcKillTimeStore {
  private readonly killTimes = observable.map<number, number>();

  getKillTime(id: number) {
    return latestKill(this.killTimes, id);
  }
  setKillTime(npcId: number, time: number) {
    runInAction(() => this.killTimes.set(npcId, time));
  }
  clearAll() {
    runInAction(() => this.killTimes.clear());
  }
}

export const npcKillTimeStore = new NpcKillTimeStore();
eventBus.on('signOut', () => npcKillTimeStore.clearAll());
