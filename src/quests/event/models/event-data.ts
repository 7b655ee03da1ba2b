/*
 * Holds the models for the player's progress in most kinds of event. Each constructor joins the
 * config entries with what the server recorded about them, usually by id, and builds stage
 * objects. Most statuses are getters that combine the stages' statuses on demand, so they follow
 * the condition store and the server clock without a new record. Claims don't change a model: the
 * claimed ids and counts are readonly and come from the record passed to the constructor.
 */
import { attentionKeys } from '@/attention/attention-keys';
import { attentionService } from '@/attention/attention-service';
import { makeFieldsObservable } from '@/core/observable-fields';
import { ClaimStatus, EventType } from '@/proto-enums';
import { ClaimStatusRules } from '@/rules/claim-status';
import { conditionStore } from '@/rules/condition-store';
import type {
  BeginnerSummonPb,
  FreeMonthlyPassTrialPb,
  MonthlyPassPb,
  PayDaysPb,
  SevenDayQuestPb,
  SummonScrollRefundPb,
  TimedExchangePb,
  ValuePackPb,
} from '../messages';
import type { DayPackCfg, EventCfg, StageCfg } from '../tables/event-cfg';
import { EXTRA_STAGE } from '../tables/leveling-fund';
import {
  EventStage,
  MonthlyPassStage,
  PackStage,
  TimedExchangeStage,
  ValuePackStage,
  isToday,
} from './stages';

/**
 * Fields can be absent or null here, which is why the constructors below replace them with 0,
 * false or an empty result.
 */
export type PartialRecord<T> = { [K in keyof T]?: T[K] | null };
type Claimed = PartialRecord<{ claimed: number[] }>;

/** The server's record can have another event type. In some types, `claimed` is a boolean. */
const isClaimed = ({ claimed }: Claimed, id: number) => Array.isArray(claimed) && claimed.includes(id);

/**
 * The config decides which stages exist and in which order. Claimed ids without a config entry are
 * ignored.
 */
const stagesOf = <C extends StageCfg>(cfgs: readonly C[], record: Claimed) =>
  cfgs.map((cfg) => new EventStage(cfg, isClaimed(record, cfg.id)));
const packsOf = (cfgs: readonly DayPackCfg[], record: Claimed) =>
  cfgs.map((cfg) => new PackStage(cfg, isClaimed(record, cfg.id)));

/**
 * Returns undefined if there is no list or no entry with this id. Callers treat that as no
 * progress.
 */
const findRecord = <R extends { id?: number | null }>(records: readonly R[] | null | undefined, id: number) =>
  records?.find((record) => record.id === id);

/**
 * The constructor asks only for `cfgs`, so several event types with plain stages can share this
 * class.
 */
export class StagedEventData {
  readonly stages: readonly EventStage[];

  constructor(cfg: { cfgs: readonly StageCfg[] }, record: Claimed) {
    this.stages = stagesOf(cfg.cfgs, record);
    makeFieldsObservable(this);
  }

  get status() {
    return ClaimStatusRules.merge(this.stages);
  }
}

/** After claiming the rewards of all stages, the player can claim a final reward. */
export class BeginnerSummonEventData {
  readonly stages: readonly EventStage[];
  private readonly claimedAt: number;

  constructor(cfg: EventCfg<EventType.beginnerSummon>, record: PartialRecord<BeginnerSummonPb>) {
    this.stages = stagesOf(cfg.cfgs, record);
    this.claimedAt = record.claimedAt ?? 0;
    makeFieldsObservable(this);
  }

  /**
   * `claimedAt` 0 means that the final reward hasn't been claimed. The stages count by their
   * `claimed` flag, so a stage that is merely claimable still blocks the final reward.
   */
  get finalStatus() {
    return ClaimStatusRules.status(
      this.stages.every(({ claimed }) => claimed),
      this.claimedAt !== 0,
    );
  }
  get status() {
    // The final reward joins the merge as if it were one more stage, so it also shows up in the
    // event's status.
    return ClaimStatusRules.merge([...this.stages, { status: this.finalStatus }]);
  }
}

export class FreeMonthlyPassTrialEventData {
  readonly status: ClaimStatus;

  constructor(_cfg: unknown, { claimed }: PartialRecord<FreeMonthlyPassTrialPb>) {
    // There is no condition to meet, so only the claim matters. This is computed once, unlike the
    // getters in the other models.
    this.status = ClaimStatusRules.status(true, claimed);
  }
}

/** Each level has a basic reward, and an extra one for players who have bought the fund. */
export class LevelingFundLevel {
  constructor(
    readonly id: number,
    readonly basic: EventStage,
    readonly extra: EventStage,
  ) {
    makeFieldsObservable(this);
  }

