import { CmdResultsPb } from '@/alias/cmd-results';
import { boolean, numberMap, number, numbers, struct, record, request, response, text } from '@/net/record';

export class GoldShopPb extends struct('GoldShopPb', {
  id: text('a'),
  playerId: text('b'),
  /** Purchases since the last reset, by goods id. */
  counts: numberMap('c'),
  resetAt: number('d'),
}) {}

export class DailyShopPb extends struct('DailyShopPb', {
  id: text('a'),
  playerId: text('b'),
  /** Purchases since the last reset, by goods id. */
  counts: numberMap('c'),
  resetAt: number('d'),
}) {}

export class GeneralShopPb extends struct('GeneralShopPb', {
  id: text('a'),
  playerId: text('b'),
  times: number('c'),
  regenAt: number('d'),
  resetAt: number('e'),
  cfgIds: numbers('f'),
  /** Purchases since the last reset, by goods id. */
  counts: numberMap('g'),
}) {}

export class GoldShopDataRequest extends request('GoldShopDataRequest', '/api/store/gold', {}) {}
export class GoldShopDataResponse extends response('GoldShopDataResponse', {
  shop: record('a', () => GoldShopPb),
}) {}

export class GoldShopBuyRequest extends request('GoldShopBuyRequest', '/api/store/gold/buy', {
  cfgId: number('a'),
  count: number('b'),
}) {}
export class GoldShopBuyResponse extends response('GoldShopBuyResponse', {
  shop: record('a', () => GoldShopPb),
  results: record('b', () => CmdResultsPb),
}) {}

export class DailyShopDataRequest extends request('DailyShopDataRequest', '/api/store/daily', {}) {}
export class DailyShopDataResponse extends response('DailyShopDataResponse', {
  shop: record('a', () => DailyShopPb),
}) {}

export class DailyShopBuyRequest extends request('DailyShopBuyRequest', '/api/store/daily/buy', {
  cfgId: number('a'),
  count: number('b'),
}) {}
export class DailyShopBuyResponse extends response('DailyShopBuyResponse', {
  shop: record('a', () => DailyShopPb),
  results: record('b', () => CmdResultsPb),
}) {}

export class GeneralShopDataRequest extends request('GeneralShopDataRequest', '/api/store/general', {}) {}
export class GeneralShopDataResponse extends response('GeneralShopDataResponse', {
  shop: record('a', () => GeneralShopPb),
}) {}

export class GeneralShopBuyRequest extends request('GeneralShopBuyRequest', '/api/store/general/buy', {
  cfgId: number('a'),
  count: number('b'),
}) {}
export class GeneralShopBuyResponse extends response('GeneralShopBuyResponse', {
  shop: record('a', () => GeneralShopPb),
  results: record('b', () => CmdResultsPb),
}) {}

export class GeneralShopRefreshRequest extends request(
  'GeneralShopRefreshRequest',
  '/api/store/general/refresh',
  { diamond: boolean('a') },
) {}
export class GeneralShopRefreshResponse extends response('GeneralShopRefreshResponse', {
  shop: record('a', () => GeneralShopPb),
  results: record('b', () => CmdResultsPb),
}) {}
