/*
 * Declares the messages for identified gear: the record for one piece, and a request and response
 * pair for each action on it (list, equip, sell, expand capacity, lock, unbind). A request ties
 * its fields to a path, and each field has a one-letter key. The list response carries whole gear
 * records. Selling, expanding and unbinding answer with command results, while equipping and
 * locking answer without fields.
 */
import { AttrDeltaPb } from '@/alias/attributes';
import { CmdResultsPb } from '@/alias/cmd-results';
import { boolean, number, struct, record, records, request, response, text, texts } from '@/net/record';

/**
 * The letters are unique within one record and start again at 'a' in the next, so a new field
 * needs a letter that its own record doesn't use yet.
 */
export class GearIdentifiedPb extends struct('GearIdentifiedPb', {
  id: text('a'),
  cfgId: number('b'),
  attrs: records('c', () => AttrDeltaPb),
  level: number('d'),
  locked: boolean('e'),
  /** If missing, the gear is bound. */
  bound: boolean('f'),
}) {}

export class GearIdentifiedListRequest extends request(
  'GearIdentifiedListRequest',
  '/api/gear-identified/list',
  {},
) {}
export class GearIdentifiedListResponse extends response('GearIdentifiedListResponse', {
  gears: records('a', () => GearIdentifiedPb),
}) {}

/**
 * Describes the complete outfit and not a change to it. A caller that swaps one piece must send
 * the other worn ids too, as the gear select dialog does.
 */
export class GearIdentifiedEquipRequest extends request(
  'GearIdentifiedEquipRequest',
  '/api/gear-identified/equip',
  {
    /** All gear that the character wears after the request. */
    ids: texts('a'),
    mountId: text('b'),
    /** Without an id, the character takes off the trinket. */
    trinketId: number('c'),
  },
) {}
export class GearIdentifiedEquipResponse extends response('GearIdentifiedEquipResponse', {}) {}

/**
 * Several pieces go into one request, and one `results` record answers for the whole batch.
 */
export class GearIdentifiedSellRequest extends request(
  'GearIdentifiedSellRequest',
  '/api/gear-identified/sell',
  { ids: texts('a') },
) {}
export class GearIdentifiedSellResponse extends response('GearIdentifiedSellResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class GearIdentifiedExpandCapacityRequest extends request(
  'GearIdentifiedExpandCapacityRequest',
  '/api/gear-identified/capacity',
  {},
) {}
export class GearIdentifiedExpandCapacityResponse extends response('GearIdentifiedExpandCapacityResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

/**
 * Carries the wanted state and not a toggle, so repeating the request asks for the same state
 * again.
 */
export class GearIdentifiedLockRequest extends request(
  'GearIdentifiedLockRequest',
  '/api/gear-identified/lock',
  { id: text('a'), locked: boolean('b') },
) {}
export class GearIdentifiedLockResponse extends response('GearIdentifiedLockResponse', {}) {}

export class GearIdentifiedUnbindRequest extends request(
  'GearIdentifiedUnbindRequest',
  '/api/gear-identified/unbind',
  { id: text('a') },
) {}
export class GearIdentifiedUnbindResponse extends response('GearIdentifiedUnbindResponse', {
  results: record('a', () => CmdResultsPb),
}) {}