  get status() {
    return ClaimStatusRules.merge([this.basic, this.extra]);
  }
}

export class LevelingFundEventData {
  readonly stages: readonly LevelingFundLevel[];

  constructor(cfg: EventCfg<EventType.levelingFund>, record: Claimed) {
    // Basic and extra rewards come in one config list and share one list of claimed ids. The map
    // lets each basic stage find its partner by id.
    const stages = new Map(stagesOf(cfg.cfgs, record).map((stage) => [stage.cfg.id, stage]));
    // Ids below `EXTRA_STAGE` are the basic rewards. Sorting by id puts the levels in ascending
    // order whatever the order of the config.
    this.stages = [...stages.values()]
      .filter((stage) => stage.cfg.id < EXTRA_STAGE)
      .toSorted((a, b) => a.cfg.id - b.cfg.id)
      .map((basic) => {
        const { id } = basic.cfg;
        // The extra reward of level 5 has the id `EXTRA_STAGE` + 5. Each basic id needs such a
        // partner in the config, because `status` merges both.
        return new LevelingFundLevel(id, basic, stages.get(EXTRA_STAGE + id)!);
      });
    makeFieldsObservable(this);
  }

  get status() {
    return ClaimStatusRules.merge(this.stages);
  }
}

export class MonthlyPassEventData {
  readonly stages: readonly MonthlyPassStage[];

  constructor(cfg: EventCfg<EventType.monthlyPass>, { stages }: PartialRecord<MonthlyPassPb>) {
    // A pass without a record starts with no claimed days.
    this.stages = cfg.cfgs.map((pass) => new MonthlyPassStage(pass, findRecord(stages, pass.id)));
    makeFieldsObservable(this);
  }

  get status() {
    return ClaimStatusRules.merge(this.stages);
  }
}

type PayDayCfg = EventCfg<EventType.payDays>['cfgs'][number];

/**
 * Keeps a reference to its event instead of a number, so its status follows `achievedDays` when a
 * purchase is made or the day changes.
 */
export class PayDaysStage {
  constructor(
    private readonly data: PayDaysEventData,
    readonly cfg: PayDayCfg,
    readonly claimed: boolean,
  ) {
    makeFieldsObservable(this);
  }

  get status() {
    // The id doubles as the number of days required: the stage with id 3 opens when `achievedDays`
    // reaches 3.
    return ClaimStatusRules.status(this.cfg.id <= this.data.achievedDays, this.claimed);
  }
}

/** Counts the days on which the player has bought something. */
export class PayDaysEventData {
  readonly stages: readonly PayDaysStage[];
  private readonly countedDays: number;
  private readonly countedAt: number;

  constructor(
    private readonly cfg: EventCfg<EventType.payDays>,
    { claimed, achievedAt, achievedDays }: PartialRecord<PayDaysPb>,
  ) {
    this.countedDays = achievedDays ?? 0;
    this.countedAt = achievedAt ?? 0;
    // The stages receive `this` before the constructor has finished. That works because they only
    // store it and read `achievedDays` later, in their `status` getter.
    this.stages = cfg.cfgs.map((day) => new PayDaysStage(this, day, isClaimed({ claimed }, day.id)));
    makeFieldsObservable(this);
  }

  /** Includes today's purchase even if the server hasn't counted it yet. */
  get achievedDays() {
    // With 3 counted days, the last one yesterday, a purchase today gives 4. When the server then
    // counts it, `countedDays` is 4 and `countedAt` is today, so the result stays 4 and the day
    // isn't counted twice.
    const counts = !isToday(this.countedAt) && conditionStore.satisfy(this.cfg.cond);
    return this.countedDays + (counts ? 1 : 0);
  }
  /** Today's number in the series of days: 1 plus the number of earlier days on which the player bought something. */
  get currentDay() {
    // With 3 counted days, the last one yesterday, today is day 4 even before a purchase. After
    // the server has counted today, it is 4 + 0, so the number doesn't jump.
    return this.countedDays + (isToday(this.countedAt) ? 0 : 1);
  }
  get status() {
    return ClaimStatusRules.merge(this.stages);
  }
}

/** A pack that costs something causes no red dot after the player has seen it. */
function statusForRedDot({ cfg, status }: PackStage) {
  // Free packs have an empty `cost`, so they keep their red dot until they are claimed.
  const seen = cfg.cost.length > 0 && attentionService.isIgnored(attentionKeys.sevenDayValuePack(cfg.id));
  // Only a claimable status is lowered. The pack's own `status` isn't touched, so the player can
  // still claim a pack whose dot is gone.
  return seen && status === ClaimStatus.claimable ? ClaimStatus.active : status;
}

