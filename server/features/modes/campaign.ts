/*
 * Runs a player's progress through campaign stages, the idle rewards that build up over time, paid
 * fast loot and the quest chain. Requests reach the player's state through `campaign()`, which
 * applies the daily reset before any handler reads or changes a field. Handlers check their
 * conditions, update that state and hand reward and cost commands to `apply`; the response record
 * is built last, so it shows the new state. The highest cleared stage sets the idle rates for both
 * normal claims and fast loot.
 */
import { BattleMetaCampaignPb } from '@/alias/battle';
import { Calendar } from '@/core/calendar';
import { resolve } from '@/core/container';
import { CampaignRules } from '@/modes/campaign/campaign-rules';
import {
  CampaignChallengeRequest,
  CampaignChallengeResponse,
  CampaignClaimRequest,
  CampaignClaimResponse,
  CampaignDataRequest,
  CampaignDataResponse,
  CampaignFastLootRequest,
  CampaignFastLootResponse,
  CampaignPb,
  CampaignQuestClaimRequest,
  CampaignQuestClaimResponse,
} from '@/modes/campaign/messages';
import { CampaignIdleConfig } from '@/modes/campaign/tables/campaign-idle';
import { CampaignQuestConfig } from '@/modes/campaign/tables/campaign-quest';
import { CampaignStageConfigTable } from '@/modes/campaign/tables/campaign-stage';
import { addVipBonus } from '@/player/vip/vip-bonus';
import { BattleParty, BattleType, CmdSource, CondType, ErrorCode, PrivilegeType } from '@/proto-enums';
import type { Cmd } from '@/rules/commands';
import { cmdCountAction } from '../../rules/action-counters';
import { registerCondValue, requireCond, satisfies } from '../../rules/conditions';
import { apply } from '../../rules/engine';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData } from '../../world/world';
import { fightMobs } from '../battle/fight-mobs';
import { exchangeLoot } from '../quests/event';
import { idleBonusesOf } from './world-boss';

/**
 * Both clocks start at the moment the data is created, so a new player has no idle time to claim.
 * `resetAt` starts at 0, which makes the first call of `campaign()` set the end of the current
 * day.
 */
const campaignData = definePlayerData('campaign', () => {
  const now = Date.now();
  return { clearedId: 0, claimedAt: now, lootAt: now, fastLoot: 0, claimedQuest: 0, resetAt: 0 };
});

/** Returns the campaign data of the player. On a new day, resets the daily counts first. */
function campaign(player: Player) {
  const state = campaignData(player);
  const now = Date.now();
  if (now > state.resetAt) Object.assign(state, { fastLoot: 0, resetAt: Calendar.endOfDay(now) });
  return state;
}

/**
 * Goes through `campaign()` again and copies the state at call time. Call it after the changes of
 * a handler, or the client gets old values.
 */
const recordOf = (player: Player) => CampaignPb.create({ ...campaign(player) });
/**
 * A player who has cleared nothing has `clearedId` 0, and the maximum turns this into stage 1, so
 * idle rewards work from the start.
 */
const idleStage = (player: Player) =>
  resolve(CampaignStageConfigTable).cfg(Math.max(campaign(player).clearedId, 1));

/**
 * Turns counts of finished periods into commands. The gain is computed once for `gainCount`
 * periods with the VIP level and idle bonuses, while the loot list is repeated for each loot
 * period. With a `lootCount` of 3, the `idleLoot` commands of the stage appear three times; with
 * 0, they are absent.
 */
function idleYield(player: Player, gainCount: number, lootCount: number): Cmd[] {
  const { idleGain, idleLoot } = idleStage(player);
  const playerBonuses = { vipLevel: player.profile.vipLevel, bonuses: idleBonusesOf(player) };
  return [
    ...CampaignRules.idleGain(idleGain, gainCount, playerBonuses),
    ...Array.from({ length: lootCount }, () => idleLoot).flat(),
    ...exchangeLoot(player, lootCount),
  ];
}

registerCondValue(CondType.campaignLevel, (player) => campaign(player).clearedId);

route(CampaignDataRequest, (player) => CampaignDataResponse.create({ campaign: recordOf(player) }));

