/*
 * Defines the messages for loading the summon data, summoning heroes and buying from the summon
 * shop. Each field has a letter that is unique within its message, so a new field needs an unused
 * one. A summon returns the updated `SummonPb` along with its results, while a purchase returns
 * results alone.
 */
import { CmdResultsPb } from '@/alias/cmd-results';
import { boolean, number, struct, record, request, response, text } from '@/net/record';
import type { SummonType } from '@/proto-enums';

export class SummonPb extends struct('SummonPb', {
  id: text('a'),
  /** When the last free summon of each type was made, in epoch ms. */
  freeBasicAt: number('b'),
  freePremiumAt: number('c'),
}) {}

export class SummonDataRequest extends request('SummonDataRequest', '/api/summon/data', {}) {}
export class SummonDataResponse extends response('SummonDataResponse', {
  summon: record('a', () => SummonPb),
}) {}

/**
 * With 3 tokens for ten summons, `count1` is 3 and the other seven cost diamonds.
 */
export class SummonHeroRequest extends request('SummonHeroRequest', '/api/summon/hero', {
  type: number<SummonType>('a'),
  free: boolean('b'),
  /** Number of summons that cost tokens. The others cost diamonds. */
  count1: number('c'),
}) {}
export class SummonHeroResponse extends response('SummonHeroResponse', {
  results: record('a', () => CmdResultsPb),
  summon: record('b', () => SummonPb),
}) {}

export class SummonShopBuyRequest extends request('SummonShopBuyRequest', '/api/summon/shop/buy', {
  cfgId: number('a'),
  count: number('b'),
}) {}
export class SummonShopBuyResponse extends response('SummonShopBuyResponse', {
  results: record('a', () => CmdResultsPb),
}) {}
