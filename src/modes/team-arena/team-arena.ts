/*
 * Assembles the team arena's implementation of `SeasonArena` from shared store and text members, a
 * leaderboard type, reward sources and service calls.
 */
import { resolve } from '@/core/container';
import { LeaderboardType } from '@/proto-enums';
import { TeamArenaDailyMailRewards, TeamArenaSeasonMailRewards } from '@/social/mail/rank-rewards';
import type { SeasonArena } from '../arena/season/season-arena';
import { TeamArenaTimesRewardConfig } from './tables/team-arena-config';
import { TeamArenaService, teamArenaStoreAndTexts } from './team-arena-service';

/** The arena where players fight in teams. In `arena`, they fight alone. */
export const teamArena: SeasonArena = {
  ...teamArenaStoreAndTexts,
  leaderboard: LeaderboardType.teamArena,
  // Resolved when called, as are the mail rewards below, so loading this module doesn't request
  // these tables from the container.
  milestones: () => resolve(TeamArenaTimesRewardConfig),
  rankRewards: () => ({
    daily: resolve(TeamArenaDailyMailRewards),
    season: resolve(TeamArenaSeasonMailRewards),
  }),
  buyTickets: (count) => TeamArenaService.buyTickets(count),
  claim: (id) => TeamArenaService.claim(id),
};
