/*
 * Runs the battle pass: quests and purchases add points, points unlock level rewards, and a paid
 * condition unlocks a second set. Handlers get the pass through currentPass, which first drops
 * quest claims of past days and weeks, and then change that saved object directly. A season ends
 * through the hook before a request or by the player's reset, and both call startSeason. Quest
 * progress is kept in the player's counters, so a new season has to clear these as well as the
 * pass.
 */
import { Calendar } from '@/core/calendar';
import { resolve } from '@/core/container';
import { CmdSource, ErrorCode, ShopType } from '@/proto-enums';
import * as m from '@/quests/battle-pass/messages';
import { BattlePassConfig } from '@/quests/battle-pass/tables/battle-pass-config';
import { BattlePassLevelConfig } from '@/quests/battle-pass/tables/battle-pass-levels';
import {
  BattlePassQuestConfig,
  type BattlePassQuestType,
} from '@/quests/battle-pass/tables/battle-pass-quests';
import { multiplyCmds } from '@/rules/commands';
import type { Cond } from '@/rules/conditions';
import { flattenCond } from '@/rules/conditions/flatten';
import { BattlePassShopConfig } from '@/shops/store/tables/generated-shops';
import { registerCountedConds } from '../../rules/action-counters';
import { requireValidCount } from '../../rules/amounts';
import { satisfies } from '../../rules/conditions';
import { apply } from '../../rules/engine';
import { counters } from '../../rules/owned';
import { sell } from '../../rules/sale';
import { beforePlayerRequest, route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData } from '../../world/world';

/**
 * The saved state of one season. Points are never spent: claiming a level only compares them with
 * its threshold. The three times hold the start of the day, week and season the pass was last
 * reset for.
 */
interface Pass {
  point: number;
  claimed: number[];
  extraClaimed: number[];
  questClaimed: number[];
  dailyResetAt: number;
  weeklyResetAt: number;
  seasonalResetAt: number;
}
/**
 * The zeros differ from any current day or week, so the first currentPass call fills in both. The
 * season counts from the start of its first day, not from the exact time.
 */
const newPass = (): Pass => ({
  point: 0,
  claimed: [],
  extraClaimed: [],
  questClaimed: [],
  dailyResetAt: 0,
  weeklyResetAt: 0,
  seasonalResetAt: Calendar.startOfDay(Date.now()),
});
const passData = definePlayerData('battlePass', newPass);

const questConds = (type: BattlePassQuestType) =>
  resolve(BattlePassQuestConfig)
    .cfgs.filter((quest) => quest.type === type)
    .map(({ cond }) => cond);
// Daily and weekly counters get an end time. Seasonal ones get none, which is why startSeason
// deletes them itself.
registerCountedConds(() => questConds('daily'), Calendar.endOfDay);
registerCountedConds(() => questConds('weekly'), Calendar.endOfWeek);
registerCountedConds(() => questConds('seasonal'));

function startSeason(player: Player) {
  // Overwrites the fields of the saved object instead of replacing it, so a reference to the pass
  // that a caller already holds stays valid.
  Object.assign(passData(player), newPass());
  const { extraCond } = resolve(BattlePassConfig).cfg;
  const conds: readonly Cond[] = [...questConds('seasonal'), extraCond];
  // Seasonal quests start from zero, and the extra rewards must be paid for again. Daily and
  // weekly counters are left alone, since they end by themselves.
  for (const { valueId } of conds.flatMap(flattenCond)) delete counters(player)[valueId ?? ''];
}

// Check before every request whether the season has ended. Checking when the client loads the battle pass would be too
// late: the client loads the counters earlier, and would get those of the old season.
beforePlayerRequest((player) => {
  // No season has started yet: the first one starts when the player loads the battle pass.
  if (!player.parts.battlePass) return;
  // At the exact end time the old season still counts; it is replaced only after that.
  if (Date.now() > resolve(BattlePassConfig).seasonEnd(passData(player).seasonalResetAt)) startSeason(player);
});

/** Returns the player's battle pass, after resetting the quests of past days and weeks. */
function currentPass(player: Player) {
  const now = Date.now();
  const pass = passData(player);
  // Removes the claims of one quest type and keeps the others. Points already earned from them
  // stay.
  const resetQuests = (type: BattlePassQuestType) => {
    const quests = resolve(BattlePassQuestConfig);
    pass.questClaimed = pass.questClaimed.filter((id) => quests.cfg(id).type !== type);
  };
  const [day, week] = [Calendar.startOfDay(now), Calendar.startOfWeek(now)];
  // Compares with the stored start of the day, so several requests on one day reset only once.
  // From Monday to Tuesday the day differs but the week doesn't: daily claims go and weekly ones
  // stay.
  if (pass.dailyResetAt !== day) resetQuests('daily');
  if (pass.weeklyResetAt !== week) resetQuests('weekly');
  // Returns the saved pass itself, not a copy, so what the handlers push or add is kept.
  return Object.assign(pass, { dailyResetAt: day, weeklyResetAt: week });
}
const recordOf = (player: Player) => m.BattlePassPb.create({ ...currentPass(player) });

