/*
 * Defines the messages for loading the treasure data, hunting, summoning a boss and attacking one.
 * Each request class holds its API path and has a response class beside it. The responses share
 * the same boss and player records, which `TreasureService` passes on to the store. Fields can be
 * absent, and `toTreasureBoss` fills in defaults when it converts a boss for the screens.
 */
import { BattlePb } from '@/alias/battle';
import { CmdResultsPb } from '@/alias/cmd-results';
import { boolean, number, struct, record, records, request, response, text } from '@/net/record';
import type { LineupPos } from '@/proto-enums';

export class TreasureBossLineupPb extends struct('TreasureBossLineupPb', {
  pos: number<LineupPos>('a'),
  cfgId: number('b'),
  level: number('c'),
}) {}

/**
 * The health fields hold the remaining health by lineup position: a member with `pos` 2 has its
 * health in `health2`, wherever it stands in `lineup`. Their sum is the remaining health of the
 * boss, to be compared with `totalHealth`.
 */
export class TreasureBossPb extends struct('TreasureBossPb', {
  id: text('a'),
  playerId: text('b'),
  cfgId: number('c'),
  totalHealth: number('d'),
  health0: number('e'),
  health1: number('f'),
  health2: number('g'),
  health3: number('h'),
  health4: number('i'),
  health5: number('j'),
  lineup: records('k', () => TreasureBossLineupPb),
}) {}

export class TreasurePb extends struct('TreasurePb', {
  id: text('a'),
  playerId: text('b'),
  /** Remaining attempts. A hunt or a boss fight uses one. */
  times: number('c'),
  /** When the countdown to the next attempt started. Absent if none is running. */
  regenAt: number('d'),
  huntAt: number('e'),
  resetAt: number('f'),
}) {}

export class TreasureDataRequest extends request('TreasureDataRequest', '/api/treasure/data', {}) {}
export class TreasureDataResponse extends response('TreasureDataResponse', {
  treasure: record('a', () => TreasurePb),
  bosses: records('b', () => TreasureBossPb),
}) {}

export class TreasureHuntRequest extends request('TreasureHuntRequest', '/api/treasure/hunt', {}) {}
export class TreasureHuntResponse extends response('TreasureHuntResponse', {
  results: record('a', () => CmdResultsPb),
  boss: record('b', () => TreasureBossPb),
  treasure: record('c', () => TreasurePb),
}) {}

export class TreasureSummonBossRequest extends request(
  'TreasureSummonBossRequest',
  '/api/treasure/summon-boss',
  {},
) {}
/**
 * Unlike the hunt response, this one has no `TreasurePb`, so a summon does not update attempts or
 * times in the store.
 */
export class TreasureSummonBossResponse extends response('TreasureSummonBossResponse', {
  results: record('a', () => CmdResultsPb),
  boss: record('b', () => TreasureBossPb),
}) {}

export class TreasureAttackRequest extends request('TreasureAttackRequest', '/api/treasure/attack', {
  skip: boolean('a'),
  bossId: text('b'),
}) {}
export class TreasureAttackResponse extends response('TreasureAttackResponse', {
  results: record('a', () => CmdResultsPb),
  boss: record('b', () => TreasureBossPb),
  battle: record('c', () => BattlePb),
}) {}
