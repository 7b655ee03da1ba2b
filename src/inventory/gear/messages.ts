import { CmdResultsPb } from '@/alias/cmd-results';
import { number, numbers, struct, record, records, request, response, text } from '@/net/record';
import type { Quality } from '@/proto-enums';

export class GearPb extends struct('GearPb', { id: text('a'), cfgId: number('b'), count: number('c') }) {}

export class GearListRequest extends request('GearListRequest', '/api/gear/list', {}) {}
export class GearListResponse extends response('GearListResponse', { gears: records('a', () => GearPb) }) {}

export class GearSellRequest extends request('GearSellRequest', '/api/gear/sell', {
  cfgId: number('a'),
  count: number('b'),
}) {}
export class GearSellResponse extends response('GearSellResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class GearForgeRequest extends request('GearForgeRequest', '/api/gear/assemble', {
  cfgId: number('a'),
  /** Number of new pieces of gear. Each one uses up three pieces of `cfgId`. */
  count: number('b'),
}) {}
export class GearForgeResponse extends response('GearForgeResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class GearIdentifyRequest extends request('GearIdentifyRequest', '/api/gear/identify', {
  cfgId: number('a'),
  count: number('b'),
  /** Number of sigils used up for each piece of gear. */
  identifySigilCount: number('c'),
  identifySigilMinQuality: number<Quality>('d'),
}) {}
export class GearIdentifyResponse extends response('GearIdentifyResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class GearEquipRequest extends request('GearEquipRequest', '/api/gear/equip', {
  heroId: text('a'),
  /** All gear that the hero wears after the request. */
  cfgIds: numbers('b'),
  /** Null removes the trinket. */
  trinketId: number('c'),
}) {}
export class GearEquipResponse extends response('GearEquipResponse', {
  results: record('a', () => CmdResultsPb),
}) {}
