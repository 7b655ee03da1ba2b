/**
 * The results of commands, such as adding an item. Unless a comment says otherwise, fields contain new values, not
 * changes. The client calculates the `…Delta` fields when it receives the result.
 */

import { TileDataPb } from '@/adventure/map/messages';
import { QuestPb } from '@/adventure/quest/messages';
import { GuildBuffPb } from '@/guild/messages';
import { ArtifactPb } from '@/hero/artifact/messages';
import { LineupPb, LineupRolePb } from '@/hero/lineup/messages';
import { HeroAttrsPb, HeroPb } from '@/hero/messages';
import { GearPb } from '@/inventory/gear/messages';
import { GearIdentifiedPb } from '@/inventory/identified-gear/messages';
import { ItemPb } from '@/inventory/item/messages';
import { MountPb } from '@/inventory/mount/messages';
import { TrinketPb } from '@/inventory/trinket/messages';
import { baseType, number, struct, push, record, records, subtype, text, texts } from '@/net/record';
import { CharacterPb } from '@/player/character/messages';
import { PlayerPb } from '@/player/messages';
import { type CmdSource, CmdType, type CondType } from '@/proto-enums';
import { PaymentPb } from '@/shops/payment/messages';
import { ChatPb } from '@/social/chat/messages';
import { ContactPb } from '@/social/contact/messages';
import { BattleArtifactPb, BattleRolePb } from './battle';

/**
 * Base type of the results. The key `a` holds the command type, which decides the subtype when a
 * message is decoded, so subtypes start their own fields at `b`. Using `a` again in a subtype
 * would clash with it. This class must stay above its subtypes, because `subtype(CmdResultPb, …)`
 * runs while the module loads. Classes inside `() =>` are looked up later, so their order doesn't
 * matter.
 */
export class CmdResultPb extends baseType('CmdResultPb', 'type', { type: number<CmdType>('a') }) {}

/**
 * One `source` applies to the whole list, since the individual results have no field for it. The
 * list is flat: none of the result types below contains other results.
 */
export class CmdResultsPb extends struct('CmdResultsPb', {
  source: number<CmdSource>('a'),
  results: records('b', () => CmdResultPb),
}) {}

/**
 * The list is two levels down, at `message.results.results`. The outer field is the `CmdResultsPb`
 * record, which also carries the source, and the inner one is its list.
 */
export class CmdResultMessage extends push('CmdResultMessage', '/msg/cmd', {
  results: record('a', () => CmdResultsPb),
}) {}

export class CmdAcceptContactResultPb extends subtype(
  CmdResultPb,
  'CmdAcceptContactResultPb',
  CmdType.acceptContact,
  { contact: record('b', () => ContactPb) },
) {}
export class CmdAddArtifactResultPb extends subtype(
  CmdResultPb,
  'CmdAddArtifactResultPb',
  CmdType.addArtifact,
  { artifact: record('b', () => ArtifactPb) },
) {}
export class CmdAddChatResultPb extends subtype(CmdResultPb, 'CmdAddChatResultPb', CmdType.addChat, {
  chat: record('b', () => ChatPb),
}) {}
/**
 * The command names the other player only by `playerId`. The result carries the contact record, so
 * the client can show it without a second lookup.
 */
export class CmdAddContactResultPb extends subtype(CmdResultPb, 'CmdAddContactResultPb', CmdType.addContact, {
  contact: record('b', () => ContactPb),
}) {}

/**
 * `delta` is part of the message under the key `c`, unlike the `…Delta` fields that the client
 * calculates. The total alone wouldn't tell how many pieces this command added.
 */
export class CmdAddGearResultPb extends subtype(CmdResultPb, 'CmdAddGearResultPb', CmdType.addGear, {
  /** Its `count` is the new total. */
  gear: record('b', () => GearPb),
  /** Number of gear pieces added. */
  delta: number('c'),
}) {}

/**
 * There is room for one hero, although `CmdAddHeroPb` has a `count`. Code that handles this result
 * can't expect a list or a total, as it can for items and trinkets.
 */
export class CmdAddHeroResultPb extends subtype(CmdResultPb, 'CmdAddHeroResultPb', CmdType.addHero, {
  hero: record('b', () => HeroPb),
}) {}

/**
 * Store `item.count` as it is and use `delta` only to show the gain. With 40 items before and 10
 * added, `count` is 50 and `delta` is 10. Adding `delta` to the received count would give 60.
 */
export class CmdAddItemResultPb extends subtype(CmdResultPb, 'CmdAddItemResultPb', CmdType.addItem, {
  /** Its `count` is the new total. */
  item: record('b', () => ItemPb),
  /** Number of items added. */
  delta: number('c'),
}) {}