route(m.BattlePassDataRequest, (player) => m.BattlePassDataResponse.create({ pass: recordOf(player) }));

const findLevel = (id?: number | null) =>
  resolve(BattlePassLevelConfig).tryCfg(id) ?? refuse(ErrorCode.BATTLE_PASS_NOT_FOUND);

/**
 * Normal and extra rewards of a level are tracked in separate lists, so each can be claimed once.
 * Both need the same points. A refusal leaves the pass unchanged, and callers apply the reward
 * only after this returns.
 */
function markClaimed(
  pass: Pass,
  kind: 'claimed' | 'extraClaimed',
  { id, point }: { id: number; point: number },
) {
  if (pass[kind].includes(id)) refuse(ErrorCode.BATTLE_PASS_CLAIMED);
  if (pass.point < point) refuse(ErrorCode.BATTLE_PASS_POINT_NOT_ENOUGH);
  pass[kind].push(id);
}

route(m.BattlePassClaimRequest, (player, { id }) => {
  const level = findLevel(id);
  markClaimed(currentPass(player), 'claimed', level);
  return m.BattlePassClaimResponse.create({
    results: apply(player, CmdSource.BATTLE_PASS_CLAIM, level.gain),
  });
});

route(m.BattlePassExtraClaimRequest, (player, { id }) => {
  const level = findLevel(id);
  // Checked before markClaimed, so a player who hasn't paid doesn't use up the claim.
  if (!satisfies(player, resolve(BattlePassConfig).cfg.extraCond)) refuse(ErrorCode.CONDITION_NOT_SATISFIED);
  markClaimed(currentPass(player), 'extraClaimed', level);
  return m.BattlePassExtraClaimResponse.create({
    results: apply(player, CmdSource.BATTLE_PASS_CLAIM, level.extra),
  });
});

route(m.BattlePassQuestClaimRequest, (player, { id }) => {
  const quest = resolve(BattlePassQuestConfig).tryCfg(id) ?? refuse(ErrorCode.BATTLE_PASS_QUEST_NOT_FOUND);
  const pass = currentPass(player);
  // A daily or weekly quest can be claimed again once currentPass has dropped its id, provided its
  // condition is met anew.
  if (pass.questClaimed.includes(quest.id)) refuse(ErrorCode.BATTLE_PASS_QUEST_CLAIMED);
  if (!satisfies(player, quest.cond)) refuse(ErrorCode.CONDITION_NOT_SATISFIED);
  pass.questClaimed.push(quest.id);
  pass.point += quest.point;
  return m.BattlePassQuestClaimResponse.create({ pass: recordOf(player) });
});

route(m.BattlePassBuyRequest, (player, { point }) => {
  const count = requireValidCount(point);
  const pass = currentPass(player);
  // Refused as a whole, before anything is paid, rather than cut down to the points that still
  // fit. With 9 points and a maximum of 1500, 1491 can be bought but 1492 can't.
  if (pass.point + count > resolve(BattlePassLevelConfig).maxPoint) refuse(ErrorCode.BATTLE_PASS_MAX_POINT);
  const cost = multiplyCmds(resolve(BattlePassConfig).cfg.buyCost, count);
  const results = apply(player, CmdSource.BATTLE_PASS_BUY, cost);
  // Added only after the cost was applied, so a payment that throws gives no points.
  pass.point += count;
  return m.BattlePassBuyResponse.create({ results, pass: recordOf(player) });
});

route(m.BattlePassResetRequest, (player) => {
  const { resetMinDay, resetMinPoint } = resolve(BattlePassConfig).cfg;
  const pass = currentPass(player);
  // The difference has to exceed resetMinDay: with a value of 30, day 30 is still refused and day
  // 31 is allowed.
  if (Calendar.utcDaysDiff(pass.seasonalResetAt) <= resetMinDay) refuse(ErrorCode.BATTLE_PASS_RESET_COOLDOWN);
  if (pass.point < resetMinPoint) refuse(ErrorCode.BATTLE_PASS_RESET_POINT_NOT_ENOUGH);
  // Points and claim lists are cleared, so rewards that were unlocked but not claimed are lost.
  startSeason(player);
  return m.BattlePassResetResponse.create({ pass: recordOf(player) });
});

route(m.BattlePassShopBuyRequest, (player, { cfgId, count }) => {
  // Goods come from the battle pass's own shop table. This handler neither reads nor changes the
  // pass.
  const goods =
    resolve(BattlePassShopConfig).tryCfg(cfgId) ?? refuse(ErrorCode.BATTLE_PASS_SHOP_CONFIG_NOT_FOUND);
  const source = CmdSource.BATTLE_PASS_SHOP_BUY;
  const results = sell(player, { shop: ShopType.battlePass, source, goods, count });
  return m.BattlePassShopBuyResponse.create({ results });
});
