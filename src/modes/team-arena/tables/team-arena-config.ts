import { SingleConfig } from '@/core/config-table';
import { condTeamArenaTimes } from '@/rules/conditions';
import { ArenaMilestones, arenaTerms } from '../../arena-terms';

export const TEAM_SIZE = 3;

export class TeamArenaConfig extends SingleConfig<ReturnType<typeof createSettings>> {
  protected createConfig = createSettings;
}

const createSettings = () => ({
  ...arenaTerms(),
  /** How much stronger a member fights for each friend and each guild member in the team. */
  friendBuffPct: 5,
  guildBuffPct: 10,
  /** Until a team may begin although it is not full. */
  recruitWaitHours: 8,
  /** Teams that the server plays: how many are full, how often they fight a day, and how large the others are. */
  npcFullTeamCountMin: 19,
  npcFullTeamCountMax: 25,
  npcChallengesMin: 2,
  npcChallengesMax: 5,
  npcRecruitTeamSize: 2,
});

export class TeamArenaTimesRewardConfig extends ArenaMilestones {
  protected condOf(challenges: number) {
    return condTeamArenaTimes(challenges);
  }
}
