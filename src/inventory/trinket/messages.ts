/*
 * Declares the messages of the trinket API. Each request class names its path and fields, and the
 * response class beside it describes the answer. The list response carries the stacks themselves,
 * while the responses to all changes carry command results.
 */
import { CmdResultsPb } from '@/alias/cmd-results';
import { boolean, number, struct, record, records, request, response, text } from '@/net/record';

/**
 * The letters are keys within one message and start again at 'a' in each class: 'a' is `id` here
 * but `cfgId` in `TrinketMaterialPb`. Changing a letter changes the format shared with the server.
 */
export class TrinketPb extends struct('TrinketPb', {
  id: text('a'),
  cfgId: number('b'),
  count: number('c'),
}) {}

/**
 * Names pieces by kind and number. It needs no entity id, because trinkets of one `cfgId` are
 * interchangeable.
 */
export class TrinketMaterialPb extends struct('TrinketMaterialPb', {
  cfgId: number('a'),
  count: number('b'),
}) {}

export class TrinketListRequest extends request('TrinketListRequest', '/api/trinket/list', {}) {}
export class TrinketListResponse extends response('TrinketListResponse', {
  trinkets: records('a', () => TrinketPb),
}) {}

export class TrinketSellRequest extends request('TrinketSellRequest', '/api/trinket/sell', {
  cfgId: number('a'),
  count: number('b'),
}) {}
export class TrinketSellResponse extends response('TrinketSellResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class TrinketDisassembleRequest extends request(
  'TrinketDisassembleRequest',
  '/api/trinket/disassemble',
  { cfgId: number('a'), count: number('b') },
) {}
export class TrinketDisassembleResponse extends response('TrinketDisassembleResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class TrinketRevertRequest extends request('TrinketRevertRequest', '/api/trinket/revert', {
  cfgId: number('a'),
  count: number('b'),
}) {}
export class TrinketRevertResponse extends response('TrinketRevertResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

/**
 * The materials are a list, so one request can use up trinkets of several kinds, each with its own
 * count.
 */
export class TrinketStarUpRequest extends request('TrinketStarUpRequest', '/api/trinket/star-up', {
  heroId: text('a'),
  character: boolean('b'),
  materials: records('c', () => TrinketMaterialPb),
}) {}
export class TrinketStarUpResponse extends response('TrinketStarUpResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

/**
 * Has the same fields and keys as the star-up request; the name and the path tell them apart.
 */
export class TrinketTierUpRequest extends request('TrinketTierUpRequest', '/api/trinket/tier-up', {
  heroId: text('a'),
  character: boolean('b'),
  materials: records('c', () => TrinketMaterialPb),
}) {}
export class TrinketTierUpResponse extends response('TrinketTierUpResponse', {
  results: record('a', () => CmdResultsPb),
}) {}
