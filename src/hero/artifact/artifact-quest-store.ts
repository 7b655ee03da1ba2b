/*
 * Combines two sources into the status of each artifact quest: what the server last reported and
 * whether the client sees the condition as fulfilled. The quests are created from the
 * configuration on first use and then kept; loading and resetting only change their server status.
 */
import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { makeFieldsObservable } from '@/core/observable-fields';
import { ClaimStatus } from '@/proto-enums';
import { ClaimStatusRules } from '@/rules/claim-status';
import { conditionStore } from '@/rules/condition-store';
import type { ArtifactQuestPb } from './messages';
import { type ArtifactQuestCfg, ArtifactQuestConfig } from './tables/artifact-quests';

export class ArtifactQuest {
  private serverStatus = ClaimStatus.active;

  constructor(readonly cfg: ArtifactQuestCfg) {
    makeFieldsObservable(this, 'serverStatus');
  }

  /**
   * Derived on each read and not stored, so a quest can become claimable through progress alone,
   * without a message from the server.
   */
  get status() {
    return ClaimStatusRules.status(conditionStore.satisfy(this.cfg.cond), this.serverStatus);
  }

  setStatus(status: ClaimStatus) {
    runInAction(() => (this.serverStatus = status));
  }
}

/** The status of the artifact quests. `ArtifactStore` loads and resets it. */
export class ArtifactQuestStore {
  private quests?: readonly ArtifactQuest[];

  get records() {
    return (this.quests ??= resolve(ArtifactQuestConfig).cfgs.map((cfg) => new ArtifactQuest(cfg)));
  }

  filter(artifactId: number) {
    return this.records.filter(({ cfg }) => cfg.artifactId === artifactId);
  }

  /** Claimable quests come first. */
  getSorted(artifactId: number) {
    return ClaimStatusRules.sortByStatus(this.filter(artifactId));
  }

  findByCfgId(cfgId?: number | null) {
    return this.records.find(({ cfg }) => cfg.id === cfgId);
  }

  /** Ignores quests without a configuration: the server can be newer than the client. */
  update(record?: ArtifactQuestPb | null) {
    // Compares with null so that a status of 0 would still be applied.
    if (record?.status != null) this.findByCfgId(record.cfgId)?.setStatus(record.status);
  }

  reset() {
    // Quests that were never created need no reset, so this doesn't create them.
    for (const quest of this.quests ?? []) quest.setStatus(ClaimStatus.active);
  }
}

export const artifactQuestStore = new ArtifactQuestStore();