route(CampaignChallengeRequest, (player) => {
  const state = campaign(player);
  // Stages are played strictly in order of id. A player with `clearedId` 7 fights stage 8, and a
  // missing config for the next id means that the campaign is finished.
  const stage =
    resolve(CampaignStageConfigTable).tryCfg(state.clearedId + 1) ?? refuse(ErrorCode.CAMPAIGN_IS_MAX);
  requireCond(player, stage.cond);
  const meta = BattleMetaCampaignPb.create({ type: BattleType.campaign, campaignId: stage.id });
  const battle = fightMobs(player, meta, stage.mob);
  if (battle.winner !== BattleParty.ATK)
    return CampaignChallengeResponse.create({ battle, campaign: recordOf(player) });
  // The stage counts as cleared before the rewards are applied, so whatever reads the campaign
  // level from here on sees the new value. A lost battle returned above and changes no progress.
  state.clearedId = stage.id;
  const results = apply(player, CmdSource.CAMPAIGN_CLEAR, stage.clearGain);
  return CampaignChallengeResponse.create({ battle, results, campaign: recordOf(player) });
});

route(CampaignClaimRequest, (player) => {
  const state = campaign(player);
  const { gainDuration, lootDuration, idleDurationLimit } = resolve(CampaignIdleConfig).cfg;
  const limit = addVipBonus(player.profile.vipLevel, PrivilegeType.idleDurationExt, idleDurationLimit);
  const now = Date.now();
  // Idle time stops growing at `limit`. If the limit is 12 hours, a player who returns after 20
  // hours gets rewards for 12.
  const since = (start: number) => Math.min(now - start, limit);
  const gainCount = Math.floor(since(state.claimedAt) / gainDuration);
  // Leaves both clocks alone if not one gain period is complete, so the time already waited still
  // counts for the next claim.
  if (!gainCount) return CampaignClaimResponse.create({ campaign: recordOf(player) });

  const lootCount = Math.floor(since(state.lootAt) / lootDuration);
  const idleRewards = idleYield(player, gainCount, lootCount);
  state.claimedAt = now;
  // Time that wasn't enough for a full `lootDuration` counts for the next loot. Otherwise, players who claim often
  // would get less loot.
  state.lootAt = now - (since(state.lootAt) % lootDuration);
  const results = apply(player, CmdSource.CAMPAIGN_CLAIM, idleRewards, cmdCountAction(CondType.lootTimes));
  return CampaignClaimResponse.create({ results, campaign: recordOf(player) });
});

route(CampaignFastLootRequest, (player) => {
  const state = campaign(player);
  const config = resolve(CampaignIdleConfig);
  const { buyFastLootTimesLimit, idleDurationLimit } = config.cfg;
  const { vipLevel } = player.profile;
  const times = buyFastLootTimesLimit + addVipBonus(vipLevel, PrivilegeType.fastLootTimes, 0);
  if (state.fastLoot >= times) refuse(ErrorCode.CAMPAIGN_BUY_FAST_LOOT_LIMIT);

  const limit = addVipBonus(vipLevel, PrivilegeType.idleDurationExt, idleDurationLimit);
  const { gainCount, lootCount } = CampaignRules.fastLootCounts(limit);
  // The cost depends on how many fast loots were bought today. The count is read before it goes
  // up, so the first purchase of the day looks up the cost for 0.
  const cost = config.fastLootCost(state.fastLoot++);
  const gain = idleYield(player, gainCount, lootCount);
  const results = apply(player, CmdSource.CAMPAIGN_FAST_LOOT, cost, gain, cmdCountAction(CondType.fastLoot));
  return CampaignFastLootResponse.create({ results, campaign: recordOf(player) });
});

route(CampaignQuestClaimRequest, (player) => {
  const state = campaign(player);
  // The client doesn't name a quest. `claimedQuest` is the id of the last one claimed, so quests
  // can be claimed only one after the other and none can be skipped.
  const quest =
    resolve(CampaignQuestConfig).tryCfg(state.claimedQuest + 1) ?? refuse(ErrorCode.CAMPAIGN_QUEST_NOT_FOUND);
  if (!satisfies(player, quest.cond)) refuse(ErrorCode.CAMPAIGN_QUEST_IS_NOT_ACHIEVED);
  state.claimedQuest = quest.id;
  const results = apply(player, CmdSource.CAMPAIGN_QUEST_CLAIM, quest.gain);
  return CampaignQuestClaimResponse.create({ results, cfgId: quest.id });
});
