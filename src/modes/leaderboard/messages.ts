import { number, pb, records, request, response, text } from '@/net/record';
import type { LeaderboardType } from '@/proto-enums';

export class LeaderboardRankPb extends pb('LeaderboardRankPb', {
  /** A player, a guild or a team, by the board's type. */
  id: text('a'),
  rank: number('b'),
  value: number('c'),
}) {}

export class LeaderboardDataRequest extends request('LeaderboardDataRequest', '/api/leaderboard', {
  type: number<LeaderboardType>('a'),
}) {}
export class LeaderboardDataResponse extends response('LeaderboardDataResponse', {
  type: number<LeaderboardType>('a'),
  ranks: records('b', () => LeaderboardRankPb),
}) {}
