/** Commands change a player's data. Configuration tables contain them, and the server runs them. */

import {
  baseType,
  boolean,
  number,
  numbers,
  struct,
  record,
  records,
  subtype,
  text,
  texts,
} from '@/net/record';
import {
  type BattleParty,
  type ClaimStatus,
  type CmdSource,
  CmdType,
  type CondType,
  type LineupPos,
  type LineupType,
  type NoticeChannel,
  type PaymentStatus,
  type Quality,
} from '@/proto-enums';
import { CondPb } from './conditions';

/**
 * Base type of the commands. The key `a` is reserved for the type, so subtypes start at `b`.
 * Letters are assigned per subtype: `c` is a count in `CmdAddItemPb` but gold in
 * `CmdChangePlayerPb`. A letter therefore has a meaning only together with the type. Changing one
 * breaks configuration tables and messages that use the short keys.
 */
export class CmdPb extends baseType('CmdPb', 'type', { type: number<CmdType>('a') }) {}

/**
 * Has no `initiator`, unlike the commands that add or block a contact.
 */
export class CmdAcceptContactPb extends subtype(CmdPb, 'CmdAcceptContactPb', CmdType.acceptContact, {
  playerId: text('b'),
}) {}
export class CmdAddArtifactPb extends subtype(CmdPb, 'CmdAddArtifactPb', CmdType.addArtifact, {
  cfgId: number('b'),
}) {}
export class CmdAddChatPb extends subtype(CmdPb, 'CmdAddChatPb', CmdType.addChat, { chatId: text('b') }) {}
/**
 * Names two players: `playerId` and the `initiator`. Both are text ids, so the compiler doesn't
 * notice when they are swapped.
 */
export class CmdAddContactPb extends subtype(CmdPb, 'CmdAddContactPb', CmdType.addContact, {
  playerId: text('b'),
  initiator: text('c'),
}) {}

/**
 * `skipCond` keeps counters honest. Without it, taking the same piece off and putting it on again
 * would count as new gear each time.
 */
export class CmdAddGearPb extends subtype(CmdPb, 'CmdAddGearPb', CmdType.addGear, {
  cfgId: number('b'),
  count: number('c'),
  /** True if the gear isn't new, for example when a hero takes it off. Conditions that count new gear ignore it. */
  skipCond: boolean('d'),
}) {}

export class CmdAddHeroPb extends subtype(CmdPb, 'CmdAddHeroPb', CmdType.addHero, {
  cfgId: number('b'),
  count: number('c'),
}) {}
/**
 * Names a kind of item and an amount, while the result has the new total. With 40 items in the
 * bag, `count: 10` leads to a total of 50.
 */
export class CmdAddItemPb extends subtype(CmdPb, 'CmdAddItemPb', CmdType.addItem, {
  cfgId: number('b'),
  count: number('c'),
}) {}
export class CmdAddTrinketPb extends subtype(CmdPb, 'CmdAddTrinketPb', CmdType.addTrinket, {
  cfgId: number('b'),
  count: number('c'),
}) {}
export class CmdArenaScorePb extends subtype(CmdPb, 'CmdArenaScorePb', CmdType.arenaScore, {
  seasonId: number('b'),
  score: number('c'),
}) {}
/**
 * Identifies the battle, the player and a slot. The result keeps only the player.
 */
export class CmdBattleActionPb extends subtype(CmdPb, 'CmdBattleActionPb', CmdType.battleAction, {
  battleId: text('b'),
  playerId: text('c'),
  slot: number('d'),
}) {}
/**
 * `winner` is a side of the battle, not a player id, so it has to be matched with the `party` of
 * `CmdBattleStartPb`.
 */
export class CmdBattleEndPb extends subtype(CmdPb, 'CmdBattleEndPb', CmdType.battleEnd, {
  battleId: text('b'),
  winner: number<BattleParty>('c'),
}) {}
/**
 * `battleId` is the id by which the later `CmdBattleActionPb` and `CmdBattleEndPb` refer to a
 * battle. `lineupType` selects a lineup by its kind, so the command doesn't list fighters itself.
 * The result returns them as `roles`.
 */
