import { type ObservableMap, observable, runInAction } from 'mobx';
import { CmdCondValueResultPb } from '@/alias/cmd-results';
import { CondValuesRequest, CondValuesResponse } from '@/alias/conditions';
import { FeatureModule } from '@/core/feature-module';
import { ServerClock } from '@/core/server-clock';
import { registerStore } from '@/core/store-tiers';
import { authState } from '@/net/auth-state';
import { CLAIM_STATUS_LIST, type ClaimStatus, CondType, TimeType } from '@/proto-enums';
import { readCondValue, runCondTest } from './cond-readers';
import { checkKilledAt } from './conditions/check-killed-at';
import { compareNumber } from './conditions/compare';
import type { Cond } from './conditions/cond';
import { TimeCondEvaluator } from './conditions/time-cond-evaluator';
import { TimeWindowState } from './conditions/time-window';

/** A counter on the server, for example the player's arena battles. */
export interface CondValue {
  valueId?: string | null;
  value?: number | null;
  /** In epoch ms. After this time, the counter is 0. Null or 0 if it never expires. */
  expiresAt?: number | null;
}
/** Values to use instead of the server's counters when a condition is checked. */
type Overrides = readonly CondValue[];

const always = () => true;
const countsOnlyToday = ({ valueId }: Cond) =>
  !valueId || valueId.endsWith(':') || valueId.includes('/daily');
/**
 * Whether a store of the client has the player's progress toward a condition, such as the current level. For conditions
 * that aren't listed, the server counts the progress.
 */
const READ_FROM_STORE: { readonly [type in CondType]?: (cond: Cond) => boolean } = {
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
  // The client only stores today's donations. For longer periods, the server counts them.
  [CondType.guildDonate]: countsOnlyToday,
};

/** Checks conditions such as "level 30" with the server's counters and the player's data. */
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

  /** Removes the counter of a condition. Call this when a new season starts. */
  deleteByCond({ valueId }: Cond) {
    if (valueId) runInAction(() => this.values.delete(valueId));
  }

  findValue(valueId?: string | null, overrides: Overrides = []): CondValue | null {
    if (!valueId) return null;
    return overrides.findLast((value) => value.valueId === valueId) ?? this.values.get(valueId) ?? null;
  }

  private count(valueId?: string | null, overrides?: Overrides) {
    const counter = this.findValue(valueId, overrides);
    const isExpired = !!counter?.expiresAt && counter.expiresAt < Date.now();
    return isExpired ? 0 : (counter?.value ?? 0);
  }

  /** Returns the value that is compared with the condition's target. */
  getValue(cond: Cond, overrides?: Overrides): number {
    const { type, valueId } = cond;
    if (READ_FROM_STORE[type!]?.(cond)) return readCondValue(cond) ?? 0;
    if (type === CondType.time) {
      const { now } = ServerClock;
      const anchor = cond.timeType ?? TimeType.none;
      return TimeCondEvaluator.comparisonMillis(now, anchor) - TimeCondEvaluator.getTimePoint(now, anchor);
    }
    // The server's counter doesn't include the time since the player connected, so add it.
    if (type === CondType.playTime) return this.count(valueId) + (readCondValue(cond) ?? 0);
    return this.count(valueId, overrides);
  }

  /** Whether a condition is met. True if there is no condition. */
  satisfy(cond?: Cond | null, overrides?: Overrides): boolean {
    return !cond || this.checkCond(cond, overrides);
  }

  /** Like `satisfy`, but returns false if there is no condition. */
  checkCond(cond?: Cond | null, overrides?: Overrides): boolean {
    if (!cond) return false;
    switch (cond.type) {
      case CondType.never:
      // Only the server can check goals.
      case CondType.goal:
        return false;
      case CondType.always:
        return true;
      case CondType.not:
        return !this.satisfy(cond.cond, overrides);
      case CondType.and:
        return (cond.conds ?? []).every((part) => this.checkCond(part, overrides));
      case CondType.or:
        return (cond.conds ?? []).some((part) => this.checkCond(part, overrides));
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
        return checkKilledAt(cond, readCondValue(cond), ServerClock.now);
      case CondType.hasGuild:
      case CondType.regionOpen:
      case CondType.visible:
      case CondType.visibleById:
        return runCondTest(cond);
      default:
        return compareNumber(this.getValue(cond, overrides), cond.op, cond.target ?? 0);
    }
  }
}

export const conditionStore = registerStore('conditionStore', new ConditionStore());
