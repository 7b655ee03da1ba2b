/** Conditions such as "level 30 or higher", and the counters that they check. */

import {
  baseType,
  boolean,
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
  type ClaimStatus,
  type CmdSource,
  type CompareOp,
  CondType,
  type Difficulty,
  type Quality,
  type ShopType,
  type TimeType,
} from '@/proto-enums';

/**
 * Shared fields of conditions that compare a number with a target. "Level 30 or higher" has the
 * target 30 and an `op` that means "at least". The keys follow `a` and `b` of `CondPb`, so a
 * condition that adds a field to these must start at `e`. Changing a key here changes it in all
 * conditions that use the object.
 */
const compared = { op: number<CompareOp>('c'), target: number('d') };

/**
 * Unlike commands, conditions have two common keys: `a` for the type and `b` for `valueId`. Fields
 * of subtypes therefore start at `c`. A counter is found by `type` and `valueId` together, as in
 * `CondValuePb`, so two conditions of one type can read different counters.
 */
export class CondPb extends baseType('CondPb', 'type', {
  type: number<CondType>('a'),
  /** Id of the counter that the condition reads, if any. */
  valueId: text('b'),
}) {}

/**
 * Wraps exactly one condition. To negate several, put a `CondAndPb` or `CondOrPb` inside. "Neither
 * A nor B" is a `CondNotPb` around a `CondOrPb` with both.
 */
export class CondNotPb extends subtype(CondPb, 'CondNotPb', CondType.not, {
  cond: record('c', () => CondPb),
}) {}
/**
 * Conditions can be nested to any depth, because the entries are again `CondPb`. The function
 * around `CondPb` delays the lookup until a list is decoded.
 */
export class CondAndPb extends subtype(CondPb, 'CondAndPb', CondType.and, {
  conds: records('c', () => CondPb),
}) {}
export class CondOrPb extends subtype(CondPb, 'CondOrPb', CondType.or, {
  conds: records('c', () => CondPb),
}) {}
/**
 * Needs no fields, since its type says everything. It is useful where a condition is required but
 * must not be met.
 */
export class CondNeverPb extends subtype(CondPb, 'CondNeverPb', CondType.never, {}) {}
export class CondAlwaysPb extends subtype(CondPb, 'CondAlwaysPb', CondType.always, {}) {}
/**
 * Passes `compared` itself instead of a copy, as this condition has no fields of its own. Many
 * conditions below do the same, so the object must not be modified after it is created.
 */
export class CondArenaScorePb extends subtype(CondPb, 'CondArenaScorePb', CondType.arenaScore, compared) {}
export class CondArenaTimesPb extends subtype(CondPb, 'CondArenaTimesPb', CondType.arenaTimes, compared) {}
export class CondArenaWinTimesPb extends subtype(
  CondPb,
  'CondArenaWinTimesPb',
  CondType.arenaWinTimes,
  compared,
) {}
/**
 * A yes-or-no condition, so it has neither `op` nor `target`. `CondHasGuildPb` works the same way.
 */
export class CondAuthedPb extends subtype(CondPb, 'CondAuthedPb', CondType.authed, {}) {}
/**
 * `quality` narrows down what is counted. The spread comes first and takes `c` and `d`, so the
 * extra field is at `e`.
 */
export class CondBountyClaimedPb extends subtype(CondPb, 'CondBountyClaimedPb', CondType.bountyClaimed, {
  ...compared,
  quality: number<Quality>('e'),
}) {}
export class CondCampaignLevelPb extends subtype(
  CondPb,
  'CondCampaignLevelPb',
  CondType.campaignLevel,
  compared,
) {}
/**
 * Compares an amount of the player. For "at least 500 gold", the target is 500. It only checks: to
 * take the gold, a `CmdChangePlayerPb` with a negative amount is needed.
 */
