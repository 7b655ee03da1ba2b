import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import { Replay } from '@/core/replay';
import type { TowerReplayPb } from './messages';
import { TowerService } from './tower-service';

/** A fight in which another player cleared a floor. */
export interface TowerReplay {
  id: string;
  playerId: string;
  level: number;
  combatPower: number;
}

/** Fights in which other players cleared a floor, lowest combat power first. */
export class TowerReplayList {
  replays: readonly TowerReplay[] = [];
  /** The class `Replay` caches a request. It has nothing to do with replays of fights. */
  private readonly loaded = new Replay<void>();

  constructor() {
    makeFieldsObservable(this, 'replays');
  }

  get synced() {
    return this.loaded.resolved;
  }

  /** Sends only one request per floor, unless it fails. */
  load(floor: number) {
    return this.loaded.resolve(() => TowerService.replayList(this), String(floor));
  }

  setReplays(records: readonly TowerReplayPb[]) {
    const replays = records.map(({ id, playerId, level, combatPower }) => ({
      id: id ?? '',
      playerId: playerId ?? '',
      level: level ?? 0,
      combatPower: combatPower ?? 0,
    }));
    runInAction(() => (this.replays = replays.sort((a, b) => a.combatPower - b.combatPower)));
  }
}
