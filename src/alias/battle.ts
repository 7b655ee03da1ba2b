/** Battle records. The server calculates a whole battle, and the client plays it back. */

import {
  bytes,
  baseType,
  number,
  numbers,
  struct,
  record,
  records,
  request,
  response,
  subtype,
  text,
} from '@/net/record';
import {
  type BattleParty,
  BattleRoleType,
  BattleType,
  type BuffType,
  type ClassType,
  type EffectType,
  type FactionType,
  type LineupPos,
} from '@/proto-enums';
import { EffectResultPb } from './effect-results';

/**
 * The nested types are given as functions because their classes are declared further down or in
 * another module. A direct reference to `BattleMetaPb` here would throw while the module loads.
 */
export class BattlePb extends struct('BattlePb', {
  meta: record('a', () => BattleMetaPb),
  roles: records('b', () => BattleRolePb),
  artifacts: records('c', () => BattleArtifactPb),
  results: records('d', () => EffectResultPb),
  winner: number<BattleParty>('e'),
}) {}

/**
 * The base of all battle kinds. The field `type` tells which subtype a record is, so it must be
 * set when a record is created. The base uses the keys `a` to `f`, and the subtypes go on from
 * `g`.
 */
export class BattleMetaPb extends baseType('BattleMetaPb', 'type', {
  type: number<BattleType>('a'),
  battleId: text('b'),
  initiator: text('c'),
  startAt: number('d'),
  maxRound: number('e'),
  /** 0 or undefined: the battle has no berserk phase. */
  berserkRound: number('f'),
}) {}

/**
 * The same key has a different meaning in each subtype: `g` is a text here but a number in
 * `BattleMetaCampaignPb`. A record can't be read correctly without its type.
 */
export class BattleMetaArenaPb extends subtype(BattleMetaPb, 'BattleMetaArenaPb', BattleType.arena, {
  playerId: text('g'),
  mobId: number('h'),
}) {}
export class BattleMetaCampaignPb extends subtype(BattleMetaPb, 'BattleMetaCampaignPb', BattleType.campaign, {
  campaignId: number('g'),
}) {}
/**
 * Needs both ids: the stage is a number, as in a campaign battle, but the lineup is a text.
 */
export class BattleMetaExpeditionPb extends subtype(
  BattleMetaPb,
  'BattleMetaExpeditionPb',
  BattleType.expedition,
  { campaignId: number('g'), lineupId: text('h') },
) {}
export class BattleMetaFriendBossPb extends subtype(
  BattleMetaPb,
  'BattleMetaFriendBossPb',
  BattleType.friendBoss,
  { bossId: text('g') },
) {}
export class BattleMetaGuildBossPb extends subtype(
  BattleMetaPb,
  'BattleMetaGuildBossPb',
  BattleType.guildBoss,
  { guildId: text('g') },
) {}
export class BattleMetaTowerPb extends subtype(BattleMetaPb, 'BattleMetaTowerPb', BattleType.tower, {
  stage: number('g'),
}) {}
/**
 * A stage alone isn't enough here, unlike in `BattleMetaTowerPb`, where `stage` also has another
 * key.
 */
export class BattleMetaTrialPb extends subtype(BattleMetaPb, 'BattleMetaTrialPb', BattleType.trial, {
  trialType: number('g'),
  stage: number('h'),
}) {}
export class BattleMetaSolitaryPb extends subtype(BattleMetaPb, 'BattleMetaSolitaryPb', BattleType.solitary, {
  heroId: text('g'),
}) {}
export class BattleMetaAdventurePb extends subtype(
  BattleMetaPb,
  'BattleMetaAdventurePb',
  BattleType.adventure,
  { npcId: number('g') },
) {}
/**
 * Has no fields of its own, but still needs a class, which ties `BattleType.drill` to a subtype.
 */
export class BattleMetaDrillPb extends subtype(BattleMetaPb, 'BattleMetaDrillPb', BattleType.drill, {}) {}
export class BattleMetaWorldBossPb extends subtype(
  BattleMetaPb,
  'BattleMetaWorldBossPb',
  BattleType.worldBoss,
  { bossId: number('g') },
) {}
export class BattleMetaTravelPb extends subtype(BattleMetaPb, 'BattleMetaTravelPb', BattleType.travel, {}) {}

