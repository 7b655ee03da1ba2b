/*
 * Lists the leaderboards that the player can open and validates the tab parameter against that
 * list.
 */
import { LeaderboardType } from '@/proto-enums';

/** In display order. */
export const LEADERBOARD_TYPES: readonly LeaderboardType[] = [
  LeaderboardType.campaign,
  LeaderboardType.combatPower,
  LeaderboardType.arena,
  LeaderboardType.teamArena,
  LeaderboardType.guild,
  LeaderboardType.tower,
  LeaderboardType.heroCodex,
  LeaderboardType.achievement,
  LeaderboardType.treasure,
  LeaderboardType.solitary,
  LeaderboardType.travel,
];

export function parseLeaderboardTab(text: string): LeaderboardType | null {
  // `Number` turns blank text into 0, which is the campaign leaderboard, so blanks become NaN
  // instead.
  const type = text.trim() ? Number(text) : NaN;
  return LEADERBOARD_TYPES.includes(type) ? type : null;
}