export class CmdAddTrinketResultPb extends subtype(CmdResultPb, 'CmdAddTrinketResultPb', CmdType.addTrinket, {
  /** Its `count` is the new total. */
  trinket: record('b', () => TrinketPb),
  /** Number of trinkets added. */
  delta: number('c'),
}) {}

export class CmdArenaScoreResultPb extends subtype(CmdResultPb, 'CmdArenaScoreResultPb', CmdType.arenaScore, {
  seasonId: number('b'),
  score: number('c'),
}) {}
/**
 * Repeats only the player, not the `battleId` and `slot` of the command. The key of `playerId` is
 * `b` here but `c` in `CmdBattleActionPb`, so raw messages of the two can't be read alike.
 */
export class CmdBattleActionResultPb extends subtype(
  CmdResultPb,
  'CmdBattleActionResultPb',
  CmdType.battleAction,
  { playerId: text('b') },
) {}
/**
 * Carries nothing but its type. The winner is a field of `CmdBattleEndPb` and isn't repeated here.
 */
export class CmdBattleEndResultPb extends subtype(
  CmdResultPb,
  'CmdBattleEndResultPb',
  CmdType.battleEnd,
  {},
) {}
/**
 * A list of fighters but a single artifact, so one result describes one side's artifact at most.
 */
export class CmdBattleStartResultPb extends subtype(
  CmdResultPb,
  'CmdBattleStartResultPb',
  CmdType.battleStart,
  {
    roles: records('b', () => BattleRolePb),
    artifact: record('c', () => BattleArtifactPb),
  },
) {}
export class CmdBlockContactResultPb extends subtype(
  CmdResultPb,
  'CmdBlockContactResultPb',
  CmdType.blockContact,
  { contact: record('b', () => ContactPb) },
) {}

/**
 * The three fields are new values, so they replace what the client has stored. A handler that adds
 * them to the old values would count the old amount twice.
 */
export class CmdChangeExpeditionResultPb extends subtype(
  CmdResultPb,
  'CmdChangeExpeditionResultPb',
  CmdType.changeExpedition,
  { energy: number('b'), heal: number('c'), revive: number('d') },
) {
  /**
   * Calculated from the old and the new value, so it must be set before the stored value is
   * replaced. If the energy was 5 and the result says 3, the change is -2. `declare` only informs
   * the type checker: the field has no key in the message and doesn't exist on the object until it
   * is assigned.
   */
  declare energyDelta?: number;
  declare healDelta?: number;
  declare reviveDelta?: number;
}

/**
 * The keys differ from those of `CmdChangeGuildPb`, which has `check` at `c`. There `exp` is at
 * `d`, here it is at `c`.
 */
export class CmdChangeGuildResultPb extends subtype(
  CmdResultPb,
  'CmdChangeGuildResultPb',
  CmdType.changeGuild,
  {
    guildId: text('b'),
    exp: number('c'),
    /** Unused. The client calculates the level from `exp`. */
    level: number('d'),
  },
) {
  /**
   * Only `exp` has a change field. The level follows from the new `exp`, so a change of level has
   * to be derived by comparing the levels before and after.
   */
  declare expDelta?: number;
}

export class CmdChangePaymentResultPb extends subtype(
  CmdResultPb,
  'CmdChangePaymentResultPb',
  CmdType.changePayment,
  { payment: record('b', () => PaymentPb) },
) {}

/**
 * `combatPower` and `name` come first and have no counterpart in `CmdChangePlayerPb`, so the
 * fields after them are two letters further on than in the command. `gold`, for example, is `c`
 * there and `e` here.
 */
export class CmdChangePlayerResultPb extends subtype(
  CmdResultPb,
  'CmdChangePlayerResultPb',
  CmdType.changePlayer,
  {
    /** The change of the combat power, not the new value. */
    combatPower: number('b'),
    name: text('c'),
    bountyPoint: number('d'),
    gold: number('e'),
    diamond: number('f'),
    crystal: number('g'),
    exp: number('h'),
    level: number('i'),
    heroExp: number('j'),
    summonShard: number('k'),
    vipExp: number('l'),
    vipLevel: number('m'),
    muteUntil: number('n'),
    banUntil: number('o'),
    bagExpandTimes: number('p'),
    gearBagExpandTimes: number('q'),
  },
) {
  /**
   * Set by the client for the amounts that it can show as a gain or loss. `combatPower` needs no
   * such field, because it already arrives as a change. With 250 gold stored and a result of 150,
   * `goldDelta` is -100.
   */
  declare bountyPointDelta?: number;
  declare crystalDelta?: number;
  declare diamondDelta?: number;
  declare expDelta?: number;
  declare goldDelta?: number;
  declare heroExpDelta?: number;
  declare summonShardDelta?: number;
  declare vipExpDelta?: number;
}

