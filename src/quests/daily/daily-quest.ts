/*
 * Pairs the fixed configuration of one quest with the status that the server last sent. `status`
 * combines this value with the current state of the condition at each read, so progress shows up
 * without a new message about the quest.
 */
import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import { ClaimStatus } from '@/proto-enums';
import { ClaimStatusRules } from '@/rules/claim-status';
import { conditionStore } from '@/rules/condition-store';
import type { DailyQuestPb } from './messages';
import type { DailyQuestCfg } from './tables/daily-quests';

export class DailyQuest {
  /** The last status from the server. `status` can be newer, because the client checks the condition. */
  rawStatus = ClaimStatus.active;

  constructor(readonly cfg: DailyQuestCfg) {
    makeFieldsObservable(this, 'rawStatus');
  }

  get cfgId() {
    return this.cfg.id;
  }

  get status() {
    return ClaimStatusRules.status(conditionStore.satisfy(this.cfg.cond), this.rawStatus);
  }

  update({ status }: DailyQuestPb) {
    // A message without a status keeps the old one.
    if (status != null) runInAction(() => (this.rawStatus = status));
  }
}
