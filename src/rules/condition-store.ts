import { type ObservableMap, observable, runInAction } from 'mobx';
import { CmdCondValueResultPb } from '@/alias/cmd-results';
import { CondValuesRequest, CondValuesResponse } from '@/alias/conditions';
import { FeatureModule } from '@/core/feature-module';
import { ServerClock } from '@/core/server-clock';
import { registerStore } from '@/core/store-tiers';
import { authState } from '@/net/auth-state';
import { CLAIM_STATUS_LIST, type ClaimStatus, CondType, TimeType } from '@/proto-enums';
import { readCondValue, runCondTest } from './cond-readers';
import { compareNumber } from './conditions/compare';
import type { Cond } from './conditions/cond';
import { isKilledAgo } from './conditions/killed-ago';
import { TimeCondEvaluator } from './conditions/time-cond-evaluator';
import { TimeWindowState } from './conditions/time-window';

/** A counter that the server keeps of the player. */
export interface CondValue {
  valueId?: string | null;
  value?: number | null;
  /** From then on it reads 0; absent or 0: never. */
  expiresAt?: number | null;
}
/** Counters that hold for one question only and go before those of the server. */
type Extra = readonly CondValue[];

const always = () => true;
/** What is read from the stores instead of a counter, and when. */
const LIVE: { readonly [type in CondType]?: (cond: Cond) => boolean } = {
  [CondType.campaignLevel]: always,
  [CondType.gold]: always,
  [CondType.diamond]: always,
  [CondType.level]: always,
  [CondType.vipLevel]: always,
  [CondType.combatPower]: always,
  [CondType.heroLevel]: always,
  [CondType.heroGem]: always,
  [CondType.item]: always,
  [CondType.towerLevel]: always,
  [CondType.expeditionStage]: always,
  [CondType.dawnBoxRecord]: always,
  [CondType.guildBossTimes]: always,
  [CondType.trialTimes]: ({ daily }) => !!daily,
  // Donations of a season have a counter of the server; those of today are read from the guild store.
  [CondType.guildDonate]: ({ valueId }) => !valueId || valueId.endsWith(':') || valueId.includes('/daily'),
};

/** Answers at once whether something is allowed, from the server's counters and the stores. */
export class ConditionStore extends FeatureModule {
  readonly values: ObservableMap<string, CondValue> = observable.map([], { deep: false });

  constructor() {
    super({ eager: true });
  }

  protected override onInitialize() {
    return [
      this.onResults((results) => {
        for (const result of results) {
          if (result instanceof CmdCondValueResultPb) this.updateOrCreate(result);
        }
      }),
    ];
  }

  protected override async onFetchData() {
    this.setValues((await this.sendRequest(CondValuesRequest.create({}), CondValuesResponse)).values ?? []);
  }

  protected override onDispose() {
    this.values.clear();
  }

  setValues(values: readonly CondValue[]) {
    runInAction(() => this.values.replace(values.map((value) => [value.valueId ?? '', value])));
  }

  updateOrCreate({ valueId, value, expiresAt }: CondValue) {
    if (valueId) runInAction(() => this.values.set(valueId, { valueId, value, expiresAt }));
  }

  /** A season that begins anew forgets its counters. */
  deleteByCond({ valueId }: Cond) {
    if (valueId) runInAction(() => this.values.delete(valueId));
  }

  findValue(valueId?: string | null, extra: Extra = []): CondValue | null {
    if (!valueId) return null;
    return extra.findLast((value) => value.valueId === valueId) ?? this.values.get(valueId) ?? null;
  }

  private count(valueId?: string | null, extra?: Extra) {
    const counter = this.findValue(valueId, extra);
    const lapsed = !!counter?.expiresAt && counter.expiresAt < Date.now();
    return lapsed ? 0 : (counter?.value ?? 0);
  }

  /** The number that a condition compares with its target. */
  getValue(cond: Cond, extra?: Extra): number {
    const { type, valueId } = cond;
    if (LIVE[type!]?.(cond)) return readCondValue(cond) ?? 0;
    if (type === CondType.time) {
      const now = Date.now();
      const anchor = cond.timeType ?? TimeType.none;
      return TimeCondEvaluator.comparisonMillis(now, anchor) - TimeCondEvaluator.getTimePoint(now, anchor);
    }
    // The server counts a connection when it ends.
    if (type === CondType.playTime) return this.count(valueId) + (readCondValue(cond) ?? 0);
    return this.count(valueId, extra);
  }

  /** Whether a condition is met. Without a condition everything is allowed. */
  satisfy(cond?: Cond | null, extra?: Extra): boolean {
    return !cond || this.checkCond(cond, extra);
  }

  /** Like `satisfy`, but a missing condition is not met. */
  checkCond(cond?: Cond | null, extra?: Extra): boolean {
    if (!cond) return false;
    switch (cond.type) {
      case CondType.never:
      // Only the server knows when a goal is reached.
      case CondType.goal:
        return false;
      case CondType.always:
        return true;
      case CondType.not:
        return !this.satisfy(cond.cond, extra);
      case CondType.and:
        return (cond.conds ?? []).every((each) => this.checkCond(each, extra));
      case CondType.or:
        return (cond.conds ?? []).some((each) => this.checkCond(each, extra));
      case CondType.authed:
        return authState.isAuthed;
      case CondType.hasRole:
        return authState.hasRole(cond.role ?? '');
      case CondType.hasAuthority:
        return authState.hasAuthority(cond.authority ?? '');
      case CondType.time:
      case CondType.timeRange:
        return TimeCondEvaluator.checkTime(ServerClock.now, cond).state === TimeWindowState.CURRENT;
      case CondType.quest: {
        const statuses = cond.statuses?.length ? cond.statuses : CLAIM_STATUS_LIST;
        return statuses.includes(readCondValue(cond) as ClaimStatus);
      }
      case CondType.killedAt:
        return isKilledAgo(cond, readCondValue(cond), ServerClock.now);
      case CondType.hasGuild:
      case CondType.regionOpen:
      case CondType.visible:
      case CondType.visibleById:
        return runCondTest(cond);
      default:
        return compareNumber(this.getValue(cond, extra), cond.op, cond.target ?? 0);
    }
  }
}

export const conditionStore = registerStore('conditionStore', new ConditionStore());
