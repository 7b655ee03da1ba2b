/*
 * Defines the records exchanged with the server for world bosses: listing them, loading one,
 * paging through its damage ranking, attacking and claiming. The requests about a single boss
 * carry its `id`. Kill messages are different: they are pushed by the server and answer no
 * request.
 */
import { BattlePb } from '@/alias/battle';
import { CmdResultsPb } from '@/alias/cmd-results';
import { boolean, number, struct, push, record, records, request, response, text } from '@/net/record';

export class WorldBossPb extends struct('WorldBossPb', {
  id: text('a'),
  cfgId: number('b'),
  totalHp: number('c'),
  currentHp: number('d'),
  spawnAt: number('e'),
  killerId: text('f'),
  /** 0 or absent if the boss can still be fought. */
  endedAt: number('g'),
  claimed: boolean('h'),
  myRank: number('i'),
  myDamage: number('j'),
}) {}

/**
 * One row of the ranking. `DamageRanking` uses `playerId` to drop players who appear on two pages,
 * so a player is listed once.
 */
export class WorldBossDamagePb extends struct('WorldBossDamagePb', {
  playerId: text('a'),
  damage: number('b'),
  rank: number('c'),
}) {}

export class WorldBossPlayerPb extends struct('WorldBossPlayerPb', {
  bossId: text('a'),
  challengeTimes: number('b'),
}) {}

export class WorldBossListRequest extends request('WorldBossListRequest', '/api/world-boss/list', {}) {}
export class WorldBossListResponse extends response('WorldBossListResponse', {
  player: record('a', () => WorldBossPlayerPb),
  bosses: records('b', () => WorldBossPb),
}) {}

export class WorldBossDataRequest extends request('WorldBossDataRequest', '/api/world-boss/data', {
  id: text('a'),
}) {}
export class WorldBossDataResponse extends response('WorldBossDataResponse', {
  boss: record('a', () => WorldBossPb),
}) {}

/**
 * Pages are addressed by offset: with 20 rows loaded, `index` is 20. If the ranking shifts between
 * two requests, pages can overlap.
 */
export class WorldBossDamagesRequest extends request('WorldBossDamagesRequest', '/api/world-boss/damages', {
  id: text('a'),
  /** The number of rows that the client already has. */
  index: number('b'),
}) {}
/**
 * Absent `damages` count as an empty page and an absent `more` as false, which ends the paging.
 */
export class WorldBossDamagesResponse extends response('WorldBossDamagesResponse', {
  damages: records('a', () => WorldBossDamagePb),
  more: boolean('b'),
}) {}

export class WorldBossAttackRequest extends request('WorldBossAttackRequest', '/api/world-boss/attack', {
  id: text('a'),
  skip: boolean('b'),
}) {}
/**
 * Returns the boss along with the battle, so its state after the attack needs no further request.
 */
export class WorldBossAttackResponse extends response('WorldBossAttackResponse', {
  results: record('a', () => CmdResultsPb),
  battle: record('b', () => BattlePb),
  boss: record('c', () => WorldBossPb),
}) {}

export class WorldBossClaimRequest extends request('WorldBossClaimRequest', '/api/world-boss/claim', {
  id: text('a'),
}) {}
/**
 * Unlike the attack response, this has no boss record, so the new value of `claimed` isn't part of
 * the reply.
 */
export class WorldBossClaimResponse extends response('WorldBossClaimResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

/**
 * Includes the killer's name, whereas `WorldBossPb` only has the killer's id.
 */
export class WorldBossKillMessage extends push('WorldBossKillMessage', '/msg/world-boss/kill', {
  id: text('a'),
  killerId: text('b'),
  killerName: text('c'),
  cfgId: number('d'),
}) {}
