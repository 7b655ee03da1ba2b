/*
 * Defines the single rewards, packs and offers from which the event models are built. Each class
 * pairs a config entry with the player's recorded progress and derives its state from them in
 * getters. These read the condition store, the player's assets or the server clock at the time of
 * the call, so the state can change while the stage object stays the same.
 */
import { makeFieldsObservable } from '@/core/observable-fields';
import { ServerClock } from '@/core/server-clock';
import { TimeFormat } from '@/i18n-shared/time-format';
import { ClaimStatus } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { ClaimStatusRules } from '@/rules/claim-status';
import { conditionStore } from '@/rules/condition-store';
import { condPaidId } from '@/rules/conditions';
import type { MonthlyPassStagePb } from '../messages';
import type {
  DayPackCfg,
  ExchangeOfferCfg,
  MonthlyPassCfg,
  StageCfg,
  ValuePackCfg,
} from '../tables/event-cfg';

/** `ServerClock.now` is observable, so the result updates at midnight. */
export const isToday = (at?: number | null) => TimeFormat.isSameDay(at, ServerClock.now);

/** A reward that can be claimed once if its condition is met. */
export class EventStage<C extends StageCfg = StageCfg> {
  constructor(
    readonly cfg: C,
    readonly claimed: boolean,
  ) {
    makeFieldsObservable(this);
  }

  get status() {
    return ClaimStatusRules.status(conditionStore.satisfy(this.cfg.cond), this.claimed);
  }
}

/** A pack that can be claimed once if its condition is met. It can also have a `cost`, for example in diamonds. */
export class PackStage {
  readonly assets: AssetList;

  constructor(
    readonly cfg: DayPackCfg,
    readonly claimed: boolean,
  ) {
    // Cost and gain go into one list, and `requirementsMet` checks all of it.
    this.assets = new AssetList([...cfg.cost, ...cfg.gain]);
    makeFieldsObservable(this);
  }

  get requirementsMet() {
    return conditionStore.satisfy(this.cfg.cond) && this.assets.enough;
  }
  get status() {
    return ClaimStatusRules.status(this.requirementsMet, this.claimed);
  }
}

export class MonthlyPassStage {
  readonly claimedDays: number;
  readonly claimedAt: number;

  constructor(
    readonly cfg: MonthlyPassCfg,
    record?: MonthlyPassStagePb,
  ) {
    this.claimedDays = record?.claimedDays ?? 0;
    this.claimedAt = record?.claimedAt ?? 0;
    makeFieldsObservable(this);
  }

  get claimedToday() {
    return isToday(this.claimedAt);
  }

  get remainingDays() {
    const { paymentId, days } = this.cfg;
    const purchases = conditionStore.getValue(condPaidId('>=', paymentId, 1));
    // Passes add up: 2 purchases of 30 days with 35 claimed days leave 25. The result never goes
    // below 0.
    return Math.max(0, purchases * days - this.claimedDays);
  }

  get status() {
    // Both numbers are 0 only if there was no purchase and no claim. Such a pass stays active,
    // while one that has been used up still goes through the normal status rules.
    const everBought = this.remainingDays + this.claimedDays > 0;
    return everBought
      ? ClaimStatusRules.status(this.remainingDays > 0, this.claimedToday)
      : ClaimStatus.active;
  }
}

export class TimedExchangeStage {
  constructor(
    readonly cfg: ExchangeOfferCfg,
    readonly count: number,
  ) {
    makeFieldsObservable(this);
  }

  get remaining() {
    // An offer with a limit of 5 and 7 recorded exchanges has 0 remaining, not -2.
    return Math.max(0, this.cfg.limit - this.count);
  }
  get isExchangeable() {
    return this.remaining > 0 && new AssetList(this.cfg.cost).enough;
  }
}

export class ValuePackStage {
  constructor(
    readonly cfg: ValuePackCfg,
    readonly count: number,
  ) {
    makeFieldsObservable(this);
  }

  get status() {
    // `count` is the number of claims so far. The pack counts as claimed only when it reaches the
    // limit, so with a limit of 3 it can open again after the first and second claims.
    return ClaimStatusRules.status(conditionStore.satisfy(this.cfg.cond), this.count >= this.cfg.limit);
  }
}
