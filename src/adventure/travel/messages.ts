import { BattlePb } from '@/alias/battle';
import { CmdResultsPb } from '@/alias/cmd-results';
import {
  baseType,
  boolean,
  number,
  struct,
  push,
  record,
  records,
  request,
  response,
  subtype,
  text,
} from '@/net/record';
import { type Quality, TravelEventType, type TravelRollStatus, type WaveStatus } from '@/proto-enums';

export class TravelEventPb extends baseType('TravelEventPb', 'type', {
  type: number<TravelEventType>('a'),
}) {}

export class TravelEventFlavorPb extends subtype(
  TravelEventPb,
  'TravelEventFlavorPb',
  TravelEventType.flavor,
  { flavorIndex: number('b'), revealMs: number('c') },
) {}
export class TravelEventLootPb extends subtype(TravelEventPb, 'TravelEventLootPb', TravelEventType.loot, {
  gearAutoSold: boolean('d'),
}) {}
export class TravelEventBattlePb extends subtype(
  TravelEventPb,
  'TravelEventBattlePb',
  TravelEventType.battle,
  { battle: record('e', () => TravelBattlePreviewPb) },
) {}

export class TravelEventTrapPb extends subtype(TravelEventPb, 'TravelEventTrapPb', TravelEventType.trap, {
  /** The change in health: -0.35 removes 35 % of the maximum. */
  hpDelta: number('b'),
}) {}

export class TravelEventRestPb extends subtype(TravelEventPb, 'TravelEventRestPb', TravelEventType.rest, {
  /** The change in health: 0.2 restores 20 % of the maximum. */
  hpDelta: number('b'),
}) {}

export class TravelEventEncounterPb extends subtype(
  TravelEventPb,
  'TravelEventEncounterPb',
  TravelEventType.encounter,
  { encounter: record('d', () => TravelEncounterPb) },
) {}

export class TravelEncounterPb extends struct('TravelEncounterPb', {
  encounterId: text('a'),
  /** Ids up to 10000 belong to travelers that the server has invented. */
  playerId: text('b'),
  name: text('c'),
  level: number('d'),
  bot: boolean('e'),
  combatPower: number('f'),
  step: number('g'),
}) {}

export class TravelBattlePreviewPb extends struct('TravelBattlePreviewPb', {
  heroId: number('a'),
  level: number('b'),
  star: number('c'),
}) {}

export class TravelPb extends struct('TravelPb', {
  healthRatio: number('a'),
  energyRatio: number('b'),
  step: number('c'),
  restoreCharges: number('e'),
  restoreLastClaimDay: number('f'),
  claimableRestores: number('g'),
  /** Missing if no gear is sold automatically. */
  autoSellQuality: number<Quality>('h'),
}) {}

export class TravelWavePb extends struct('TravelWavePb', {
  id: text('a'),
  playerId: text('b'),
  status: number<WaveStatus>('d'),
  createdAt: number('e'),
  encounterId: text('f'),
}) {}

export class TravelDataRequest extends request('TravelDataRequest', '/api/travel/data', {}) {}
export class TravelDataResponse extends response('TravelDataResponse', {
  travel: record('a', () => TravelPb),
  event: record('b', () => TravelEventPb),
}) {}

export class TravelRollRequest extends request('TravelRollRequest', '/api/travel/roll', {
  skip: boolean('a'),
}) {}
export class TravelRollResponse extends response('TravelRollResponse', {
  status: number<TravelRollStatus>('a'),
  travel: record('b', () => TravelPb),
  event: record('c', () => TravelEventPb),
  results: record('d', () => CmdResultsPb),
  battle: record('e', () => BattlePb),
}) {}

export class TravelBattleRequest extends request('TravelBattleRequest', '/api/travel/battle', {
  skip: boolean('a'),
}) {}
export class TravelBattleResponse extends response('TravelBattleResponse', {
  results: record('a', () => CmdResultsPb),
  battle: record('b', () => BattlePb),
  travel: record('c', () => TravelPb),
  gearAutoSold: boolean('d'),
}) {}

export class TravelRestoreRequest extends request('TravelRestoreRequest', '/api/travel/restore', {}) {}
export class TravelRestoreResponse extends response('TravelRestoreResponse', {
  travel: record('a', () => TravelPb),
  results: record('b', () => CmdResultsPb),
}) {}

export class TravelClaimRestoreRequest extends request(
  'TravelClaimRestoreRequest',
  '/api/travel/claim-restore',
  {},
) {}
export class TravelClaimRestoreResponse extends response('TravelClaimRestoreResponse', {
  travel: record('a', () => TravelPb),
}) {}

export class TravelSetAutoSellRequest extends request(
  'TravelSetAutoSellRequest',
  '/api/travel/set-auto-sell',
  { quality: number<Quality>('a') },
) {}
export class TravelSetAutoSellResponse extends response('TravelSetAutoSellResponse', {
  travel: record('a', () => TravelPb),
}) {}

export class TravelWaveRequest extends request('TravelWaveRequest', '/api/travel/wave', {
  encounterId: text('a'),
}) {}
export class TravelWaveResponse extends response('TravelWaveResponse', {
  wave: record('a', () => TravelWavePb),
}) {}

export class TravelWaveBackRequest extends request('TravelWaveBackRequest', '/api/travel/wave-back', {
  waveId: text('a'),
}) {}
export class TravelWaveBackResponse extends response('TravelWaveBackResponse', {
  wave: record('a', () => TravelWavePb),
}) {}

export class TravelWaveBackMessage extends push('TravelWaveBackMessage', '/api/travel/wave-back/message', {
  wave: record('a', () => TravelWavePb),
}) {}

export class TravelWaveListRequest extends request('TravelWaveListRequest', '/api/travel/wave-list', {
  cursorId: text('a'),
  cursorCreatedAt: number('b'),
}) {}
export class TravelWaveListResponse extends response('TravelWaveListResponse', {
  waves: records('a', () => TravelWavePb),
  more: boolean('b'),
}) {}
