/*
 * Declares the records, requests and responses that the expedition exchanges with the server.
 * Three records describe the state: the run, the player's heroes and the enemies. The responses
 * for loading, starting and fighting carry all three under the same property names, so the store
 * can take any of them in one method. The other responses return just the results of an action or
 * a single hero.
 */
import { AttrDeltaPb } from '@/alias/attributes';
import { BattlePb } from '@/alias/battle';
import { CmdResultsPb } from '@/alias/cmd-results';
import {
  boolean,
  numberMap,
  number,
  numbers,
  struct,
  record,
  records,
  request,
  response,
  text,
} from '@/net/record';
import type { AssetType, Difficulty, LineupPos } from '@/proto-enums';

/**
 * Describes the complete state, not a change: the store reads missing supplies as 0 and missing
 * claims as none, apart from the claims it keeps during the same run.
 */
export class ExpeditionPb extends struct('ExpeditionPb', {
  /** Absent if no run has started. */
  difficulty: number<Difficulty>('a'),
  /** The last stage that was cleared in the current run. */
  stage: number('b'),
  claimed: numbers('c'),
  heal: number('d'),
  energy: number('e'),
  revive: number('f'),
  /** The highest cleared stage, by difficulty. */
  maxStages: numberMap('g'),
}) {}

/**
 * The ratios go from 0 to 1, and a health ratio of 0 means defeated. A hero without a record
 * counts as having full health and half energy.
 */
export class ExpeditionHeroPb extends struct('ExpeditionHeroPb', {
  /** "0" is the player's character. */
  heroId: text('a'),
  healthRatio: number('b'),
  energyRatio: number('c'),
}) {}

/**
 * Unlike the records of the player's heroes, this one has separate fields for energy and its
 * maximum. `stage` tells which fight an enemy belongs to, since one list covers all stages.
 */
export class ExpeditionTargetPb extends struct('ExpeditionTargetPb', {
  /** The id of the player whose team this enemy belongs to. An id up to 10000 means that it isn't a player's team. */
  targetId: text('a'),
  heroId: text('b'),
  pos: number<LineupPos>('c'),
  stage: number('d'),
  cfgId: number('e'),
  tier: number('f'),
  level: number('g'),
  health: number('h'),
  energy: number('i'),
  maxEnergy: number('j'),
  attrs: records('k', () => AttrDeltaPb),
}) {}

export class ExpeditionStartRequest extends request('ExpeditionStartRequest', '/api/expedition/start', {
  difficulty: number<Difficulty>('a'),
}) {}
/**
 * `results` must be annotated before the other records reach the store, as the deltas depend on
 * the old supplies.
 */
export class ExpeditionStartResponse extends response('ExpeditionStartResponse', {
  expedition: record('a', () => ExpeditionPb),
  heroes: records('b', () => ExpeditionHeroPb),
  mobs: records('c', () => ExpeditionTargetPb),
  results: record('d', () => CmdResultsPb),
}) {}

export class ExpeditionChallengeRequest extends request(
  'ExpeditionChallengeRequest',
  '/api/expedition/challenge',
  { skip: boolean('a') },
) {}
/**
 * The state records have other keys here than in the start and data responses, because results and
 * battle come first. The store isn't affected, as it reads them by property name.
 */
export class ExpeditionChallengeResponse extends response('ExpeditionChallengeResponse', {
  results: record('a', () => CmdResultsPb),
  battle: record('b', () => BattlePb),
  expedition: record('c', () => ExpeditionPb),
  heroes: records('d', () => ExpeditionHeroPb),
  mobs: records('e', () => ExpeditionTargetPb),
}) {}

/**
 * `stage` is the full id, such as 1003, and not the number within the difficulty.
 */
export class ExpeditionClaimRequest extends request('ExpeditionClaimRequest', '/api/expedition/claim', {
  stage: number('a'),
}) {}
export class ExpeditionClaimResponse extends response('ExpeditionClaimResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class ExpeditionDataRequest extends request('ExpeditionDataRequest', '/api/expedition/data', {}) {}
/**
 * The claims in here can be older than the last claim in the store, which therefore merges both
 * lists while the run is the same.
 */
export class ExpeditionDataResponse extends response('ExpeditionDataResponse', {
  expedition: record('a', () => ExpeditionPb),
  heroes: records('b', () => ExpeditionHeroPb),
  mobs: records('c', () => ExpeditionTargetPb),
}) {}

export class ExpeditionSupplyRequest extends request('ExpeditionSupplyRequest', '/api/expedition/supply', {
  heroId: text('a'),
  type: number<AssetType>('b'),
}) {}
/**
 * Without a hero, the store leaves its list unchanged.
 */
export class ExpeditionSupplyResponse extends response('ExpeditionSupplyResponse', {
  results: record('a', () => CmdResultsPb),
  hero: record('b', () => ExpeditionHeroPb),
}) {}

export class ExpeditionShopBuyRequest extends request(
  'ExpeditionShopBuyRequest',
  '/api/expedition/shop/buy',
  { cfgId: number('a'), count: number('b') },
) {}
export class ExpeditionShopBuyResponse extends response('ExpeditionShopBuyResponse', {
  results: record('a', () => CmdResultsPb),
}) {}
