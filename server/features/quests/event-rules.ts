/*
 * Defines, per event type, how a claim is checked and recorded and how progress is turned into a
 * message. `event.ts` picks the entry by type, runs `updateProgress` if there is one, then calls
 * `claim`, which changes the shared `EventState` in place and returns commands. Items and counters
 * change when the caller applies those commands. A refusal ends the claim by throwing, so the
 * checks stand before the step that records it.
 */
import { Calendar } from '@/core/calendar';
import { CondType, ErrorCode, EventType } from '@/proto-enums';
import {
  BeginnerSummonPb,
  CheckInPb,
  DailyPaySumPb,
  DailyValuePackPb,
  EventDataPb,
  FreeMonthlyPassTrialPb,
  LevelingFundPb,
  MonthlyPassPb,
  PayDaysPb,
  PaySumPb,
  PlayTimePb,
  SevenDayQuestPb,
  SevenDayValuePackPb,
  SummonScrollRefundPb,
  TimedExchangePb,
  TimedLevelingPb,
  TimedPaySumPb,
  ValuePackPb,
} from '@/quests/event/messages';
import { CheckInEventData } from '@/quests/event/models/check-in-data';
import { CHECK_IN_DAYS } from '@/quests/event/tables/check-in';
import type { EventCfg, StageCfg } from '@/quests/event/tables/event-cfg';
import { EXTRA_STAGE } from '@/quests/event/tables/leveling-fund';
import { type Cmd, cmdAddItem, cmdCondValue, multiplyCmds } from '@/rules/commands';
import type { Cond } from '@/rules/conditions';
import { condPaidId } from '@/rules/conditions';
import { satisfies, readCondValue } from '../../rules/conditions';
import { counters } from '../../rules/owned';
import { refuse } from '../../world/refusal';
import type { Player } from '../../world/world';

/** A player's progress in an event. Each event type uses only some of these fields. */
export interface EventState {
  /**
   * Compared with the start of the event's time window; an older state is replaced by a new one.
   */
  createdAt: number;
  updatedAt: number;
  claimed: number[];
  /**
   * 0 until it is set. `claimEventReward` takes any other value as claimed, while check-in
   * compares it with today.
   */
  claimedAt: number;
  /** Number of claims and time of the last one, by stage id. */
  counts: Record<number, { count: number; at: number }>;
  /** The player's progress. Depending on the event, it counts for example checked-in days or days with a payment. */
  reached: number;
  reachedAt: number;
  round: number;
}

export const newEventState = (): EventState => ({
  createdAt: Date.now(),
  updatedAt: Date.now(),
  claimed: [],
  claimedAt: 0,
  counts: {},
  reached: 0,
  reachedAt: 0,
  round: 0,
});

/**
 * `count` matters to `timedExchange` alone; the other rules pay the reward once, whatever number
 * is passed.
 */
interface Rules<T extends EventType> {
  toPb(state: EventState): EventDataPb;
  /** Marks a reward as claimed and returns its cost and gain. */
  claim(player: Player, state: EventState, cfg: EventCfg<T>, stageId: number, count: number): readonly Cmd[];
  /** Called each time before the state is read. */
  updateProgress?(player: Player, state: EventState, cfg: EventCfg<T>): void;
}

const refuseNotAchieved = () => refuse(ErrorCode.EVENT_IS_NOT_ACHIEVED);
/**
 * Refuses unknown ids, so an id that reaches `claimed` through `claimStage` belongs to a
 * configured stage. That lets other rules compare `claimed.length` with the number of stages.
 */
const findStage = <S extends { id: number }>(stages: readonly S[], id: number) =>
  stages.find((stage) => stage.id === id) ?? refuse(ErrorCode.EVENT_STAGE_NOT_FOUND);

/**
 * Refuses a repeated id before it looks at the condition, and records the id once both checks
 * pass. `payDays` passes no `cond` because it has already compared the stage with `reached`.
 */
function claimOnce(player: Player, { claimed }: EventState, id: number, cond?: Cond) {
  if (claimed.includes(id)) refuse(ErrorCode.EVENT_IS_CLAIMED);
  if (!satisfies(player, cond)) refuseNotAchieved();
  claimed.push(id);
}

/** Claims the reward of the whole event, not of a stage. */
function claimEventReward(state: EventState, isAchieved: boolean) {
  if (state.claimedAt) refuse(ErrorCode.EVENT_IS_CLAIMED);
  if (!isAchieved) refuseNotAchieved();
  state.claimedAt = Date.now();
}

const claimStage = (player: Player, state: EventState, cfgs: readonly StageCfg[], id: number) => {
  const { cond, gain } = findStage(cfgs, id);
  claimOnce(player, state, id, cond);
  return gain;
};

/** Returns the rules of an event with several stages. The reward of each stage can be claimed once. */
const stagedEvent = (toPb: (claimed: number[]) => EventDataPb) => ({
  // Copies the list so that later claims don't alter a message that has already been built.
  toPb: ({ claimed }: EventState) => toPb([...claimed]),
  claim: (player: Player, state: EventState, { cfgs }: { cfgs: readonly StageCfg[] }, stageId: number) =>
    claimStage(player, state, cfgs, stageId),
});

