/*
 * Combines the fixed config of a battle pass level or quest with the player's progress. The
 * records store no progress of their own: each status is derived from the battle pass store and,
 * for quests, the condition store, so it follows their changes.
 */
import { makeFieldsObservable } from '@/core/observable-fields';
import { ClaimStatusRules } from '@/rules/claim-status';
import { conditionStore } from '@/rules/condition-store';
import type { BattlePassStore } from './battle-pass-store';
import type { BattlePassLevelCfg } from './tables/battle-pass-levels';
import type { BattlePassQuestCfg } from './tables/battle-pass-quests';

export class BattlePassLevel {
  constructor(
    private readonly store: BattlePassStore,
    readonly cfg: BattlePassLevelCfg,
  ) {
    makeFieldsObservable(this);
  }

  private get reached() {
    // A player with exactly the required points has reached the level.
    return this.store.point >= this.cfg.point;
  }
  get status() {
    return ClaimStatusRules.status(this.reached, this.store.claimed.has(this.cfg.id));
  }
  /** Doesn't check whether the player has bought the pass. */
  get extraStatus() {
    // Needs the same points as the normal reward but has its own set of claims, so a level can be
    // claimed in one and claimable in the other.
    return ClaimStatusRules.status(this.reached, this.store.extraClaimed.has(this.cfg.id));
  }
}

export class BattlePassQuest {
  constructor(
    private readonly store: BattlePassStore,
    readonly cfg: BattlePassQuestCfg,
  ) {
    makeFieldsObservable(this);
  }

  get status() {
    return ClaimStatusRules.status(
      conditionStore.satisfy(this.cfg.cond),
      this.store.questClaimed.has(this.cfg.id),
    );
  }
}
