import { observable, runInAction } from 'mobx';
import { eventBus } from '@/core/event-bus';
import { npcGroupId } from './npc-cfg';

/** The last defeat of an instance, or of any instance of a character; 0 without one. */
export function latestKill(times: Iterable<readonly [npcId: number, time: number]>, id: number) {
  let latest = 0;
  for (const [npcId, time] of times) {
    if (npcId === id) return time;
    if (npcGroupId(npcId) === id) latest = Math.max(latest, time);
  }
  return latest;
}

/** When characters of the map were last beaten. Their conditions say how long that keeps them away. */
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
