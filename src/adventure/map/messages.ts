/*
 * Describes the data that the map and its menus exchange with the server. Requests are paired with
 * a response under an `/api/` path, while the push messages have a `/msg/` path and no request.
 * The letter given to each field is its key within that one message, so the same name can have
 * different letters: `npcId` is `a` in `MenuInteractRequest` but `b` in `MenuAttackRequest`. Keep
 * the letters when you rename or reorder fields.
 */
import { BattlePb } from '@/alias/battle';
import { CmdResultsPb } from '@/alias/cmd-results';
import {
  boolean,
  number,
  numbers,
  struct,
  push,
  record,
  records,
  request,
  response,
  text,
  texts,
} from '@/net/record';

export class TileNpcPb extends struct('TileNpcPb', {
  id: number('a'),
  /** 0 or missing if the NPC was never defeated. */
  killedAt: number('b'),
}) {}

/**
 * Player ids are text, while the ids of NPCs and tiles are numbers.
 */
export class TilePlayerPb extends struct('TilePlayerPb', {
  id: text('a'),
  name: text('b'),
  level: number('c'),
}) {}

export class TileDataPb extends struct('TileDataPb', {
  tileId: number('a'),
  npcs: records('b', () => TileNpcPb),
  playerCount: number('c'),
  players: records('d', () => TilePlayerPb),
}) {}

export class MapDataRequest extends request('MapDataRequest', '/api/map/data', {}) {}
export class MapDataResponse extends response('MapDataResponse', { data: record('a', () => TileDataPb) }) {}

export class MapMoveRequest extends request('MapMoveRequest', '/api/map/move', { tileId: number('a') }) {}
export class MapMoveResponse extends response('MapMoveResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class MapPlayersRequest extends request('MapPlayersRequest', '/api/map/players', {}) {}
/**
 * The key here is `c`, although it is the only field.
 */
export class MapPlayersResponse extends response('MapPlayersResponse', { playerIds: texts('c') }) {}

export class MapRegionCodexRequest extends request('MapRegionCodexRequest', '/api/map/region-codex', {}) {}
/**
 * `RegionCodexStore` replaces its whole set with this list, so the list has to be complete.
 */
export class MapRegionCodexResponse extends response('MapRegionCodexResponse', { regionIds: numbers('a') }) {}

export class MapEnterMessage extends push('MapEnterMessage', '/msg/map/enter', {
  tileId: number('a'),
  playerCount: number('b'),
  playerIds: texts('c'),
}) {}

/**
 * Names a single player, whereas `MapEnterMessage` carries a list of ids.
 */
export class MapLeaveMessage extends push('MapLeaveMessage', '/msg/map/leave', {
  tileId: number('a'),
  playerCount: number('b'),
  playerId: text('c'),
}) {}

export class MapNpcUpdateMessage extends push('MapNpcUpdateMessage', '/msg/map/npc/update', {
  npcs: records('a', () => TileNpcPb),
}) {}

export class MenuInteractRequest extends request('MenuInteractRequest', '/api/menu/interact', {
  /** 0 if the menu entry belongs to the map tile instead of an NPC. */
  npcId: number('a'),
  menu: number('b'),
}) {}
export class MenuInteractResponse extends response('MenuInteractResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

/**
 * `MenuService.npcAttack` sends `skip` as false.
 */
export class MenuAttackRequest extends request('MenuAttackRequest', '/api/menu/attack', {
  skip: boolean('a'),
  npcId: number('b'),
  menu: number('c'),
}) {}
/**
 * `MenuService.npcAttack` passes `npcs` to the map store in its `onEnd` callback, and treats a
 * missing list as empty.
 */
export class MenuAttackResponse extends response('MenuAttackResponse', {
  battle: record('a', () => BattlePb),
  results: record('b', () => CmdResultsPb),
  npcs: records('c', () => TileNpcPb),
}) {}

export class MenuBuyRequest extends request('MenuBuyRequest', '/api/menu/buy', {
  npcId: number('a'),
  menu: number('b'),
  index: number('c'),
}) {}
export class MenuBuyResponse extends response('MenuBuyResponse', {
  results: record('a', () => CmdResultsPb),
}) {}
