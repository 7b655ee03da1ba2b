/*
 * Defines the records that the tower exchanges with the server. Requests name their path, and
 * `TowerService` pairs them with the response of the same name. Each field has a letter key that
 * is unique within its message. Values can be absent, so readers such as `setReplays` supply
 * defaults.
 */
import { BattlePb } from '@/alias/battle';
import { CmdResultsPb } from '@/alias/cmd-results';
import { bytes, boolean, number, struct, record, records, request, response, text } from '@/net/record';

export class TowerPb extends struct('TowerPb', {
  stage: number('a'),
  /** Remaining attempts. */
  times: number('b'),
  /** The floor of the last claimed treasure. */
  claimed: number('c'),
  /** When the countdown to the next attempt started. Absent if none is running. */
  regenAt: number('d'),
}) {}

export class TowerReplayPb extends struct('TowerReplayPb', {
  id: text('a'),
  playerId: text('b'),
  level: number('c'),
  combatPower: number('d'),
}) {}

export class TowerBuyTimesRequest extends request('TowerBuyTimesRequest', '/api/tower/buy', {
  count: number('a'),
}) {}
/**
 * Carries no `TowerPb`, unlike the challenge response, so a purchase gives `TowerService` no tower
 * record to store.
 */
export class TowerBuyTimesResponse extends response('TowerBuyTimesResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class TowerChallengeRequest extends request('TowerChallengeRequest', '/api/tower/challenge', {
  skip: boolean('a'),
}) {}
export class TowerChallengeResponse extends response('TowerChallengeResponse', {
  results: record('a', () => CmdResultsPb),
  battle: record('b', () => BattlePb),
  tower: record('c', () => TowerPb),
}) {}

export class TowerClaimRequest extends request('TowerClaimRequest', '/api/tower/claim', {}) {}
/**
 * `claimed` is a floor number, which the service copies to the store.
 */
export class TowerClaimResponse extends response('TowerClaimResponse', {
  claimed: number('a'),
  results: record('b', () => CmdResultsPb),
}) {}

export class TowerDataRequest extends request('TowerDataRequest', '/api/tower/data', {}) {}
export class TowerDataResponse extends response('TowerDataResponse', { tower: record('a', () => TowerPb) }) {}

/**
 * Names no floor. The floor passed to `TowerReplayList.load` is just its cache key and is not
 * sent.
 */
export class TowerReplayListRequest extends request('TowerReplayListRequest', '/api/tower/replay/list', {}) {}
export class TowerReplayListResponse extends response('TowerReplayListResponse', {
  replays: records('a', () => TowerReplayPb),
}) {}

/**
 * `id` is that of a `TowerReplayPb` from the list, which itself has no battle data.
 */
export class TowerReplayRequest extends request('TowerReplayRequest', '/api/tower/replay', {
  id: text('a'),
}) {}
export class TowerReplayResponse extends response('TowerReplayResponse', {
  /** A compressed battle record. */
  data: bytes('a'),
}) {}
