/*
 * Defines the messages of the solitary mode: the state of a run, and pairs of requests and
 * responses for starting, fighting, claiming, supplying, shopping and reading the state. Requests
 * are declared with their API path. Most responses combine command results with the part of the
 * state that the action concerns, often the full `SolitaryPb`.
 */
import { BattlePb } from '@/alias/battle';
import { CmdResultsPb } from '@/alias/cmd-results';
import {
  boolean,
  number,
  numbers,
  struct,
  record,
  records,
  request,
  response,
  text,
  texts,
} from '@/net/record';
import type { AssetType } from '@/proto-enums';

/**
 * The letter is the key a field is declared under, separate from the property name. Letters repeat
 * between classes but must be unique within one.
 */
export class SolitaryHeroPb extends struct('SolitaryHeroPb', {
  /** "0" is the player's character. */
  heroId: text('a'),
  healthRatio: number('b'),
  energyRatio: number('c'),
}) {}

export class SolitaryShopItemPb extends struct('SolitaryShopItemPb', {
  id: number('a'),
  limit: number('b'),
  count: number('c'),
}) {}

/**
 * Holds the health and energy of the enemy as well as those of the heroes, so the page can show a
 * weakened enemy before the next fight.
 */
export class SolitaryPb extends struct('SolitaryPb', {
  /** The next fight is on floor `stage + 1`. */
  stage: number('a'),
  dailyStage: number('b'),
  maxStage: number('c'),
  solitaryCoin: number('d'),
  energy: number('e'),
  heal: number('f'),
  poison: number('g'),
  claimed: numbers('h'),
  heroes: records('i', () => SolitaryHeroPb),
  mobHealthRatio: number('j'),
  mobEnergyRatio: number('k'),
  items: records('l', () => SolitaryShopItemPb),
}) {}

export class SolitaryStartRequest extends request('SolitaryStartRequest', '/api/solitary/start', {
  heroIds: texts('a'),
}) {}
export class SolitaryStartResponse extends response('SolitaryStartResponse', {
  results: record('a', () => CmdResultsPb),
  solitary: record('b', () => SolitaryPb),
}) {}

/**
 * Names a single hero, unlike the start request, which takes a list.
 */
export class SolitaryChallengeRequest extends request('SolitaryChallengeRequest', '/api/solitary/challenge', {
  heroId: text('a'),
  skip: boolean('b'),
}) {}
/**
 * Carries the battle and the state of the run together, so a fight needs no separate data request.
 */
export class SolitaryChallengeResponse extends response('SolitaryChallengeResponse', {
  results: record('a', () => CmdResultsPb),
  battle: record('b', () => BattlePb),
  solitary: record('c', () => SolitaryPb),
}) {}

export class SolitaryClaimRequest extends request('SolitaryClaimRequest', '/api/solitary/claim', {
  id: number('a'),
}) {}
/**
 * Contains no `SolitaryPb`, so it doesn't bring an updated `claimed` list.
 */
export class SolitaryClaimResponse extends response('SolitaryClaimResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class SolitaryDataRequest extends request('SolitaryDataRequest', '/api/solitary/data', {}) {}
/**
 * The one response without command results, as it only delivers the state.
 */
export class SolitaryDataResponse extends response('SolitaryDataResponse', {
  solitary: record('a', () => SolitaryPb),
}) {}

/**
 * `number<AssetType>` narrows the type for the compiler; the field is still declared as a number.
 */
export class SolitarySupplyRequest extends request('SolitarySupplyRequest', '/api/solitary/supply', {
  heroId: text('a'),
  type: number<AssetType>('b'),
}) {}
export class SolitarySupplyResponse extends response('SolitarySupplyResponse', {
  results: record('a', () => CmdResultsPb),
  solitary: record('b', () => SolitaryPb),
}) {}

export class SolitaryShopBuyRequest extends request('SolitaryShopBuyRequest', '/api/solitary/shop/buy', {
  cfgId: number('a'),
  count: number('b'),
}) {}
/**
 * Returns one shop item instead of the whole state. Its `id` tells which entry of `items` it
 * belongs to.
 */
export class SolitaryShopBuyResponse extends response('SolitaryShopBuyResponse', {
  results: record('a', () => CmdResultsPb),
  item: record('b', () => SolitaryShopItemPb),
}) {}
