/**
 * Conditions that compare a number. Arguments: (target) or (operator, target), as in `condLevel(30)` and
 * `condLevel('<', 30)`.
 */

import { type CmdSource, CondType, type Difficulty, type Quality, type ShopType } from '@/proto-enums';
import { type CompareText, condOpArg, condTargetArg } from './compare';
import type { Cond } from './cond';
import { makeValueId } from './value-id';

type Count = [target: number] | [op: CompareText, target?: number];

const compared = (type: CondType, ...[opOrTarget, target]: [(CompareText | number)?, number?]): Cond => ({
  type,
  op: condOpArg(opOrTarget),
  target: condTargetArg(opOrTarget, target),
});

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
/** The target is in milliseconds. */
export const condPlayTime = counted(CondType.playTime);
export const condTowerLevel = counted(CondType.towerLevel);
export const condTreasureBoss = counted(CondType.treasureBoss);
export const condVipLevel = counted(CondType.vipLevel);
export const condWheelTimes = counted(CondType.wheelTimes);
export const condGuildBossTimes = counted(CondType.guildBossTimes);
export const condDawnBoxRecord = counted(CondType.dawnBoxRecord);
export const condTeamArenaTimes = counted(CondType.teamArenaTimes);

type Qualified<Q> = [target: number, qualifier?: Q] | [op: CompareText, target: number, qualifier?: Q];

/**
 * Arguments: (target, qualifier) or (operator, target, qualifier). (operator, target) uses the target as qualifier,
 * too.
 */
const qualified =
  <Q extends number>(type: CondType, field: keyof Cond, ownCounter = true) =>
  (...args: Qualified<Q>): Cond => {
    const [opOrTarget, target] = args;
    const qualifier = args.length > 2 ? args[2] : target;
    const valueId = makeValueId(type, ownCounter ? qualifier : undefined);
    return { ...compared(type, opOrTarget, target), [field]: qualifier, valueId };
  };

export const condBountyClaimed = qualified<Quality>(CondType.bountyClaimed, 'quality', false);
export const condGearTotal = qualified<Quality>(CondType.gearTotal, 'quality');
export const condHeroFuse = qualified(CondType.heroFuse, 'star');
export const condHeroAscend = qualified(CondType.heroAscend, 'star');
/** Arguments: number of heroes, gem id. */
export const condHeroGem = qualified(CondType.heroGem, 'cfgId');
/** Arguments: number of heroes, level. */
export const condHeroLevel = qualified(CondType.heroLevel, 'level');
export const condHeroSummon = qualified<CmdSource>(CondType.heroSummon, 'source');
export const condHeroTotal = qualified(CondType.heroTotal, 'star');
export const condWheelHero = qualified(CondType.wheelHero, 'star');

type After<Q> = [qualifier: Q, target?: number] | [qualifier: Q, op: CompareText, target?: number];

/** Arguments: (qualifier, target) or (qualifier, operator, target). */
const of =
  <Q extends number | boolean = number>(
    type: CondType,
    field: keyof Cond,
    valueId: (qualifier: Q) => string | undefined,
    missingTarget = 0,
  ) =>
  (...[qualifier, opOrTarget, target]: After<Q>): Cond => {
    const cond: Cond = { ...compared(type, opOrTarget, target ?? missingTarget), [field]: qualifier };
    const id = valueId(qualifier);
    return id === undefined ? cond : { ...cond, valueId: id };
  };

const shared = (type: CondType) => () => makeValueId(type);
const own = (type: CondType) => (qualifier: number) => makeValueId(type, qualifier);

export const condGuildBuff = of(CondType.guildBuff, 'cfgId', shared(CondType.guildBuff));
export const condItem = of(CondType.item, 'cfgId', () => undefined);
export const condShopBuy = of<ShopType>(CondType.shopBuy, 'shopType', own(CondType.shopBuy));
export const condSolitaryStage = of<boolean>(CondType.solitaryStage, 'daily', shared(CondType.solitaryStage));
export const condTrialTimes = of<boolean>(CondType.trialTimes, 'daily', shared(CondType.trialTimes));
export const condInteract = of(CondType.interact, 'cfgId', own(CondType.interact), 1);
export const condKillNpc = of(CondType.killNpc, 'cfgId', own(CondType.killNpc), 1);
/** The target is in milliseconds: `condKilledAt(npc, '<=', 60_000)` is met from one minute after the defeat on. */
export const condKilledAt = of(CondType.killedAt, 'cfgId', own(CondType.killedAt));

export const condPaidId = (opOrTarget: CompareText | number, paymentId: number, target?: number): Cond => ({
  ...compared(CondType.paidId, opOrTarget, target),
  cfgId: paymentId,
  valueId: makeValueId(CondType.paidId, paymentId),
});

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
