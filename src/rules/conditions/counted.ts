/**
 * Conditions that compare a number with a target, for example `condLevel('<', 30)`. `condLevel(30)` means at least 30.
 */

import { type CmdSource, CondType, type Difficulty, type Quality, type ShopType } from '@/proto-enums';
import { type CompareText, condOpArg, condTargetArg } from './compare';
import type { Cond } from './cond';
import { makeValueId } from './value-id';

/**
 * Either a target alone or an operator, which may be followed by a target.
 */
type Count = [target: number] | [op: CompareText, target?: number];

/**
 * The first argument can be an operator or already the target, so both helpers receive it
 * unchanged. A number in first place has to win over the second argument: `qualifierLast` and
 * `qualifierFirst` also pass a second number in that case, which is a qualifier or a default and
 * not the target.
 */
const compared = (type: CondType, ...[opOrTarget, target]: [(CompareText | number)?, number?]): Cond => ({
  type,
  op: condOpArg(opOrTarget),
  target: condTargetArg(opOrTarget, target),
});

/**
 * The `valueId` is made from the type alone, so `condLevel(30)` and `condLevel('<', 30)` read the
 * same counter and differ only in operator and target.
 */
const counted =
  (type: CondType) =>
  (...count: Count): Cond => ({ ...compared(type, ...count), valueId: makeValueId(type) });

export const condArenaScore = counted(CondType.arenaScore);
export const condArenaTimes = counted(CondType.arenaTimes);
export const condArenaWinTimes = counted(CondType.arenaWinTimes);
export const condCampaignLevel = counted(CondType.campaignLevel);
export const condCombatPower = counted(CondType.combatPower);
export const condCostDiamond = counted(CondType.costDiamond);
export const condDailyQuest = counted(CondType.dailyQuest);
export const condGearForge = counted(CondType.gearForge);
export const condExpeditionTimes = counted(CondType.expeditionTimes);
export const condFastLoot = counted(CondType.fastLoot);
export const condFriendshipSent = counted(CondType.friendshipSent);
export const condGuildDonate = counted(CondType.guildDonate);
export const condHeroDisassemble = counted(CondType.heroDisassemble);
export const condLevel = counted(CondType.level);
export const condLootTimes = counted(CondType.lootTimes);
export const condVipExp = counted(CondType.vipExp);
/** Argument: the required playing time in ms. */
export const condPlayTime = counted(CondType.playTime);
export const condTowerLevel = counted(CondType.towerLevel);
export const condTreasureBoss = counted(CondType.treasureBoss);
export const condVipLevel = counted(CondType.vipLevel);
export const condWheelTimes = counted(CondType.wheelTimes);
export const condGuildBossTimes = counted(CondType.guildBossTimes);
export const condDawnBoxRecord = counted(CondType.dawnBoxRecord);
export const condTeamArenaTimes = counted(CondType.teamArenaTimes);

/**
 * The qualifier comes after the target. With an operator in front, the target is required, because
 * a lone number after the operator fills both roles.
 */
type QualifierLast<Q> = [target: number, qualifier?: Q] | [op: CompareText, target: number, qualifier?: Q];

/**
 * Creates functions such as `condHeroTotal`: `condHeroTotal(3, 5)` and `condHeroTotal('>=', 3, 5)` require 3 heroes
 * with 5 stars.
 */
const qualifierLast =
  <Q extends number>(type: CondType, field: keyof Cond, hasOwnCounter = true) =>
  (...args: QualifierLast<Q>): Cond => {
    // The second argument changes its role: in `condHeroTotal(3, 5)` it is the qualifier 5, in
    // `condHeroTotal('>=', 3, 5)` it is the target 3. The number of arguments tells the cases
    // apart, so passing an explicit undefined as the third argument isn't the same as leaving it
    // out.
    const [opOrTarget, targetOrQualifier] = args;
    // If only one number follows the operator, it is both the target and the qualifier: `condHeroTotal('>=', 3)`
    // requires 3 heroes with 3 stars.
    const qualifier = args.length > 2 ? args[2] : targetOrQualifier;
    // With its own counter, each qualifier leads to a different id, such as "17/3:" for gear of
    // quality 3. `condGearTotal(2)` has no qualifier, so its id is "17:", which is a separate
    // counter and not the sum of the others.
    const valueId = makeValueId(type, hasOwnCounter ? qualifier : undefined);
    // The qualifier is stored in the condition even if the counter is shared, so it isn't lost
    // when the `valueId` leaves it out.
    return { ...compared(type, opOrTarget, targetOrQualifier), [field]: qualifier, valueId };
  };

/**
 * Bounties of every quality share one counter. The required quality is found only in the `quality`
 * field.
 */
