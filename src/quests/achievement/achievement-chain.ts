import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { observed } from '@/core/observed';
import { ClaimStatusRules } from '@/rules/claim-status';
import { conditionStore } from '@/rules/condition-store';
import type { AchievementRow } from './tables/achievement-chains';
import { AchievementConfig } from './tables/achievement-config';

/** A goal in steps, of which only the next one shows. */
export class AchievementChain {
  /** The last step that was claimed; 0 before the first. */
  claimedId = 0;

  constructor(private readonly first: AchievementRow) {
    observed(this, 'claimedId');
  }

  get chainId() {
    return this.first.chainId;
  }

  /** The last step stays when all are claimed. */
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
