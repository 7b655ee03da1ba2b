import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { makeFieldsObservable } from '@/core/observable-fields';
import { ClaimStatusRules } from '@/rules/claim-status';
import { conditionStore } from '@/rules/condition-store';
import type { AchievementRow } from './tables/achievement-chains';
import { AchievementConfig } from './tables/achievement-config';

/** A goal with several steps. The player sees only the next step. */
export class AchievementChain {
  /** Id of the last claimed step, or 0. */
  claimedId = 0;

  constructor(private readonly first: AchievementRow) {
    makeFieldsObservable(this, 'claimedId');
  }

  get chainId() {
    return this.first.chainId;
  }

  /** The next step of the achievement, or the last one if all are claimed. */
  get cfg() {
    if (!this.claimedId) return this.first;
    const table = resolve(AchievementConfig);
    const claimed = table.cfg(this.claimedId);
    return table.tryCfg(claimed.nextId) ?? claimed;
  }

  get status() {
    const { cond, id } = this.cfg;
    return ClaimStatusRules.status(conditionStore.satisfy(cond), id <= this.claimedId);
  }

  update(claimedId: number) {
    runInAction(() => (this.claimedId = claimedId));
  }
}