export class CmdBattleStartPb extends subtype(CmdPb, 'CmdBattleStartPb', CmdType.battleStart, {
  initiator: text('b'),
  battleId: text('c'),
  lineupType: number<LineupType>('d'),
  party: number<BattleParty>('e'),
}) {}
export class CmdBlockContactPb extends subtype(CmdPb, 'CmdBlockContactPb', CmdType.blockContact, {
  playerId: text('b'),
  initiator: text('c'),
}) {}
export class CmdChangeExpeditionPb extends subtype(CmdPb, 'CmdChangeExpeditionPb', CmdType.changeExpedition, {
  energy: number('b'),
  heal: number('c'),
  revive: number('d'),
}) {}
/**
 * `level` is sent here too, but the client ignores the level of the result and works it out from
 * `exp`.
 */
export class CmdChangeGuildPb extends subtype(CmdPb, 'CmdChangeGuildPb', CmdType.changeGuild, {
  guildId: text('b'),
  check: boolean('c'),
  exp: number('d'),
  level: number('e'),
}) {}
/**
 * Sets a status on a payment that is found by `id`. The result returns the payment record, not
 * only the status.
 */
export class CmdChangePaymentPb extends subtype(CmdPb, 'CmdChangePaymentPb', CmdType.changePayment, {
  id: text('b'),
  status: number<PaymentStatus>('c'),
}) {}

/** Costs are negative. For example, `gold: -100` takes 100 gold from the player. */
export class CmdChangePlayerPb extends subtype(CmdPb, 'CmdChangePlayerPb', CmdType.changePlayer, {
  bountyPoint: number('b'),
  gold: number('c'),
  diamond: number('d'),
  crystal: number('e'),
  exp: number('f'),
  level: number('g'),
  heroExp: number('h'),
  summonShard: number('i'),
  vipExp: number('j'),
  vipLevel: number('k'),
  muteUntil: number('l'),
  banUntil: number('m'),
  bagExpandTimes: number('n'),
  gearBagExpandTimes: number('o'),
}) {}

/**
 * Addresses the quest by `cfgId`, and the status uses the same `ClaimStatus` values that
 * `CondQuestPb` checks.
 */
export class CmdChangeQuestPb extends subtype(CmdPb, 'CmdChangeQuestPb', CmdType.changeQuest, {
  cfgId: number('b'),
  claimStatus: number<ClaimStatus>('c'),
}) {}

/** Runs the inner commands if the condition is met. */
export class CmdCondPb extends subtype(CmdPb, 'CmdCondPb', CmdType.cond, {
  cond: record('b', () => CondPb),
  cmds: records('c', () => CmdPb),
}) {}

/**
 * `condType` and `valueId` select the counter, and they have to match the `type` and `valueId` of
 * the conditions that should read it. With the counter at 7 and `value: 3`, `overwrite: true`
 * leads to 3 and `overwrite: false` to 10.
 */
export class CmdCondValuePb extends subtype(CmdPb, 'CmdCondValuePb', CmdType.condValue, {
  condType: number<CondType>('b'),
  valueId: text('c'),
  value: number('d'),
  /** True sets the counter to `value`, false adds `value` to it. */
  overwrite: boolean('e'),
}) {}

export class CmdDelContactPb extends subtype(CmdPb, 'CmdDelContactPb', CmdType.delContact, {
  playerId: text('b'),
}) {}
/**
 * Amounts are positive here, since the command type already says that something is removed. The
 * sign convention of `CmdChangePlayerPb` doesn't apply.
 */
export class CmdDelGearPb extends subtype(CmdPb, 'CmdDelGearPb', CmdType.delGear, {
  cfgId: number('b'),
  count: number('c'),
}) {}

/**
 * Describes heroes by kind and number, so it doesn't say which ones are lost if the player has
 * more than `count`. Use `CmdDelHeroByIdsPb` when particular heroes must go.
 */