/**
 * The base of all fighters, again told apart by `type`. It takes the keys `a` to `r`, so the
 * fields of the subtypes start at `s`, and a new base field must not reuse a key from any subtype.
 * The record holds the state at the start and at the end of the battle side by side: `initHealth`
 * and `initEnergy` against `health` and `energy`. Code that shows the running battle must not take
 * the end values as the current ones.
 */
export class BattleRolePb extends baseType('BattleRolePb', 'type', {
  id: number('a'),
  type: number<BattleRoleType>('b'),
  cfgId: number('c'),
  faction: number<FactionType>('d'),
  classType: number<ClassType>('e'),
  level: number('f'),
  party: number<BattleParty>('g'),
  pos: number<LineupPos>('h'),
  maxHealth: number('i'),
  maxEnergy: number('j'),
  initHealth: number('k'),
  initEnergy: number('l'),
  skillIds: numbers('m'),
  /** The number of turns that the fighter has had. The client updates it during playback. */
  turn: number('n'),
  /** Health at the end of the battle. */
  health: number('o'),
  /** Energy at the end of the battle. */
  energy: number('p'),
  statDmg: number('q'),
  statHeal: number('r'),
}) {}

/**
 * Both ids are texts, while `cfgId` from the base is a number.
 */
export class BattleRoleHeroPb extends subtype(BattleRolePb, 'BattleRoleHeroPb', BattleRoleType.hero, {
  playerId: text('s'),
  heroId: text('t'),
}) {}

/**
 * The key `s` is the number `npcId` here, but the text `playerId` in the two other subtypes.
 */
export class BattleRoleMobPb extends subtype(BattleRolePb, 'BattleRoleMobPb', BattleRoleType.mob, {
  /** Id of the NPC that this mob represents. 0 or less for other mobs. */
  npcId: number('s'),
  /** Size factor of the figure. 0 and undefined mean 1. */
  battleScale: number('t'),
}) {}

/**
 * Has a player but no `heroId`, so code that looks for a player's fighters has to handle this type
 * as well as heroes.
 */
export class BattleRoleCharacterPb extends subtype(
  BattleRolePb,
  'BattleRoleCharacterPb',
  BattleRoleType.character,
  { playerId: text('s') },
) {}

/**
 * Belongs to a whole party, not to one fighter, so it has `party` but no role id. `energy` doesn't
 * keep its start value during playback, so a second playback needs a new copy of the record.
 */
export class BattleArtifactPb extends struct('BattleArtifactPb', {
  party: number<BattleParty>('a'),
  cfgId: number('b'),
  level: number('c'),
  tier: number('d'),
  /** Energy at the start of the battle. The client changes it during playback. */
  energy: number('e'),
  maxEnergy: number('f'),
}) {}

/**
 * `BattlePb` has no field for buffs, so a loaded battle has no ready list of them.
 */
export class BattleBuffPb extends struct('BattleBuffPb', {
  id: number('a'),
  roleId: number('b'),
  type: number<BuffType>('c'),
  endTurn: number('d'),
}) {}

export class EffectPb extends struct('EffectPb', { type: number<EffectType>('a') }) {}

/**
 * `meta` is declared with the base type, so one request serves all kinds of battle. The caller
 * picks the kind by creating the matching subtype.
 */
export class BattleStartRequest extends request('BattleStartRequest', '/api/battle/start', {
  meta: record('a', () => BattleMetaPb),
}) {}
/**
 * Contains the finished battle with its winner, so the outcome is known before playback starts.
 */
export class BattleStartResponse extends response('BattleStartResponse', {
  battle: record('a', () => BattlePb),
}) {}

/**
 * Sends no fields, so the client can't choose which battle it gets back.
 */
export class BattleRetrieveRequest extends request('BattleRetrieveRequest', '/api/battle/retrieve', {}) {}
export class BattleRetrieveResponse extends response('BattleRetrieveResponse', {
  battle: record('a', () => BattlePb),
}) {}

/**
 * Unlike the retrieve request, this one names the battle by its id.
 */
export class BattleReplayRequest extends request('BattleReplayRequest', '/api/battle/replay', {
  id: text('a'),
}) {}
/**
 * The start and retrieve responses contain a ready record. Here the caller must unpack and parse
 * the bytes first.
 */
export class BattleReplayResponse extends response('BattleReplayResponse', {
  /** A `BattlePb` as compressed JSON. */
  data: bytes('a'),
}) {}