export class CondGoldPb extends subtype(CondPb, 'CondGoldPb', CondType.gold, compared) {}
export class CondCombatPowerPb extends subtype(CondPb, 'CondCombatPowerPb', CondType.combatPower, compared) {}
/**
 * Not the same as `CondDiamondPb`: this one is about diamonds spent, the other about diamonds
 * owned. A player who spends 100 of 300 diamonds has 200 left, but 100 spent.
 */
export class CondCostDiamondPb extends subtype(CondPb, 'CondCostDiamondPb', CondType.costDiamond, compared) {}
export class CondDailyQuestPb extends subtype(CondPb, 'CondDailyQuestPb', CondType.dailyQuest, compared) {}
export class CondDiamondPb extends subtype(CondPb, 'CondDiamondPb', CondType.diamond, compared) {}
export class CondGearForgePb extends subtype(CondPb, 'CondGearForgePb', CondType.gearForge, compared) {}
export class CondGearTotalPb extends subtype(CondPb, 'CondGearTotalPb', CondType.gearTotal, {
  ...compared,
  quality: number<Quality>('e'),
}) {}
/**
 * The stage is compared with the target, and `difficulty` says on which difficulty, so stage 5 on
 * one doesn't stand for stage 5 on another.
 */
export class CondExpeditionStagePb extends subtype(
  CondPb,
  'CondExpeditionStagePb',
  CondType.expeditionStage,
  { ...compared, difficulty: number<Difficulty>('e') },
) {}
export class CondExpeditionTimesPb extends subtype(
  CondPb,
  'CondExpeditionTimesPb',
  CondType.expeditionTimes,
  compared,
) {}
export class CondFastLootPb extends subtype(CondPb, 'CondFastLootPb', CondType.fastLoot, compared) {}
export class CondFriendshipSentPb extends subtype(
  CondPb,
  'CondFriendshipSentPb',
  CondType.friendshipSent,
  compared,
) {}
export class CondGuildBuffPb extends subtype(CondPb, 'CondGuildBuffPb', CondType.guildBuff, {
  ...compared,
  cfgId: number('e'),
}) {}
export class CondGuildDonatePb extends subtype(CondPb, 'CondGuildDonatePb', CondType.guildDonate, compared) {}
/**
 * Uses the key `c` for a text, where comparing conditions have `op`. Check the type before reading
 * a raw `c`.
 */
export class CondHasAuthorityPb extends subtype(CondPb, 'CondHasAuthorityPb', CondType.hasAuthority, {
  authority: text('c'),
}) {}
export class CondHasGuildPb extends subtype(CondPb, 'CondHasGuildPb', CondType.hasGuild, {}) {}
export class CondHasRolePb extends subtype(CondPb, 'CondHasRolePb', CondType.hasRole, { role: text('c') }) {}
export class CondHeroFusePb extends subtype(CondPb, 'CondHeroFusePb', CondType.heroFuse, {
  ...compared,
  star: number('e'),
}) {}
/**
 * `star` and `target` are different numbers. In "3 heroes ascended to 5 stars", `target` is 3 and
 * `star` is 5.
 */
export class CondHeroAscendPb extends subtype(CondPb, 'CondHeroAscendPb', CondType.heroAscend, {
  ...compared,
  star: number('e'),
}) {}
export class CondHeroDisassemblePb extends subtype(
  CondPb,
  'CondHeroDisassemblePb',
  CondType.heroDisassemble,
  compared,
) {}
export class CondHeroGemPb extends subtype(CondPb, 'CondHeroGemPb', CondType.heroGem, {
  ...compared,
  cfgId: number('e'),
}) {}
/**
 * Combines two numbers: `level` describes the heroes, and `target` says how many are needed. "5
 * heroes of level 40" has `level` 40 and `target` 5. For the level of the player, use
 * `CondLevelPb`.
 */
export class CondHeroLevelPb extends subtype(CondPb, 'CondHeroLevelPb', CondType.heroLevel, {
  ...compared,
  level: number('e'),
}) {}
/**
 * `source` has the type of `source` in `CmdsPb`, so summons can be distinguished by the origin of
 * the commands that added the hero.
 */