export class CmdDelHeroPb extends subtype(CmdPb, 'CmdDelHeroPb', CmdType.delHero, {
  cfgId: number('b'),
  count: number('c'),
}) {}

/**
 * Takes the ids of single heroes. Its result has the same form as that of `CmdDelHeroPb`, so a
 * client can remove heroes in the same way after both.
 */
export class CmdDelHeroByIdsPb extends subtype(CmdPb, 'CmdDelHeroByIdsPb', CmdType.delHeroByIds, {
  ids: texts('b'),
}) {}
export class CmdDelItemPb extends subtype(CmdPb, 'CmdDelItemPb', CmdType.delItem, {
  cfgId: number('b'),
  count: number('c'),
}) {}
export class CmdDelTrinketPb extends subtype(CmdPb, 'CmdDelTrinketPb', CmdType.delTrinket, {
  cfgId: number('b'),
  count: number('c'),
}) {}
/**
 * Contains commands of any type, including further delays. The reference to `CmdPb` is a function,
 * as in the other commands with inner commands, so it is resolved only when needed.
 */
export class CmdDelayPb extends subtype(CmdPb, 'CmdDelayPb', CmdType.delay, {
  delay: number('b'),
  cmds: records('c', () => CmdPb),
}) {}
/**
 * `evictType` takes its values from `NoticeChannel`, so it needs no enum of its own.
 */
export class CmdEvictPb extends subtype(CmdPb, 'CmdEvictPb', CmdType.evict, {
  playerId: text('b'),
  evictType: number<NoticeChannel>('c'),
}) {}
export class CmdGetLineupPb extends subtype(CmdPb, 'CmdGetLineupPb', CmdType.getLineup, {
  lineupType: number<LineupType>('b'),
}) {}
/**
 * Carries no player id. The player has to come from the context in which the command runs.
 */
export class CmdGetPlayerPb extends subtype(CmdPb, 'CmdGetPlayerPb', CmdType.getPlayer, {}) {}

/** Runs the inner commands with a probability of `prob`, from 0 to 1. */
export class CmdProbPb extends subtype(CmdPb, 'CmdProbPb', CmdType.prob, {
  prob: number('b'),
  cmds: records('c', () => CmdPb),
}) {}

/** Runs `count` of the inner commands. All have the same probability. */
export class CmdRandomPb extends subtype(CmdPb, 'CmdRandomPb', CmdType.random, {
  count: number('b'),
  cmds: records('c', () => CmdPb),
}) {}

/**
 * Compare `CmdTrialTimesPb`, which needs a `trialType` because there is more than one counter.
 * Here the command type alone identifies it.
 */
export class CmdTowerTimesPb extends subtype(CmdPb, 'CmdTowerTimesPb', CmdType.towerTimes, {
  value: number('b'),
}) {}

export class CmdTreasureTimesPb extends subtype(CmdPb, 'CmdTreasureTimesPb', CmdType.treasureTimes, {
  value: number('b'),
}) {}
export class CmdTrialTimesPb extends subtype(CmdPb, 'CmdTrialTimesPb', CmdType.trialTimes, {
  trialType: number('b'),
  value: number('c'),
}) {}

/** One possible result of a random selection by weight. Without inner commands, the player gets nothing. */
export class CmdWeightPb extends subtype(CmdPb, 'CmdWeightPb', CmdType.weight, {
  weight: number('b'),
  cmds: records('c', () => CmdPb),
}) {}

/** Selects `count` entries at random, by weight. */
export class CmdWeightGroupPb extends subtype(CmdPb, 'CmdWeightGroupPb', CmdType.weightGroup, {
  count: number('b'),
  /** The entries are decoded as `CmdWeightPb` even if they have another `type`. */
  cmds: records('c', () => CmdWeightPb),
}) {}

/**
 * The coins and the three supplies are independent fields, so a command can set just those that it
 * concerns. The keys are the same as in `CmdChangeSolitaryResultPb`.
 */
