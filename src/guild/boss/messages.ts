/*
 * Declares the records and messages that the guild boss code exchanges with the server. Attack and
 * claim send the id of the boss, and their responses bring back command results together with the
 * changed record. The damage request asks for the ranking of one boss and gets a list with one
 * damage record per entry.
 */
import { BattlePb } from '@/alias/battle';
import { CmdResultsPb } from '@/alias/cmd-results';
import { boolean, number, struct, record, records, request, response, text } from '@/net/record';

/**
 * `cfgId`, `totalHealth` and the six health fields carry the same names as in `GuildBoss`, whose
 * `update` assigns a record of this type to the store object. Rename them on both sides together.
 */
export class GuildBossPb extends struct('GuildBossPb', {
  id: text('a'),
  guildId: text('b'),
  cfgId: number('c'),
  totalHealth: number('d'),
  health0: number('e'),
  health1: number('f'),
  health2: number('g'),
  health3: number('h'),
  health4: number('i'),
  health5: number('j'),
}) {}

export class GuildBossDamagePb extends struct('GuildBossDamagePb', {
  cfgId: number('a'),
  playerId: text('b'),
  damage: number('c'),
}) {}

export class GuildBossClaimedPb extends struct('GuildBossClaimedPb', {
  cfgId: number('a'),
  rank: number('b'),
  claimed: boolean('c'),
}) {}

export class GuildBossAttackRequest extends request('GuildBossAttackRequest', '/api/guild/boss/attack', {
  skip: boolean('a'),
  cfgId: number('b'),
}) {}
export class GuildBossAttackResponse extends response('GuildBossAttackResponse', {
  results: record('a', () => CmdResultsPb),
  battle: record('b', () => BattlePb),
  boss: record('c', () => GuildBossPb),
}) {}

export class GuildBossClaimRequest extends request('GuildBossClaimRequest', '/api/guild/boss/claim', {
  cfgId: number('a'),
}) {}
export class GuildBossClaimResponse extends response('GuildBossClaimResponse', {
  results: record('a', () => CmdResultsPb),
  claimed: record('b', () => GuildBossClaimedPb),
}) {}

export class GuildBossDamagesRequest extends request('GuildBossDamagesRequest', '/api/guild/damages', {
  cfgId: number('a'),
}) {}
export class GuildBossDamagesResponse extends response('GuildBossDamagesResponse', {
  bossId: text('a'),
  damages: records('b', () => GuildBossDamagePb),
}) {}