export class CondHeroSummonPb extends subtype(CondPb, 'CondHeroSummonPb', CondType.heroSummon, {
  ...compared,
  source: number<CmdSource>('e'),
}) {}
export class CondHeroTotalPb extends subtype(CondPb, 'CondHeroTotalPb', CondType.heroTotal, {
  ...compared,
  star: number('e'),
}) {}
/**
 * `cfgId` selects the kind of item, and the number of these items is compared. For "at least 10",
 * the target is 10 whatever the kind.
 */
export class CondItemPb extends subtype(CondPb, 'CondItemPb', CondType.item, {
  ...compared,
  cfgId: number('e'),
}) {}
export class CondLevelPb extends subtype(CondPb, 'CondLevelPb', CondType.level, compared) {}
export class CondLootTimesPb extends subtype(CondPb, 'CondLootTimesPb', CondType.lootTimes, compared) {}
export class CondVipExpPb extends subtype(CondPb, 'CondVipExpPb', CondType.vipExp, compared) {}
export class CondPaidIdPb extends subtype(CondPb, 'CondPaidIdPb', CondType.paidId, {
  ...compared,
  cfgId: number('e'),
}) {}
export class CondPlayTimePb extends subtype(CondPb, 'CondPlayTimePb', CondType.playTime, compared) {}
export class CondShopBuyPb extends subtype(CondPb, 'CondShopBuyPb', CondType.shopBuy, {
  ...compared,
  shopType: number<ShopType>('e'),
}) {}
/**
 * Compares one point in time, while `CondTimeRangePb` has a start and an end. `timeType` is at `e`
 * here but at `c` there.
 */
export class CondTimePb extends subtype(CondPb, 'CondTimePb', CondType.time, {
  ...compared,
  timeType: number<TimeType>('e'),
}) {}

/**
 * Doesn't use `compared`, so its own fields begin at `c`. For 9:00 to 10:00, measured from the
 * start of the day, `start` is 32400000 and `end` is 36000000. To repeat daily, `periodic` is
 * 82800000, the 23 hours until 9:00 on the next day. It is the gap between two ranges, not the
 * length of a cycle, so 86400000 would shift the range by an hour each day.
 */
export class CondTimeRangePb extends subtype(CondPb, 'CondTimeRangePb', CondType.timeRange, {
  timeType: number<TimeType>('c'),
  /** Start of the range, in ms after the time that `timeType` selects, such as the start of the day. */
  start: number('d'),
  /** End of the range (inclusive), measured like `start`. */
  end: number('e'),
  /** Milliseconds between the end of the range and its next start. -1 or undefined: the range doesn't repeat. */
  periodic: number('f'),
}) {}

export class CondTowerLevelPb extends subtype(CondPb, 'CondTowerLevelPb', CondType.towerLevel, compared) {}
export class CondTreasureBossPb extends subtype(
  CondPb,
  'CondTreasureBossPb',
  CondType.treasureBoss,
  compared,
) {}
/**
 * `daily` separates the attempts of a day from the overall number, so the same `target` means
 * something different depending on it.
 */