const levelingFund = stagedEvent((claimed) => LevelingFundPb.create({ claimed }));
const paySum = stagedEvent((claimed) => PaySumPb.create({ claimed }));

const countsOf = ({ counts }: EventState) =>
  Object.entries(counts).map(([id, { count, at }]) => ({ id: Number(id), count, at }));

/**
 * `event.ts` uses the entry without a check for undefined, so an event type in the configuration
 * needs an entry here.
 */
export const EVENT_RULES: { readonly [T in EventType]?: Rules<T> } = {
  [EventType.dailyPaySum]: stagedEvent((claimed) => DailyPaySumPb.create({ claimed })),
  [EventType.dailyValuePack]: stagedEvent((claimed) => DailyValuePackPb.create({ claimed })),
  [EventType.playTime]: stagedEvent((claimed) => PlayTimePb.create({ claimed })),
  [EventType.timedLeveling]: stagedEvent((claimed) => TimedLevelingPb.create({ claimed })),
  [EventType.timedPaySum]: stagedEvent((claimed) => TimedPaySumPb.create({ claimed })),

  [EventType.paySum]: {
    ...paySum,
    claim(player, state, cfg, stageId) {
      const gain = paySum.claim(player, state, cfg, stageId);
      if (state.claimed.length < cfg.cfgs.length) return gain;
      // Start the next round. Payments beyond the last stage count for the new round.
      state.claimed = [];
      // Subtracts the last stage's target from the counter instead of clearing it. With a target
      // of 500 and 512 counted, 12 remain for the next round.
      const { valueId, target } = cfg.cfgs.at(-1)!.cond;
      return [...gain, cmdCondValue(CondType.vipExp, valueId!, -target!)];
    },
  },

  [EventType.levelingFund]: {
    ...levelingFund,
    claim(player, state, cfg, stageId) {
      // The id of an extra stage is the id of its base stage plus `EXTRA_STAGE`, and the base
      // stage must be claimed first. The check of the stage's own condition follows in the shared
      // rules.
      if (stageId >= EXTRA_STAGE && !state.claimed.includes(stageId - EXTRA_STAGE)) refuseNotAchieved();
      return levelingFund.claim(player, state, cfg, stageId);
    },
  },

  [EventType.beginnerSummon]: {
    toPb: ({ claimed, claimedAt }) => BeginnerSummonPb.create({ claimed: [...claimed], claimedAt }),
    claim(player, state, { cfgs, finalGain }, stageId) {
      // Stage 0 stands for the final reward, which requires that all stages are claimed.
      if (stageId) return claimStage(player, state, cfgs, stageId);
      claimEventReward(state, state.claimed.length === cfgs.length);
      return finalGain;
    },
  },

  [EventType.checkIn]: {
    toPb: ({ reached, claimedAt, round }) =>
      CheckInPb.create({ claimedId: reached, claimedAt, index: round }),
    updateProgress(_player, state) {
      // A finished round stays as it is for the rest of the day. The first read on a later day
      // starts the next one, so the player sees the full round until then.
      if (state.reached < CHECK_IN_DAYS || Calendar.isToday(state.claimedAt)) return;
      Object.assign(state, { reached: 0, round: state.round + 1 });
    },
    claim(_player, state, cfg, stageId) {
      // Stages are claimed strictly in order, one per calendar day. With `reached` at 4 and no
      // claim today, stage 4 counts as claimed, 5 is accepted and 6 is not achieved.
      if (stageId <= state.reached || Calendar.isToday(state.claimedAt)) refuse(ErrorCode.EVENT_IS_CLAIMED);
      if (stageId !== state.reached + 1) refuseNotAchieved();
      Object.assign(state, { reached: stageId, claimedAt: Date.now() });
      return CheckInEventData.getGain(cfg, 0, state.round, stageId);
    },
  },

  [EventType.monthlyPass]: {
    toPb: (state) =>
      MonthlyPassPb.create({
        stages: countsOf(state).map(({ id, count, at }) => ({ id, claimedDays: count, claimedAt: at })),
      }),
    claim(player, { counts }, { cfgs }, stageId) {
      const { paymentId, days, gain } = findStage(cfgs, stageId);
      const claims = (counts[stageId] ??= { count: 0, at: 0 });
      if (Calendar.isToday(claims.at)) refuse(ErrorCode.EVENT_IS_CLAIMED);
      // Each payment allows `days` more claims. With 30 days and a value of 2, the 60th claim
      // passes and the 61st is refused. Days without a claim aren't lost, because claims are
      // counted, not dates.
      if (claims.count >= days * readCondValue(player, condPaidId('>=', paymentId, 1))) refuseNotAchieved();
      Object.assign(claims, { count: claims.count + 1, at: Date.now() });
      return gain;
    },
  },

  [EventType.payDays]: {
    toPb: ({ claimed, reached, reachedAt }) =>
      PayDaysPb.create({ claimed: [...claimed], achievedDays: reached, achievedAt: reachedAt }),
    updateProgress(player, state, { cond }) {
      // This counter expires daily (see `DAILY_EVENTS` in `event.ts`), and its expiry tells the
      // day of the payment.
      const paid = counters(player)[cond.valueId!];
      if (!paid || paid.value < cond.target!) return;
      // `expiresAt` is the last millisecond of the day on which the player paid.
      const paidDay = Calendar.startOfDay(paid.expiresAt ?? 0);
      // Counts a day once, however often the state is read. A counter without an expiry falls on
      // day 0 and is never counted.
      if (paidDay <= Calendar.startOfDay(state.reachedAt)) return;
      Object.assign(state, { reached: state.reached + 1, reachedAt: paid.expiresAt });
    },
    claim(player, state, { cfgs }, stageId) {
      const { gain } = findStage(cfgs, stageId);
      if (stageId > state.reached) refuseNotAchieved();
      claimOnce(player, state, stageId);
      // `reachedAt` stays as it is, so the payment day that completed this round isn't counted
      // again for the next one.
      if (state.claimed.length === cfgs.length) Object.assign(state, { claimed: [], reached: 0 });
      return gain;
    },
  },

  [EventType.sevenDayQuest]: {
    toPb: ({ claimed, reached }) => SevenDayQuestPb.create({ claimed: [...claimed], completion: reached }),
    claim(player, state, { cfgs, packCfgs, completionCfgs }, stageId) {
      // Packs and quests share the `claimed` list, so their ids must not overlap.
      const pack = packCfgs.find(({ id }) => id === stageId);
      if (pack) return [...pack.cost, ...claimStage(player, state, packCfgs, stageId)];
      if (stageId) return claimStage(player, state, cfgs, stageId);
      // `reached` is the index of the next tier. Past the last tier there is no entry, which is
      // refused as already claimed.
      const tier = completionCfgs[state.reached] ?? refuse(ErrorCode.EVENT_IS_CLAIMED);
      // Counts quest ids alone, because `claimed` also contains packs.
      if (cfgs.filter(({ id }) => state.claimed.includes(id)).length < tier.count) refuseNotAchieved();
      state.reached++;
      return tier.gain;
    },
  },

  [EventType.sevenDayValuePack]: {
    toPb: ({ claimed }) => SevenDayValuePackPb.create({ claimed: [...claimed] }),
    claim: (player, state, { cfgs }, stageId) => [
      ...findStage(cfgs, stageId).cost,
      ...claimStage(player, state, cfgs, stageId),
    ],
  },

  [EventType.timedExchange]: {
    toPb: (state) =>
      TimedExchangePb.create({ stages: countsOf(state).map(({ id, count }) => ({ id, count })) }),
    claim(_player, { counts }, { cfgs }, stageId, count) {
      const { limit, cost, gain } = findStage(cfgs, stageId);
      const claims = (counts[stageId] ??= { count: 0, at: 0 });
      // Checks the whole amount at once: with a limit of 15 and 14 used, 2 more are refused and
      // nothing is exchanged.
      if (claims.count + count > limit) refuse(ErrorCode.EVENT_EXCHANGE_LIMIT);
      claims.count += count;
      return [...multiplyCmds(cost, count), ...multiplyCmds(gain, count)];
    },
  },

  [EventType.valuePack]: {
    toPb: (state) => ValuePackPb.create({ stages: countsOf(state).map(({ id, count }) => ({ id, count })) }),
    claim(player, { counts }, { cfgs }, stageId) {
      const { limit, cond, gain } = findStage(cfgs, stageId);
      const claims = (counts[stageId] ??= { count: 0, at: 0 });
      if (claims.count >= limit) refuse(ErrorCode.EVENT_CLAIMED_LIMIT);
      if (!satisfies(player, cond)) refuseNotAchieved();
      claims.count++;
      return gain;
    },
  },

  [EventType.summonScrollRefund]: {
    toPb: ({ claimedAt, reached }) => SummonScrollRefundPb.create({ claimed: claimedAt > 0, count: reached }),
    claim(player, state, { factor, condRefer }) {
      // Rounds up, so a value of 5 at a factor of 0.5 gives 3. A value of 0 gives no scrolls,
      // which is refused below.
      const scrolls = Math.ceil(readCondValue(player, condRefer) * factor);
      claimEventReward(state, scrolls > 0);
      state.reached = scrolls;
      return [cmdAddItem(10_011, scrolls)];
    },
  },

  [EventType.freeMonthlyPassTrial]: {
    toPb: ({ claimedAt }) => FreeMonthlyPassTrialPb.create({ claimed: claimedAt > 0 }),
    claim(_player, state) {
      claimEventReward(state, true);
      return [cmdAddItem(20_023, 1)];
    },
  },

  [EventType.referralRewards]: {
    toPb: () => EventDataPb.create({}),
    claim: () => refuse(ErrorCode.EVENT_STAGE_NOT_FOUND),
  },
};
