import { resolve } from '@/core/container';
import { TimeFormat } from '@/i18n-shared/time-format';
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

const part = definePlayerData('dailyQuests', () => ({ day: 0, claimed: [] as number[] }));

/** What was claimed today. */
function claimedToday(player: Player) {
  const kept = part(player);
  const day = TimeFormat.startOfDay(Date.now());
  if (kept.day !== day) Object.assign(kept, { day, claimed: [] });
  return kept.claimed;
}

registerCountedConds(() => resolve(DailyQuestConfig).cfgs.map(({ cond }) => cond), TimeFormat.endOfDay);

function questOf(player: Player, { id, cond }: DailyQuestCfg) {
  const open = satisfies(player, cond) ? ClaimStatus.claimable : ClaimStatus.active;
  const status = claimedToday(player).includes(id) ? ClaimStatus.claimed : open;
  return DailyQuestPb.create({ id: String(id), cfgId: id, status });
}

route(DailyQuestListRequest, (player) =>
  DailyQuestListResponse.create({
    quests: resolve(DailyQuestConfig).cfgs.map((cfg) => questOf(player, cfg)),
  }),
);

route(DailyQuestClaimRequest, (player, { cfgId }) => {
  const cfg = resolve(DailyQuestConfig).tryCfg(cfgId) ?? refuse(ErrorCode.DAILY_QUEST_NOT_FOUND);
  const { status } = questOf(player, cfg);
  if (status === ClaimStatus.claimed) refuse(ErrorCode.DAILY_QUEST_IS_CLAIMED);
  if (status !== ClaimStatus.claimable) refuse(ErrorCode.DAILY_QUEST_IS_NOT_ACHIEVED);
  claimedToday(player).push(cfg.id);
  const done = DailyQuestConfig.isMilestone(cfg) ? [] : cmdCountAction(CondType.dailyQuest);
  const results = apply(player, CmdSource.DAILY_QUEST_CLAIM, cfg.gain, done);
  return DailyQuestClaimResponse.create({ results, quest: questOf(player, cfg) });
});
