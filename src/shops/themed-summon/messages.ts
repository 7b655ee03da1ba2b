/*
 * Declares the records that the themed summon exchanges with the server: the player's state for a
 * season, and pairs of a request and its response. A request carries its path, and its fields if
 * it has any. The letters start again at 'a' in each record, so one letter can mean different
 * things: `heroId` is 'b' in the state, but 'a' in the vote request.
 */
import { CmdResultsPb } from '@/alias/cmd-results';
import { numberMap, number, numbers, struct, record, request, response, text } from '@/net/record';

export class SummonThemedPb extends struct('SummonThemedPb', {
  seasonId: number('a'),
  heroId: number('b'),
  summonDiamond: number('c'),
  summonPremium: number('d'),
  summonSeer: number('e'),
  freeVote: number('f'),
  costVote: number('g'),
  freeVotedAt: number('h'),
  claimed: numbers('i'),
}) {}

export class SummonThemedDataRequest extends request(
  'SummonThemedDataRequest',
  '/api/summon/themed/data',
  {},
) {}
export class SummonThemedDataResponse extends response('SummonThemedDataResponse', {
  data: record('a', () => SummonThemedPb),
}) {}

export class SummonThemedHeroRequest extends request(
  'SummonThemedHeroRequest',
  '/api/summon/themed-hero',
  {},
) {}
export class SummonThemedHeroResponse extends response('SummonThemedHeroResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

/**
 * `id` is the stage's id, which starts at 1 in each season's rewards. `heroId` is text because it
 * identifies one of the player's own heroes, unlike the numeric ids of configured heroes in the
 * other records.
 */
export class SummonThemedClaimRequest extends request(
  'SummonThemedClaimRequest',
  '/api/summon/themed/claim',
  {
    id: number('a'),
    /** The hero that the player gives away, if the reward costs a hero. */
    heroId: text('b'),
  },
) {}
export class SummonThemedClaimResponse extends response('SummonThemedClaimResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

/**
 * Nothing here tells a free vote from a paid one, so the server decides which it is.
 */
export class SummonThemedVoteRequest extends request('SummonThemedVoteRequest', '/api/summon/themed/vote', {
  heroId: number('a'),
}) {}
export class SummonThemedVoteResponse extends response('SummonThemedVoteResponse', {
  results: record('a', () => CmdResultsPb),
  /** Number of votes by hero id. */
  votes: numberMap('b'),
}) {}

export class SummonThemedVotesRequest extends request(
  'SummonThemedVotesRequest',
  '/api/summon/themed/votes',
  {},
) {}
export class SummonThemedVotesResponse extends response('SummonThemedVotesResponse', {
  /** Number of votes by hero id. */
  votes: numberMap('a'),
}) {}
