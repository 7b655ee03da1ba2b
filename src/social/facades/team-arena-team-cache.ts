/*
 * Provides arena teams by id through a `PublicDataCache`. A lookup returns a record immediately,
 * and `update` fills the same record once the server has answered.
 */
import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import {
  type TeamArenaRecruitPb,
  TeamArenaListByIdsRequest,
  TeamArenaListByIdsResponse,
} from '@/modes/team-arena/messages';
import { requestByIds } from '@/net/request-by-ids';
import { PublicDataCache } from './public-data-cache';

export class TeamArenaTeamRecord {
  /**
   * The cache takes a record with a falsy `id` as not loaded and requests it again after a
   * reconnect.
   */
  id = '';
  captainId = '';
  captainName = '';
  memberCount = 0;
  combatPower = 0;
  score = 0;

  constructor() {
    // Lets views that already show a blank record redraw when its data arrives.
    makeFieldsObservable(this, 'id', 'captainId', 'captainName', 'memberCount', 'combatPower', 'score');
  }

  update(team: TeamArenaRecruitPb) {
    // One action for all fields, so observers don't see a half-updated team. A missing field
    // resets the earlier value.
    runInAction(() => {
      this.id = team.id ?? '';
      this.captainId = team.captainId ?? '';
      this.captainName = team.captainName ?? '';
      this.memberCount = team.memberCount ?? 0;
      this.combatPower = team.combatPower ?? 0;
      this.score = team.score ?? 0;
    });
    return this;
  }
}

const cache = new PublicDataCache<TeamArenaRecruitPb, TeamArenaTeamRecord>({
  create: () => new TeamArenaTeamRecord(),
  async load(ids) {
    const toRequest = (batch: string[]) => TeamArenaListByIdsRequest.create({ ids: batch });
    const responses = await requestByIds(ids, toRequest, TeamArenaListByIdsResponse);
    return responses.flatMap(({ teams }) => teams ?? []);
  },
});

export const teamArenaTeamCache = { getTeam: (id: string) => cache.get(id) };
