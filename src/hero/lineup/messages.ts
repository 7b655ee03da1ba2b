/*
 * Declares the messages that load and save lineups and start a drill. The slots are separate
 * fields instead of a list, so `Lineup` converts `pos0` to `pos5` from and to its `positions`. The
 * letter keys start again in each message: `pos0` has the key `b` in `LineupPb`, but `a` in
 * `LineupDrillSlotsPb`.
 */
import { AttrDeltaPb } from '@/alias/attributes';
import { BattlePb } from '@/alias/battle';
import { boolean, number, struct, record, records, request, response, text } from '@/net/record';
import type { LineupPos, LineupType } from '@/proto-enums';

export class LineupPb extends struct('LineupPb', {
  type: number<LineupType>('a'),
  /** A hero id, or "0" for the player's character. Missing if the slot is free. */
  pos0: text('b'),
  pos1: text('c'),
  pos2: text('d'),
  pos3: text('e'),
  pos4: text('f'),
  pos5: text('g'),
  artifact: text('h'),
}) {}

/**
 * Describes a fighter by `cfgId`, `tier` and `level` instead of the id of an owned hero.
 */
export class LineupRolePb extends struct('LineupRolePb', {
  cfgId: number('a'),
  tier: number('b'),
  level: number('c'),
  pos: number<LineupPos>('d'),
  attrs: records('e', () => AttrDeltaPb),
}) {}

export class LineupPosPb extends struct('LineupPosPb', { pos: number<LineupPos>('a'), heroId: text('b') }) {}

export class LineupListRequest extends request('LineupListRequest', '/api/lineup/list', {}) {}
export class LineupListResponse extends response('LineupListResponse', {
  lineups: records('a', () => LineupPb),
}) {}

/**
 * Carries the complete lineup, not only the changed slots.
 */
export class LineupUpdateRequest extends request('LineupUpdateRequest', '/api/lineup/update', {
  lineup: record('a', () => LineupPb),
}) {}
/**
 * Returns no lineup, so `LineupService` stores the copy that it sent.
 */
export class LineupUpdateResponse extends response('LineupUpdateResponse', {}) {}

/**
 * Has no artifact, which `LineupDrillRequest` carries in its own field.
 */
export class LineupDrillSlotsPb extends struct('LineupDrillSlotsPb', {
  /** A hero id, "0" for the player's character, or "-" and a `cfgId` for a training dummy, such as "-110005". */
  pos0: text('a'),
  pos1: text('b'),
  pos2: text('c'),
  pos3: text('d'),
  pos4: text('e'),
  pos5: text('f'),
}) {}

export class LineupDrillRequest extends request('LineupDrillRequest', '/api/lineup/drill', {
  skip: boolean('a'),
  lineup: record('b', () => LineupDrillSlotsPb),
  artifact: text('c'),
}) {}
export class LineupDrillResponse extends response('LineupDrillResponse', {
  battle: record('a', () => BattlePb),
}) {}
