import { SingleConfig } from '@/core/config-table';
import { condTeamArenaTimes } from '@/rules/conditions';
import { ArenaMilestones, sharedArenaSettings } from '../../shared-arena-settings';

export const TEAM_SIZE = 3;

export class TeamArenaConfig extends SingleConfig<ReturnType<typeof createSettings>> {
  protected createConfig = createSettings;
}

const createSettings = () => ({
  ...sharedArenaSettings(),
  /** A member's bonus for each friend in the team, in percent. `guildBuffPct` is for guild members. */
  friendBuffPct: 5,
  guildBuffPct: 10,
  /** After this time, a team can fight even if it isn't full. */
  recruitWaitHours: 8,
  /**
   * Teams of bots: how many full teams a season starts with, how often each one fights per day, and how many members a
   * recruiting team has.
   */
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