export const condBountyClaimed = qualifierLast<Quality>(CondType.bountyClaimed, 'quality', false);
export const condGearTotal = qualifierLast<Quality>(CondType.gearTotal, 'quality');
export const condHeroFuse = qualifierLast(CondType.heroFuse, 'star');
export const condHeroAscend = qualifierLast(CondType.heroAscend, 'star');
/** Arguments: number of heroes, gem id. */
export const condHeroGem = qualifierLast(CondType.heroGem, 'cfgId');
/** Arguments: number of heroes, level. */
export const condHeroLevel = qualifierLast(CondType.heroLevel, 'level');
export const condHeroSummon = qualifierLast<CmdSource>(CondType.heroSummon, 'source');
export const condHeroTotal = qualifierLast(CondType.heroTotal, 'star');
export const condWheelHero = qualifierLast(CondType.wheelHero, 'star');

/**
 * The qualifier comes first and is required. The target may be missing, in which case
 * `qualifierFirst` supplies a default.
 */
type QualifierFirst<Q> = [qualifier: Q, target?: number] | [qualifier: Q, op: CompareText, target?: number];

/** Creates functions such as `condItem`: `condItem(id, 5)` and `condItem(id, '>=', 5)` require at least 5 items. */
const qualifierFirst =
  <Q extends number | boolean = number>(
    type: CondType,
    field: keyof Cond,
    valueId: (qualifier: Q) => string | undefined,
    defaultTarget = 0,
  ) =>
  (...[qualifier, opOrTarget, target]: QualifierFirst<Q>): Cond => {
    // For `condKillNpc(7)` the default 1 is passed on as the target. For `condItem(7, 5)` the
    // number 5 arrives as `opOrTarget`, and the default 0 is passed along behind it.
    const cond: Cond = { ...compared(type, opOrTarget, target ?? defaultTarget), [field]: qualifier };
    const id = valueId(qualifier);
    // Leaves the key out instead of setting it to undefined. `suffixValueId` returns such a
    // condition without a counter, because it has no id to extend.
    return id === undefined ? cond : { ...cond, valueId: id };
  };

/**
 * Ignores the qualifier: `condTrialTimes(true, 3)` and `condTrialTimes(false, 3)` get the same
 * `valueId` and differ only in `daily`.
 */
const sharedCounter = (type: CondType) => () => makeValueId(type);
/**
 * Puts the qualifier into the id, so that progress for one shop or NPC doesn't count for another.
 */
const ownCounter = (type: CondType) => (qualifier: number) => makeValueId(type, qualifier);

export const condGuildBuff = qualifierFirst(CondType.guildBuff, 'cfgId', sharedCounter(CondType.guildBuff));
/**
 * Items have no `valueId`; the condition identifies them by `cfgId` alone.
 */
export const condItem = qualifierFirst(CondType.item, 'cfgId', () => undefined);
export const condShopBuy = qualifierFirst<ShopType>(
  CondType.shopBuy,
  'shopType',
  ownCounter(CondType.shopBuy),
);
export const condSolitaryStage = qualifierFirst<boolean>(
  CondType.solitaryStage,
  'daily',
  sharedCounter(CondType.solitaryStage),
);
export const condTrialTimes = qualifierFirst<boolean>(
  CondType.trialTimes,
  'daily',
  sharedCounter(CondType.trialTimes),
);
/**
 * The default target of 1 allows the short form `condInteract(id)`, which asks for one
 * interaction.
 */
export const condInteract = qualifierFirst(CondType.interact, 'cfgId', ownCounter(CondType.interact), 1);
export const condKillNpc = qualifierFirst(CondType.killNpc, 'cfgId', ownCounter(CondType.killNpc), 1);
/**
 * The operator doesn't compare the times: `condKilledAt(npc, '<=', 60_000)` is met when the NPC was defeated at least
 * 60 seconds ago. See `checkKilledAt`.
 */
export const condKilledAt = qualifierFirst(CondType.killedAt, 'cfgId', ownCounter(CondType.killedAt));

/**
 * Unlike in `qualifierFirst`, the operator or target precedes the id: `condPaidId(2, 7)` and
 * `condPaidId('>=', 7, 2)` both refer to product 7 with a target of 2. Each product has its own
 * counter.
 */
export const condPaidId = (opOrTarget: CompareText | number, paymentId: number, target?: number): Cond => ({
  ...compared(CondType.paidId, opOrTarget, target),
  cfgId: paymentId,
  valueId: makeValueId(CondType.paidId, paymentId),
});

/**
 * The target is always the second argument. A number in first place is only used to determine the
 * operator. The difficulty isn't part of the `valueId`, so conditions for all difficulties share
 * one id.
 */
export const condExpeditionStage = (
  opOrTarget: CompareText | number,
  target: number,
  difficulty?: Difficulty,
): Cond => ({
  type: CondType.expeditionStage,
  op: condOpArg(opOrTarget),
  target,
  difficulty,
  valueId: makeValueId(CondType.expeditionStage),
});