export class SevenDayQuestEventData {
  readonly stages: readonly EventStage<EventCfg<EventType.sevenDayQuest>['cfgs'][number]>[];
  readonly packStages: readonly PackStage[];
  /** Number of claimed extra rewards. Players get one for every ten claimed quests. */
  readonly completion: number;

  constructor(cfg: EventCfg<EventType.sevenDayQuest>, record: PartialRecord<SevenDayQuestPb>) {
    this.stages = stagesOf(cfg.cfgs, record);
    // Quests and packs look up their ids in the same `claimed` list, so a quest and a pack must
    // not share an id.
    this.packStages = packsOf(cfg.packCfgs, record);
    this.completion = record.completion ?? 0;
    makeFieldsObservable(this);
  }

  get claimedCount() {
    return this.stages.filter(({ claimed }) => claimed).length;
  }
  get status() {
    return this.statusOf(this.stages, this.packStages);
  }

  /** The quests and packs of a day, claimable ones first. */
  ofDay(day: number) {
    // The result holds the same stage objects as the full lists, only filtered and sorted. A day
    // without entries gives two empty lists.
    return {
      quests: ClaimStatusRules.sortByStatus(this.stages.filter(({ cfg }) => cfg.day === day)),
      packs: ClaimStatusRules.sortByStatus(this.packStages.filter(({ cfg }) => cfg.day === day)),
    };
  }
  statusByDay(day: number) {
    const { quests, packs } = this.ofDay(day);
    return this.statusOf(quests, packs);
  }

  /**
   * Shared by the whole event and a single day, so both treat packs that the player has seen in
   * the same way. The quests are merged from stage objects, while the packs are first mapped to
   * their adjusted statuses.
   */
  private statusOf(quests: SevenDayQuestEventData['stages'], packs: readonly PackStage[]) {
    return ClaimStatusRules.mergeStatus([ClaimStatusRules.merge(quests), ...packs.map(statusForRedDot)]);
  }
}

export class SevenDayValuePackEventData {
  readonly stages: readonly PackStage[];

  constructor(cfg: EventCfg<EventType.sevenDayValuePack>, record: Claimed) {
    this.stages = packsOf(cfg.cfgs, record);
    makeFieldsObservable(this);
  }

  get status() {
    return ClaimStatusRules.mergeStatus(this.stages.map(statusForRedDot));
  }
}

export class SummonScrollRefundEventData {
  private readonly claimed: boolean;
  private readonly refunded: number;

  constructor(
    private readonly cfg: EventCfg<EventType.summonScrollRefund>,
    { claimed, count }: PartialRecord<SummonScrollRefundPb>,
  ) {
    this.claimed = !!claimed;
    this.refunded = count ?? 0;
    makeFieldsObservable(this);
  }

  get count() {
    const { condRefer, factor } = this.cfg;
    // Before the claim, the count follows the live condition value and is rounded up: a value of 7
    // with a factor of 0.5 gives 4. After the claim, the server's number is used, so later changes
    // of the value have no effect.
    return this.claimed ? this.refunded : Math.ceil(conditionStore.getValue(condRefer) * factor);
  }
  get status() {
    // A refund of 0 doesn't meet the condition for a claim.
    return ClaimStatusRules.status(this.count > 0, this.claimed);
  }
}

export class TimedExchangeEventData {
  readonly stages: readonly TimedExchangeStage[];
  /**
   * Stays active whatever the offers are, so exchanges never make this event claimable through its
   * status. Callers that want to know about open offers use `hasExchangeableStage`.
   */
  readonly status = ClaimStatus.active;

  constructor(cfg: EventCfg<EventType.timedExchange>, { stages }: PartialRecord<TimedExchangePb>) {
    this.stages = cfg.cfgs.map(
      (offer) => new TimedExchangeStage(offer, findRecord(stages, offer.id)?.count ?? 0),
    );
  }

  hasExchangeableStage() {
    return this.stages.some(({ isExchangeable }) => isExchangeable);
  }
}

export class ValuePackEventData {
  readonly stages: readonly ValuePackStage[];

  constructor(cfg: EventCfg<EventType.valuePack>, { stages }: PartialRecord<ValuePackPb>) {
    // A pack without a record counts as claimed 0 times.
    this.stages = cfg.cfgs.map((pack) => new ValuePackStage(pack, findRecord(stages, pack.id)?.count ?? 0));
    makeFieldsObservable(this);
  }

  get status() {
    return ClaimStatusRules.merge(this.stages);
  }
}
