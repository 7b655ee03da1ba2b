import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import { registerStore } from '@/core/store-tiers';
import type { RequestOptions } from '@/net/rsocket-client';
import { FeatureType } from '@/proto-enums';
import { ArenaDataRequest, ArenaDataResponse, type ArenaPb, type ArenaRolePb } from './messages';
import { SeasonStore } from './season/season-store';

export interface ArenaTarget {
  /** Identifies the opponent in a request. */
  index: number;
  /** Empty if the opponent is a mob group. */
  playerId: string;
  /** Id of the mob group, or 0 if the opponent is a player. */
  mobId: number;
  score: number;
}

const toArenaTarget = ({ index, playerId, mobId, score }: ArenaRolePb): ArenaTarget => ({
  index: index ?? 0,
  playerId: playerId ?? '',
  mobId: mobId ?? 0,
  score: score ?? 0,
});

export class ArenaStore extends SeasonStore {
  /** The player's opponents, highest score first. */
  roles: readonly ArenaTarget[] = [];

  constructor() {
    super(FeatureType.arena);
    makeFieldsObservable(this, 'roles');
  }

  protected async load(options: RequestOptions) {
    this.update((await this.sendRequest(ArenaDataRequest.create({}), ArenaDataResponse, options)).arena);
  }

  protected override onDispose() {
    super.onDispose();
    this.roles = [];
  }

  update(arena?: ArenaPb | null) {
    if (!arena) return;
    const roles = (arena.roles ?? []).map(toArenaTarget).sort((a, b) => b.score - a.score);
    runInAction(() => {
      this.setSeason(arena);
      this.roles = roles;
    });
  }

  /**
   * Players who haven't joined a season need no reload. For others, an empty list of opponents counts as outdated, too.
   */
  protected override get isStale() {
    return !this.loaded || (this.seasonId > 0 && (super.isStale || !this.roles.length));
  }
}

export const arenaStore = registerStore('arenaStore', new ArenaStore());
