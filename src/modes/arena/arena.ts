/*
 * Connects the solo arena to the season screens, which work with any `SeasonArena`. The reward
 * tables are resolved only when a screen calls the function, so importing this object doesn't need
 * them to be registered yet.
 */
import { resolve } from '@/core/container';
import { LeaderboardType } from '@/proto-enums';
import { ArenaDailyMailRewards, ArenaSeasonMailRewards } from '@/social/mail/rank-rewards';
import { ArenaService, arenaStoreAndTexts } from './arena-service';
import type { SeasonArena } from './season/season-arena';
import { ArenaTimesRewardConfig } from './tables/arena-config';

/** The arena where players fight alone. In `teamArena`, they fight in teams. */
export const arena: SeasonArena = {
  ...arenaStoreAndTexts,
  leaderboard: LeaderboardType.arena,
  milestones: () => resolve(ArenaTimesRewardConfig),
  rankRewards: () => ({ daily: resolve(ArenaDailyMailRewards), season: resolve(ArenaSeasonMailRewards) }),
  buyTickets: (count) => ArenaService.buyTickets(count),
  claim: (id) => ArenaService.claim(id),
};
