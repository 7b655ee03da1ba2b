/*
 * Players fight or claim the highest trial stage that they have unlocked, with a limited number of
 * attempts a day for each trial type. Both routes go through the same check of feature, type,
 * stage and attempts, then apply the stage's gain together with commands that count the attempt.
 * Attempts are counted by the command handler here, not by the routes themselves. The daily counts
 * have no timer: they are reset when the data is first read after the day has ended, so code must
 * reach them through `trial`.
 */
import { BattleMetaTrialPb } from '@/alias/battle';
import { CmdTrialTimesResultPb } from '@/alias/cmd-results';
import { CmdTrialTimesPb } from '@/alias/commands';
import { Calendar } from '@/core/calendar';
import { resolve } from '@/core/container';
import {
  TrialBuyTimesRequest,
  TrialBuyTimesResponse,
  TrialChallengeRequest,
  TrialChallengeResponse,
  TrialClaimRequest,
  TrialClaimResponse,
  TrialDataRequest,
  TrialDataResponse,
  TrialPb,
} from '@/modes/trial/messages';
import { TRIAL_TYPES, TrialConfig, type TrialType } from '@/modes/trial/tables/trial-config';
import { TrialStageConfig } from '@/modes/trial/tables/trial-stages';
import { addVipBonus } from '@/player/vip/vip-bonus';
import {
  BattleParty,
  CmdSource,
  CmdType,
  CondType,
  ErrorCode,
  FeatureType,
  PrivilegeType,
} from '@/proto-enums';
import { multiplyCmds } from '@/rules/commands';
import { FeatureTable } from '@/rules/features/feature-table';
import { cmdCountAction } from '../../rules/action-counters';
import { requireValidCount } from '../../rules/amounts';
import { requireCond, satisfies } from '../../rules/conditions';
import { apply, onCommand } from '../../rules/engine';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData } from '../../world/world';
import { fightMobs } from '../battle/fight-mobs';

/**
 * Builds new objects on each call, so that players never share their counts.
 */
const newDay = () => ({ times: { 1: 0, 2: 0, 3: 0 }, bought: { 1: 0, 2: 0, 3: 0 } });
/**
 * With `resetAt` at 0, the first read counts as a new day and sets the real end of the day.
 */
const trialData = definePlayerData('trial', () => ({
  ...newDay(),
  stages: { 1: 0, 2: 0, 3: 0 },
  resetAt: 0,
}));

/** Returns the trial data of the player. On a new day, resets the daily counts first. */
function trial(player: Player) {
  const own = trialData(player);
  const now = Date.now();
  // This replaces the `times` and `bought` objects, so a reference kept from before the reset
  // would no longer change the stored data. `stages` isn't part of `newDay` and survives.
  if (now > own.resetAt) Object.assign(own, newDay(), { resetAt: Calendar.endOfDay(now) });
  return own;
}

const recordOf = (player: Player) => {
  const { times, bought, stages, resetAt } = trial(player);
  return TrialPb.create({
    stage1: stages[1],
    times1: times[1],
    buyTimes1: bought[1],
    stage2: stages[2],
    times2: times[2],
    buyTimes2: bought[2],
    stage3: stages[3],
    times3: times[3],
    buyTimes3: bought[3],
    resetAt,
  });
};

// Returns the new total rather than the change. A missing `value` adds nothing.
onCommand(CmdTrialTimesPb, (player, { trialType, value }) => {
  const { times } = trial(player);
  const type = trialType as TrialType;
  times[type] += value ?? 0;
  return CmdTrialTimesResultPb.create({ trialType: type, value: times[type] });
});

/** Returns the highest unlocked stage. Refuses the request if the player has no attempts left. */
function requireStage(player: Player, trialType?: number | null) {
  requireCond(player, resolve(FeatureTable).cfg(FeatureType.trial).cond);
  // The type comes from the client. A missing or unknown one is refused here, before it is used as
  // a key.
  const type = TRIAL_TYPES.find((each) => each === trialType) ?? refuse(ErrorCode.BAD_REQUEST);
  const { cfg, enabled } = resolve(TrialStageConfig).pick(type, (cond) => satisfies(player, cond));
  // If the picked stage isn't enabled, its own condition is checked again to refuse with the error
  // that fits that condition.
  if (!enabled) requireCond(player, cfg.cond);
  const { times, bought } = trial(player);
  // Bought attempts raise the limit instead of lowering the used count. With 2 free and 2 bought
  // attempts, the request is refused once `times` is 4.
  if (times[type] >= resolve(TrialConfig).cfg.freeTimes + bought[type])
    refuse(ErrorCode.TRIAL_TIMES_INSUFFICIENT);
  return cfg;
}

/**
 * Adds one to the daily attempts of this type and also to the general counters for `trialTimes`
 * actions.
 */
const cmdUseAttempt = (trialType: TrialType) => [
  { type: CmdType.trialTimes, trialType, value: 1 },
  ...cmdCountAction(CondType.trialTimes),
];

route(TrialDataRequest, (player) => TrialDataResponse.create({ trial: recordOf(player) }));

route(TrialChallengeRequest, (player, { type, stage }) => {
  const cfg = requireStage(player, type);
  // The client can't choose a stage: it must name the one that the server has picked.
  if (stage !== cfg.id) refuse(ErrorCode.BAD_REQUEST);
  const meta = BattleMetaTrialPb.create({ trialType: cfg.type, stage: cfg.id });
  const battle = fightMobs(player, meta, cfg.mob);
  // A defeat ends here, before the stage is recorded or an attempt is used, so the player can try
  // again.
  if (battle.winner !== BattleParty.ATK) return TrialChallengeResponse.create({ battle });
  trial(player).stages[cfg.type] = cfg.id;
  // A victory gives twice the reward of a claim without a battle.
  const gain = multiplyCmds(cfg.gain, 2);
  const results = apply(player, CmdSource.TRIAL_CHALLENGE, gain, cmdUseAttempt(cfg.type));
  return TrialChallengeResponse.create({ battle, results });
});

// Gives the single gain without a battle. It leaves the recorded stage as it is, since only a
// victory sets that.
route(TrialClaimRequest, (player, { type }) => {
  const cfg = requireStage(player, type);
  const results = apply(player, CmdSource.TRIAL_CLAIM, cfg.gain, cmdUseAttempt(cfg.type));
  return TrialClaimResponse.create({ results, trial: recordOf(player) });
});

route(TrialBuyTimesRequest, (player, { type: trialType, count }) => {
  const type = TRIAL_TYPES.find((each) => each === trialType) ?? refuse(ErrorCode.BAD_REQUEST);
  const more = requireValidCount(count);
  const { buyCosts, maxBuyTimes } = resolve(TrialConfig).cfg;
  // The VIP level can raise the configured maximum.
  const limit = addVipBonus(player.profile.vipLevel, PrivilegeType.trialBuyTimes, maxBuyTimes);
  const { bought } = trial(player);
  if (bought[type] + more > limit) refuse(ErrorCode.TRIAL_BUY_TIMES_LIMIT);
  // Repeats the price once for each attempt: 2 attempts at 50 diamonds cost 100.
  const cost = Array.from({ length: more }, () => buyCosts[type]).flat();
  const results = apply(player, CmdSource.TRIAL_BUY_TIMES, cost);
  // Counted only after the payment, so a purchase that `apply` refuses leaves the limit unchanged.
  bought[type] += more;
  return TrialBuyTimesResponse.create({ results, trial: recordOf(player) });
});
