/*
 * Declares the records and the request and response pairs for the wheels, their quest and the
 * wheel shop. Responses to spins, wheel refreshes and shop actions carry the new state next to the
 * command results, so the client can replace its copy without a second fetch. Buying for a wheel
 * and claiming a quest reward return only results. No request here names an HTTP method, so the
 * default of the request builder applies.
 */
import { CmdResultsPb } from '@/alias/cmd-results';
import { CmdPb } from '@/alias/commands';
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

/**
 * One prize on a wheel. Its id is the key under which WheelPb counts the wins.
 */
export class WheelCmdPb extends struct('WheelCmdPb', {
  id: number('a'),
  cmd: record('b', () => CmdPb),
  /** How often the prize can be won. -1 means no limit. */
  limit: number('c'),
}) {}

/**
 * The state of one wheel. Limits sit in cmds and wins in counts, so both are needed to tell what
 * is left: a limit of 3 with a count of 2 leaves one win.
 */
export class WheelPb extends struct('WheelPb', {
  cfgId: number('a'),
  cmds: records('b', () => WheelCmdPb),
  /** How often each prize has been won, by prize id. */
  counts: numberMap('c'),
  freeAt: number('d'),
}) {}

/**
 * Quest progress is held once for all wheels, which is why it stands beside the wheel list in the
 * data response and not inside a wheel.
 */
export class WheelQuestPb extends struct('WheelQuestPb', {
  claimed: numbers('a'),
  weeklyTimes: number('b'),
  weeklyResetAt: number('c'),
}) {}

export class WheelShopPb extends struct('WheelShopPb', {
  id: text('a'),
  playerId: text('b'),
  /** Number of purchases since the last reset, by goods id. */
  counts: numberMap('c'),
  resetAt: number('d'),
}) {}

export class WheelDataRequest extends request('WheelDataRequest', '/api/wheel/data', {}) {}
export class WheelDataResponse extends response('WheelDataResponse', {
  wheels: records('a', () => WheelPb),
  quest: record('b', () => WheelQuestPb),
}) {}

export class WheelSpinRequest extends request('WheelSpinRequest', '/api/wheel/spin', {
  type: number('a'),
  multi: boolean('b'),
}) {}
/**
 * Has a single index even when the request asked for a multiple spin, so the full winnings have to
 * be read from results.
 */
export class WheelSpinResponse extends response('WheelSpinResponse', {
  wheel: record('a', () => WheelPb),
  results: record('b', () => CmdResultsPb),
  /** Index of the prize at which the wheel stops. */
  index: number('c'),
  quest: record('d', () => WheelQuestPb),
}) {}

export class WheelRefreshRequest extends request('WheelRefreshRequest', '/api/wheel/refresh', {
  type: number('a'),
}) {}
export class WheelRefreshResponse extends response('WheelRefreshResponse', {
  wheel: record('a', () => WheelPb),
  results: record('b', () => CmdResultsPb),
}) {}

/**
 * Buys by wheel type and has no goods id, in contrast to WheelShopBuyRequest, which names an item
 * of the shop.
 */
export class WheelBuyRequest extends request('WheelBuyRequest', '/api/wheel/buy', {
  type: number('a'),
  count: number('b'),
}) {}
export class WheelBuyResponse extends response('WheelBuyResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class WheelQuestClaimRequest extends request('WheelQuestClaimRequest', '/api/wheel/quest/claim', {
  id: number('a'),
}) {}
export class WheelQuestClaimResponse extends response('WheelQuestClaimResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class WheelShopDataRequest extends request('WheelShopDataRequest', '/api/wheel/store', {}) {}
export class WheelShopDataResponse extends response('WheelShopDataResponse', {
  shop: record('a', () => WheelShopPb),
}) {}

export class WheelShopBuyRequest extends request('WheelShopBuyRequest', '/api/wheel/shop/buy', {
  cfgId: number('a'),
  count: number('b'),
}) {}
export class WheelShopBuyResponse extends response('WheelShopBuyResponse', {
  shop: record('a', () => WheelShopPb),
  results: record('b', () => CmdResultsPb),
}) {}

/**
 * Has no fields, since there is one shop and nothing to choose.
 */
export class WheelShopRefreshRequest extends request(
  'WheelShopRefreshRequest',
  '/api/wheel/shop/refresh',
  {},
) {}
export class WheelShopRefreshResponse extends response('WheelShopRefreshResponse', {
  shop: record('a', () => WheelShopPb),
  results: record('b', () => CmdResultsPb),
}) {}