export class CmdChangeQuestResultPb extends subtype(
  CmdResultPb,
  'CmdChangeQuestResultPb',
  CmdType.changeQuest,
  { quest: record('b', () => QuestPb) },
) {}
/**
 * Has no list of inner results, although `CmdCondPb` has inner commands. What those commands did
 * can't be read from this record.
 */
export class CmdCondResultPb extends subtype(CmdResultPb, 'CmdCondResultPb', CmdType.cond, {}) {}

/**
 * `condType` and `valueId` together identify the counter. The field can't be called `type`,
 * because that name already holds the command type. `value` is the counter after the command: if
 * it was 7 and the command added 3, the result says 10, so the client replaces its value.
 */
export class CmdCondValueResultPb extends subtype(CmdResultPb, 'CmdCondValueResultPb', CmdType.condValue, {
  condType: number<CondType>('b'),
  valueId: text('c'),
  value: number('d'),
  /** In epoch ms. After this time, the counter is 0. Undefined or 0 if it never expires. */
  expiresAt: number('e'),
}) {}

export class CmdDelContactResultPb extends subtype(CmdResultPb, 'CmdDelContactResultPb', CmdType.delContact, {
  playerId: text('b'),
}) {}

/**
 * `count` is the number removed, not what is left, in contrast to the `count` inside the results
 * of adding. If 3 of 8 pieces are removed, it is 3 and the client has to subtract it.
 */
export class CmdDelGearResultPb extends subtype(CmdResultPb, 'CmdDelGearResultPb', CmdType.delGear, {
  cfgId: number('b'),
  /** Number of gear pieces removed. */
  count: number('c'),
}) {}

/**
 * The command gives a `cfgId` and a `count`, which don't tell which heroes are affected. The ids
 * in the result do, so the client can remove exactly these.
 */
export class CmdDelHeroResultPb extends subtype(CmdResultPb, 'CmdDelHeroResultPb', CmdType.delHero, {
  ids: texts('b'),
}) {}
export class CmdDelHeroByIdsResultPb extends subtype(
  CmdResultPb,
  'CmdDelHeroByIdsResultPb',
  CmdType.delHeroByIds,
  { ids: texts('b') },
) {}

/**
 * Must be subtracted from the stored count. With 50 items stored and a `count` of 20, 30 remain.
 * Storing the 20 as the new total would be wrong.
 */
export class CmdDelItemResultPb extends subtype(CmdResultPb, 'CmdDelItemResultPb', CmdType.delItem, {
  cfgId: number('b'),
  /** Number of items removed. */
  count: number('c'),
}) {}

export class CmdDelTrinketResultPb extends subtype(CmdResultPb, 'CmdDelTrinketResultPb', CmdType.delTrinket, {
  cfgId: number('b'),
  /** Number of trinkets removed. */
  count: number('c'),
}) {}

export class CmdDelayResultPb extends subtype(CmdResultPb, 'CmdDelayResultPb', CmdType.delay, {}) {}
export class CmdEvictResultPb extends subtype(CmdResultPb, 'CmdEvictResultPb', CmdType.evict, {}) {}
/**
 * Doesn't repeat the `lineupType` of the command, so the receiver has to know which lineup was
 * requested.
 */
export class CmdGetLineupResultPb extends subtype(CmdResultPb, 'CmdGetLineupResultPb', CmdType.getLineup, {
  roles: records('b', () => LineupRolePb),
}) {}
/**
 * `gears` contains `GearIdentifiedPb`, single pieces with ids, and not the counted `GearPb` of
 * `CmdAddGearResultPb`. The attributes are in a list of their own beside the heroes.
 */
export class CmdGetPlayerResultPb extends subtype(CmdResultPb, 'CmdGetPlayerResultPb', CmdType.getPlayer, {
  player: record('b', () => PlayerPb),
  lineup: record('c', () => LineupPb),
  heroes: records('d', () => HeroPb),
  attrsList: records('e', () => HeroAttrsPb),
  character: record('f', () => CharacterPb),
  gears: records('g', () => GearIdentifiedPb),
  mount: record('h', () => MountPb),
  guildBuffs: records('i', () => GuildBuffPb),
}) {}
export class CmdProbResultPb extends subtype(CmdResultPb, 'CmdProbResultPb', CmdType.prob, {}) {}
export class CmdRandomResultPb extends subtype(CmdResultPb, 'CmdRandomResultPb', CmdType.random, {}) {}

/**
 * `value` is the new number and replaces the old one. `regenAt` is when the countdown began, not
 * when it ends, so the remaining time also depends on its length.
 */
