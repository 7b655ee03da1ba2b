/*
 * Declares the messages for listing, selling and using items, with a letter key for each field and
 * a path for each request. Nested records are given as functions, so a class can be named before
 * it exists: ItemUseResponse refers to UseResultPb, which is declared after it.
 */
import { CmdResultsPb } from '@/alias/cmd-results';
import { baseType, number, struct, record, records, request, response, subtype, text } from '@/net/record';
import { UseResultType } from '@/proto-enums';

export class ItemPb extends struct('ItemPb', { id: text('a'), cfgId: number('b'), count: number('c') }) {}

export class ItemSellPb extends struct('ItemSellPb', { cfgId: number('a'), count: number('b') }) {}

export class ItemListRequest extends request('ItemListRequest', '/api/item/list', {}) {}
export class ItemListResponse extends response('ItemListResponse', { items: records('a', () => ItemPb) }) {}

export class ItemSellRequest extends request('ItemSellRequest', '/api/item/sell', {
  items: records('a', () => ItemSellPb),
}) {}
export class ItemSellResponse extends response('ItemSellResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class ItemUseRequest extends request('ItemUseRequest', '/api/item/use', {
  cfgId: number('a'),
  count: number('b'),
  /** Index of the chosen reward, starting at 0. */
  selected: number('c'),
}) {}
export class ItemUseResponse extends response('ItemUseResponse', {
  result: record('a', () => UseResultPb),
}) {}

/**
 * The type field selects the subtype, which lets ItemService test a result with instanceof.
 */
export class UseResultPb extends baseType('UseResultPb', 'type', { type: number<UseResultType>('a') }) {}

/**
 * One class serves all five types. Its own field starts at key b because the base already uses a.
 */
export class UseCommonPb extends subtype(
  UseResultPb,
  'UseCommonPb',
  [
    UseResultType.gain,
    UseResultType.heroShard,
    UseResultType.factionShard,
    UseResultType.select,
    UseResultType.trinketShard,
  ],
  { results: record('b', () => CmdResultsPb) },
) {}