export class CondTrialTimesPb extends subtype(CondPb, 'CondTrialTimesPb', CondType.trialTimes, {
  ...compared,
  daily: boolean('e'),
}) {}
export class CondVipLevelPb extends subtype(CondPb, 'CondVipLevelPb', CondType.vipLevel, compared) {}
export class CondWheelHeroPb extends subtype(CondPb, 'CondWheelHeroPb', CondType.wheelHero, {
  ...compared,
  star: number('e'),
}) {}
export class CondWheelTimesPb extends subtype(CondPb, 'CondWheelTimesPb', CondType.wheelTimes, compared) {}
export class CondSolitaryStagePb extends subtype(CondPb, 'CondSolitaryStagePb', CondType.solitaryStage, {
  ...compared,
  daily: boolean('e'),
}) {}
export class CondGuildBossTimesPb extends subtype(
  CondPb,
  'CondGuildBossTimesPb',
  CondType.guildBossTimes,
  compared,
) {}
export class CondDawnBoxRecordPb extends subtype(
  CondPb,
  'CondDawnBoxRecordPb',
  CondType.dawnBoxRecord,
  compared,
) {}
export class CondGearIdentifiedPb extends subtype(
  CondPb,
  'CondGearIdentifiedPb',
  CondType.gearIdentified,
  compared,
) {}
/**
 * Wraps another condition and links it to a `cfgId`. It reuses the letters `c` and `d` for that,
 * as it has no `op` and `target` itself. The comparison, if there is one, is in the inner `cond`.
 */
export class CondGoalPb extends subtype(CondPb, 'CondGoalPb', CondType.goal, {
  cfgId: number('c'),
  cond: record('d', () => CondPb),
}) {}
export class CondInteractPb extends subtype(CondPb, 'CondInteractPb', CondType.interact, {
  ...compared,
  cfgId: number('e'),
}) {}
/**
 * Has the same fields as `CondKilledAtPb`, but counts kills instead of looking at when one
 * happened.
 */
export class CondKillNpcPb extends subtype(CondPb, 'CondKillNpcPb', CondType.killNpc, {
  ...compared,
  cfgId: number('e'),
}) {}

/**
 * The longer id starts with the shorter one: 100012007 is number 007 of the kind 100012. Because
 * both fit into the same field, code that reads it must handle either length.
 */
export class CondKilledAtPb extends subtype(CondPb, 'CondKilledAtPb', CondType.killedAt, {
  ...compared,
  /** Either a kind of NPC, such as 100012, or a single NPC on the map, such as 100012007. */
  cfgId: number('e'),
}) {}

/**
 * Takes a list of statuses, so one condition can cover several stages of a quest without a
 * `CondOrPb`.
 */
export class CondQuestPb extends subtype(CondPb, 'CondQuestPb', CondType.quest, {
  cfgId: number('c'),
  statuses: numbers<ClaimStatus>('d'),
}) {}
/**
 * Refers to a configuration entry. For one particular NPC, use `CondVisibleByIdPb`, whose `id` has
 * the same key `c` but another meaning.
 */
export class CondVisiblePb extends subtype(CondPb, 'CondVisiblePb', CondType.visible, {
  cfgId: number('c'),
}) {}

export class CondVisibleByIdPb extends subtype(CondPb, 'CondVisibleByIdPb', CondType.visibleById, {
  /** Id of one instance of an NPC. */
  id: number('c'),
}) {}

export class CondRegionOpenPb extends subtype(CondPb, 'CondRegionOpenPb', CondType.regionOpen, {
  cfgId: number('c'),
}) {}
export class CondTeamArenaTimesPb extends subtype(
  CondPb,
  'CondTeamArenaTimesPb',
  CondType.teamArenaTimes,
  compared,
) {}

/** A player's counter, such as the number of arena wins. The condition "10 arena wins" reads this counter. */
export class CondValuePb extends struct('CondValuePb', {
  type: number<CondType>('a'),
  valueId: text('b'),
  value: number('c'),
  /** In epoch ms. After this time, the counter is 0. Undefined or 0 if it never expires. */
  expiresAt: number('d'),
}) {}

/**
 * Has no parameters, so a client can't ask for a single counter. It receives a list and picks the
 * counters by `type` and `valueId`.
 */
export class CondValuesRequest extends request('CondValuesRequest', '/api/cond/values', {}) {}
/**
 * A counter in the list may already have expired. Check `expiresAt` before using `value`: a stored
 * 10 counts as 0 once that time has passed, but an `expiresAt` of 0 means that it stays valid.
 */
export class CondValuesResponse extends response('CondValuesResponse', {
  values: records('a', () => CondValuePb),
}) {}
