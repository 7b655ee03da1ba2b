/*
 * Keeps the player's artifacts and decides when the artifact feature needs attention. Records
 * arrive by two ways, the initial fetch and later command results, and both go through the same
 * adapter, which updates known artifacts and creates new ones. The quest statuses come with the
 * fetch but live in `artifactQuestStore`, so this store also fills and resets them.
 */
import { runInAction } from 'mobx';
import { CmdAddArtifactResultPb } from '@/alias/cmd-results';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { logger } from '@/core/logger';
import { makeFieldsObservable } from '@/core/observable-fields';
import { type RecordAdapter, mergeRecordsById, replaceRecords } from '@/core/record-list';
import { registerStore } from '@/core/store-tiers';
import { ClaimStatus, FeatureType } from '@/proto-enums';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { Artifact } from './artifact';
import { artifactQuestStore } from './artifact-quest-store';
import { ArtifactDataRequest, ArtifactDataResponse, type ArtifactPb } from './messages';
import { ArtifactConfig } from './tables/artifact-table';

/**
 * The server can send an artifact that this client has no configuration for. Returning null drops
 * it, so that `Artifact.cfg` isn't asked for a missing row.
 */
function fromPb(record: ArtifactPb) {
  if (resolve(ArtifactConfig).contains(record.cfgId!)) return Artifact.fromPb(record);
  logger.warn('Ignored an artifact without a configuration', record);
  return null;
}

const adapter: RecordAdapter<Artifact, ArtifactPb, string> = {
  getEntityId: ({ id }) => id,
  getPbId: ({ id }) => id!,
  update: (artifact, record) => artifact.update(record),
  fromPb,
};

export class ArtifactStore extends FeatureModule {
  records: Artifact[] = [];

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.artifact) });
    makeFieldsObservable(this, 'records');
  }

  protected override onInitialize() {
    return [
      this.onResults((results) => {
        for (const result of results)
          if (result instanceof CmdAddArtifactResultPb) this.addOrUpdate([result.artifact]);
      }),
    ];
  }

  protected override async onFetchData() {
    const { artifacts, quests } = await this.sendRequest(
      ArtifactDataRequest.create({}),
      ArtifactDataResponse,
    );
    // Needs its own action because it runs after an `await`. Changing both stores in one action
    // keeps observers from seeing new artifacts with old quest statuses.
    runInAction(() => {
      this.records = replaceRecords(this.records, artifacts ?? [], adapter);
      for (const quest of quests ?? []) artifactQuestStore.update(quest);
    });
  }

  protected override onDispose() {
    this.records = [];
    artifactQuestStore.reset();
  }

  /** The tab shows a red dot if a reward can be claimed or the artifact can be activated. */
  tabAttention(artifactId: number) {
    if (this.findByCfgId(artifactId)) return false;
    // With all rewards claimed, the artifact can be activated. `every` is true for an empty list,
    // so the length check keeps an artifact without quests from showing a dot.
    const statuses = artifactQuestStore.filter(artifactId).map(({ status }) => status);
    return (
      statuses.includes(ClaimStatus.claimable) ||
      (statuses.length > 0 && statuses.every((status) => status === ClaimStatus.claimed))
    );
  }

  get featureAttention() {
    // Before loading, each quest still has its default status, so a reward that was claimed long
    // ago could look claimable. `loaded` prevents this.
    return this.isEnabled && this.loaded && resolve(ArtifactConfig).keys.some((id) => this.tabAttention(id));
  }

  addOrUpdate(records: readonly (ArtifactPb | null | undefined)[]) {
    runInAction(() => (this.records = mergeRecordsById(this.records, records, adapter).records));
  }

  findByCfgId(cfgId: number) {
    return this.records.find((artifact) => artifact.cfgId === cfgId);
  }
  findById(id?: string | null) {
    return this.records.find((artifact) => artifact.id === id);
  }
}

export const artifactStore = registerStore('artifactStore', new ArtifactStore());