export class CmdChangeSolitaryPb extends subtype(CmdPb, 'CmdChangeSolitaryPb', CmdType.changeSolitary, {
  solitaryCoin: number('b'),
  energy: number('c'),
  heal: number('d'),
  poison: number('e'),
}) {}
export class CmdMoveToPb extends subtype(CmdPb, 'CmdMoveToPb', CmdType.moveTo, { cfgId: number('b') }) {}
export class CmdAddMountPb extends subtype(CmdPb, 'CmdAddMountPb', CmdType.addMount, {
  cfgId: number('b'),
}) {}
/**
 * Mounts are added by `cfgId` but removed by the id of one mount, which the client learns from the
 * result of `CmdAddMountPb`.
 */
export class CmdDelMountByIdPb extends subtype(CmdPb, 'CmdDelMountByIdPb', CmdType.delMountById, {
  id: text('b'),
}) {}
export class CmdInteractPb extends subtype(CmdPb, 'CmdInteractPb', CmdType.interact, {
  cfgId: number('b'),
}) {}

/**
 * Has no `count`: one command makes one piece, and two equal pieces need two commands. This moves
 * `skipCond` to `c`, while it is `d` in `CmdAddGearPb`.
 */
export class CmdAddIdentifiedGearPb extends subtype(
  CmdPb,
  'CmdAddIdentifiedGearPb',
  CmdType.addIdentifiedGear,
  {
    cfgId: number('b'),
    skipCond: boolean('c'),
    /** Undefined if the quality is random. */
    quality: number<Quality>('d'),
    bound: boolean('e'),
  },
) {}

export class CmdDelIdentifiedGearPb extends subtype(
  CmdPb,
  'CmdDelIdentifiedGearPb',
  CmdType.delIdentifiedGear,
  { id: text('b') },
) {}
export class CmdTeamArenaScorePb extends subtype(CmdPb, 'CmdTeamArenaScorePb', CmdType.teamArenaScore, {
  seasonId: number('b'),
  teamId: text('c'),
  score: number('d'),
}) {}
/**
 * Gear, heroes and mounts are requested by the text ids of single objects, but trinkets by numeric
 * `cfgId`, because trinkets are counted per kind. Mixing up the two sorts of id finds nothing.
 */
export class CmdGetSharedAssetsPb extends subtype(CmdPb, 'CmdGetSharedAssetsPb', CmdType.getSharedAssets, {
  gearIds: texts('b'),
  heroIds: texts('c'),
  mountIds: texts('d'),
  trinketCfgIds: numbers('e'),
}) {}
/**
 * Places one fighter at `pos` for a side. `character` is a flag and `heroId` an id, so the
 * player's own figure isn't given through a hero id. The result has one `role` accordingly.
 */
export class CmdTeamArenaBattleStartPb extends subtype(
  CmdPb,
  'CmdTeamArenaBattleStartPb',
  CmdType.teamArenaBattleStart,
  {
    party: number<BattleParty>('b'),
    pos: number<LineupPos>('c'),
    character: boolean('d'),
    heroId: text('e'),
    artifactId: text('f'),
  },
) {}

/**
 * The unit that is run: a list of commands with one common `source`. Conditions such as
 * `CondHeroSummonPb` can tell sources apart, so commands of different origin belong in separate
 * lists. As this isn't a subtype of `CmdPb`, its key `a` is free for the source.
 */
export class CmdsPb extends struct('CmdsPb', {
  source: number<CmdSource>('a'),
  push: boolean('b'),
  cmds: records('c', () => CmdPb),
}) {}

/** Creates a command from an object. Its keys can be field names, such as `type`, or the one-letter keys of messages. */
export const toCmdRecord = (value: object): CmdPb =>
  // `fromAlias` accepts both kinds of keys, but needs the type in `a`.
  CmdPb.fromAlias('type' in value && !('a' in value) ? { ...value, a: value.type } : { ...value });