export class CmdTowerTimesResultPb extends subtype(CmdResultPb, 'CmdTowerTimesResultPb', CmdType.towerTimes, {
  value: number('b'),
  /** Start time of the countdown to the player's next attempt. Undefined if no countdown is running. */
  regenAt: number('c'),
}) {}

export class CmdTreasureTimesResultPb extends subtype(
  CmdResultPb,
  'CmdTreasureTimesResultPb',
  CmdType.treasureTimes,
  {
    value: number('b'),
    /** Start time of the countdown to the player's next attempt. Undefined if no countdown is running. */
    regenAt: number('c'),
  },
) {}

/**
 * `trialType` tells which counter the value belongs to. Without it, the attempts of different
 * trials would overwrite each other.
 */
export class CmdTrialTimesResultPb extends subtype(CmdResultPb, 'CmdTrialTimesResultPb', CmdType.trialTimes, {
  trialType: number('b'),
  value: number('c'),
}) {}
export class CmdWeightResultPb extends subtype(CmdResultPb, 'CmdWeightResultPb', CmdType.weight, {}) {}
export class CmdWeightGroupResultPb extends subtype(
  CmdResultPb,
  'CmdWeightGroupResultPb',
  CmdType.weightGroup,
  {},
) {}

/**
 * `energy` and `heal` also exist in `CmdChangeExpeditionResultPb`, but under other keys. Handlers
 * must tell the two apart by type and not by field name.
 */
export class CmdChangeSolitaryResultPb extends subtype(
  CmdResultPb,
  'CmdChangeSolitaryResultPb',
  CmdType.changeSolitary,
  {
    solitaryCoin: number('b'),
    energy: number('c'),
    heal: number('d'),
    poison: number('e'),
  },
) {
  /**
   * Compare with the stored value before replacing it. Afterwards both are equal and the change
   * would be 0.
   */
  declare energyDelta?: number;
  declare healDelta?: number;
  declare poisonDelta?: number;
  declare solitaryCoinDelta?: number;
}

export class CmdMoveToResultPb extends subtype(CmdResultPb, 'CmdMoveToResultPb', CmdType.moveTo, {
  /** The tile on which the player has arrived. */
  data: record('b', () => TileDataPb),
}) {}

export class CmdAddMountResultPb extends subtype(CmdResultPb, 'CmdAddMountResultPb', CmdType.addMount, {
  mount: record('b', () => MountPb),
}) {}
export class CmdDelMountByIdResultPb extends subtype(
  CmdResultPb,
  'CmdDelMountByIdResultPb',
  CmdType.delMountById,
  { id: text('b') },
) {}
export class CmdInteractResultPb extends subtype(CmdResultPb, 'CmdInteractResultPb', CmdType.interact, {}) {}
/**
 * A single piece, without the `delta` of `CmdAddGearResultPb`, as the command has no `count`
 * either.
 */
export class CmdAddIdentifiedGearResultPb extends subtype(
  CmdResultPb,
  'CmdAddIdentifiedGearResultPb',
  CmdType.addIdentifiedGear,
  { gear: record('b', () => GearIdentifiedPb) },
) {}
/**
 * Identified gear is removed by the id of one piece, ordinary gear by `cfgId` and count.
 */
export class CmdDelIdentifiedGearResultPb extends subtype(
  CmdResultPb,
  'CmdDelIdentifiedGearResultPb',
  CmdType.delIdentifiedGear,
  { id: text('b') },
) {}
export class CmdTeamArenaScoreResultPb extends subtype(
  CmdResultPb,
  'CmdTeamArenaScoreResultPb',
  CmdType.teamArenaScore,
  { seasonId: number('b'), teamId: text('c'), score: number('d') },
) {}
/**
 * The answer to the id lists of `CmdGetSharedAssetsPb`. `attrsList` has no id list of its own
 * there and moves the later keys: mounts are requested in `d` but returned in `e`.
 */
export class CmdGetSharedAssetsResultPb extends subtype(
  CmdResultPb,
  'CmdGetSharedAssetsResultPb',
  CmdType.getSharedAssets,
  {
    gears: records('b', () => GearIdentifiedPb),
    heroes: records('c', () => HeroPb),
    attrsList: records('d', () => HeroAttrsPb),
    mounts: records('e', () => MountPb),
    trinkets: records('f', () => TrinketPb),
  },
) {}
/**
 * One `role` instead of the list in `CmdBattleStartResultPb`, matching a command that names one
 * position and one `heroId`.
 */
export class CmdTeamArenaBattleStartResultPb extends subtype(
  CmdResultPb,
  'CmdTeamArenaBattleStartResultPb',
  CmdType.teamArenaBattleStart,
  {
    role: record('b', () => BattleRolePb),
    artifact: record('c', () => BattleArtifactPb),
  },
) {}
