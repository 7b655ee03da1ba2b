/*
 * Declares the messages for loading a leaderboard: the request names a type, and the response
 * returns its ranks as nested records.
 */
import { number, struct, records, request, response, text } from '@/net/record';
import type { LeaderboardType } from '@/proto-enums';

export class LeaderboardRankPb extends struct('LeaderboardRankPb', {
  /** Id of a player, guild or team, depending on the leaderboard. */
  id: text('a'),
  rank: number('b'),
  value: number('c'),
}) {}

export class LeaderboardDataRequest extends request('LeaderboardDataRequest', '/api/leaderboard', {
  type: number<LeaderboardType>('a'),
}) {}
/**
 * The record class is passed inside a function, so it's looked up when that function is called.
 */
export class LeaderboardDataResponse extends response('LeaderboardDataResponse', {
  type: number<LeaderboardType>('a'),
  ranks: records('b', () => LeaderboardRankPb),
}) {}
