import { SingleConfig } from '@/core/config-table';
import { condTeamArenaTimes } from '@/rules/conditions';
import { ArenaMilestones, sharedArenaSettings } from '../../shared-arena-settings';

export const TEAM_SIZE = 3;

export class TeamArenaConfig extends SingleConfig<ReturnType<typeof createSettings>> {
  protected createConfig = createSettings;
}

const createSettings = () => ({
  ...sharedArenaSettings(),
  /** A member's bonus, in percent, for each teammate who is a friend or in the same guild. */
  friendBuffPct: 5,
  guildBuffPct: 10,
  /** After this time, a team can fight even if it isn't full. */
  recruitWaitHours: 8,
  /** The number of full bot teams at the start of a season. */
  npcFullTeamCountMin: 19,
  npcFullTeamCountMax: 25,
  /** The number of fights per bot team and day. */
  npcChallengesMin: 2,
  npcChallengesMax: 5,
  /** The number of members in bot teams that players can join. */
  npcRecruitTeamSize: 2,
});

export class TeamArenaTimesRewardConfig extends ArenaMilestones {
  protected createCond(challenges: number) {
    return condTeamArenaTimes(challenges);
  }
}
