/*
 * Lists daily quests and pays their rewards. Both routes work out a quest's status on demand from
 * the player's claimed ids and the quest's condition, so no status is stored. The counters behind
 * the conditions expire at the end of the day, and the claimed list is renewed at the first access
 * on another day, so both start afresh.
 */
import { Calendar } from '@/core/calendar';
import { resolve } from '@/core/container';
import { ClaimStatus, CmdSource, CondType, ErrorCode } from '@/proto-enums';
import {
  DailyQuestClaimRequest,
  DailyQuestClaimResponse,
  DailyQuestListRequest,
  DailyQuestListResponse,
  DailyQuestPb,
} from '@/quests/daily/messages';
import { type DailyQuestCfg, DailyQuestConfig } from '@/quests/daily/tables/daily-quests';
import { registerCountedConds, cmdCountAction } from '../../rules/action-counters';
import { satisfies } from '../../rules/conditions';
import { apply } from '../../rules/engine';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData } from '../../world/world';

const dailyQuestData = definePlayerData('dailyQuests', () => ({ day: 0, claimed: [] as number[] }));

/**
 * Returns the stored array itself, not a copy, so the claim route can push to it. No timer clears
 * the list: the first request on a new day replaces it. With `day: 0`, a new player's first access
 * takes the same path.
 */
function claimedToday(player: Player) {
  const data = dailyQuestData(player);
  const today = Calendar.startOfDay(Date.now());
  if (data.day !== today) Object.assign(data, { day: today, claimed: [] });
  return data.claimed;
}

// Count the actions that the quests require. At the end of the day, all counts are reset.
registerCountedConds(() => resolve(DailyQuestConfig).cfgs.map(({ cond }) => cond), Calendar.endOfDay);

function statusOf(player: Player, { id, cond }: DailyQuestCfg) {
  // Checked first because the condition can still hold after the claim.
  if (claimedToday(player).includes(id)) return ClaimStatus.claimed;
  return satisfies(player, cond) ? ClaimStatus.claimable : ClaimStatus.active;
}

const questRecord = (player: Player, cfg: DailyQuestCfg) =>
  DailyQuestPb.create({ id: String(cfg.id), cfgId: cfg.id, status: statusOf(player, cfg) });

route(DailyQuestListRequest, (player) =>
  DailyQuestListResponse.create({
    quests: resolve(DailyQuestConfig).cfgs.map((cfg) => questRecord(player, cfg)),
  }),
);

route(DailyQuestClaimRequest, (player, { cfgId }) => {
  const cfg = resolve(DailyQuestConfig).tryCfg(cfgId) ?? refuse(ErrorCode.DAILY_QUEST_NOT_FOUND);
  const status = statusOf(player, cfg);
  if (status === ClaimStatus.claimed) refuse(ErrorCode.DAILY_QUEST_IS_CLAIMED);
  if (status !== ClaimStatus.claimable) refuse(ErrorCode.DAILY_QUEST_IS_NOT_ACHIEVED);
  // Must come before `questRecord` below, which reads this list to report the quest as claimed.
  claimedToday(player).push(cfg.id);
  // Milestones require a number of claimed quests, but don't count as quests themselves.
  const counted = DailyQuestConfig.isMilestone(cfg) ? [] : cmdCountAction(CondType.dailyQuest);
  const results = apply(player, CmdSource.DAILY_QUEST_CLAIM, cfg.gain, counted);
  return DailyQuestClaimResponse.create({ results, quest: questRecord(player, cfg) });
});
