/*
 * Defines the messages that load, extend, reorder and shorten the list of saved tiles, and the one
 * that teleports the player. Loading and each change answer with a whole `DawnBoxPb`, so
 * `PinnedTileStore.update` replaces its list and never has to patch single tiles.
 */
import { CmdResultsPb } from '@/alias/cmd-results';
import { number, numbers, struct, record, request, response } from '@/net/record';

export class DawnBoxPb extends struct('DawnBoxPb', {
  /** Ids of the saved map tiles, to which the player can teleport. */
  data: numbers('a'),
}) {}

export class DawnBoxDataRequest extends request('DawnBoxDataRequest', '/api/dawn-box/data', {}) {}
export class DawnBoxDataResponse extends response('DawnBoxDataResponse', {
  dawnBox: record('a', () => DawnBoxPb),
}) {}

/**
 * Has no `tileId`, unlike pin, delete and travel, so a caller can't choose which tile is saved.
 */
export class DawnBoxRecordRequest extends request('DawnBoxRecordRequest', '/api/dawn-box/record', {}) {}
export class DawnBoxRecordResponse extends response('DawnBoxRecordResponse', {
  dawnBox: record('a', () => DawnBoxPb),
}) {}

export class DawnBoxPinRequest extends request('DawnBoxPinRequest', '/api/dawn-box/pin', {
  tileId: number('a'),
}) {}
export class DawnBoxPinResponse extends response('DawnBoxPinResponse', {
  dawnBox: record('a', () => DawnBoxPb),
}) {}

export class DawnBoxDeleteRequest extends request('DawnBoxDeleteRequest', '/api/dawn-box/delete', {
  tileId: number('a'),
}) {}
export class DawnBoxDeleteResponse extends response('DawnBoxDeleteResponse', {
  dawnBox: record('a', () => DawnBoxPb),
}) {}

export class DawnBoxTravelRequest extends request('DawnBoxTravelRequest', '/api/dawn-box/travel', {
  tileId: number('a'),
}) {}
/**
 * Has no `dawnBox`, so travel goes through `perform` and leaves the saved list as it is.
 */
export class DawnBoxTravelResponse extends response('DawnBoxTravelResponse', {
  results: record('a', () => CmdResultsPb),
}) {}
