import { runInAction } from 'mobx';
import { CmdChangeQuestResultPb } from '@/alias/cmd-results';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { mergeRecordsById, removeRecords, replaceRecords } from '@/core/record-list';
import { registerStore } from '@/core/store-tiers';
import { loadOrEmpty } from '@/net/ignore-error';
import { listenPush } from '@/net/listen-push';
import { ErrorCode, FeatureType } from '@/proto-enums';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { QuestDataRequest, QuestDataResponse, type QuestPb, QuestProgressMessage } from './messages';
import { StoryQuest } from './story-quest';
import { StoryQuestConfig } from './tables/story-quests';

const chainOf = (cfgId?: number | null) => resolve(StoryQuestConfig).lastKnown(cfgId)?.chainId;

/** The store has one quest for each quest chain. The next quest of a chain replaces the previous one. */
const BY_CHAIN = {
  getEntityId: ({ cfgId }: StoryQuest) => chainOf(cfgId),
  getPbId: ({ cfgId }: QuestPb) => chainOf(cfgId),
  update: (quest: StoryQuest, record: QuestPb) => quest.update(record),
  /** Returns null if this version of the client doesn't know the chain. */
  fromPb: (record: QuestPb) => (chainOf(record.cfgId) ? new StoryQuest(record.id ?? '', record) : null),
};

export class StoryQuestStore extends FeatureModule {
  quests: readonly StoryQuest[] = [];

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.adventure), optional: true });
    makeFieldsObservable(this, 'quests');
  }

  protected override onInitialize() {
    return [
      listenPush(QuestProgressMessage, ({ quest }) => this.addOrUpdate([quest])),
      this.onResults((results) =>
        this.addOrUpdate(
          results.map((result) => (result instanceof CmdChangeQuestResultPb ? result.quest : null)),
        ),
      ),
    ];
  }

  protected override async onFetchData() {
    // If the player's level is too low for quests, the map still works.
    const { quests } = await loadOrEmpty(
      QuestDataRequest.create({}),
      QuestDataResponse,
      ErrorCode.LEVEL_BELOW_REQUIREMENT,
    );
    this.setQuests(replaceRecords([...this.quests], quests ?? [], BY_CHAIN));
  }

  protected override onDispose() {
    this.quests = [];
  }

  private setQuests(quests: readonly StoryQuest[]) {
    runInAction(() => (this.quests = quests));
  }

  findByChainId(chainId: number) {
    return this.quests.find(({ cfg }) => cfg.chainId === chainId);
  }
  /** Returns the current quest of the chain that contains `cfgId`. It can be an earlier or later quest than `cfgId`. */
  findByCfgId(cfgId: number) {
    const chainId = chainOf(cfgId);
    return chainId === undefined ? undefined : this.findByChainId(chainId);
  }

  addOrUpdate(records: readonly (QuestPb | null | undefined)[]) {
    const { changed, records: quests } = mergeRecordsById([...this.quests], records, BY_CHAIN);
    if (changed) this.setQuests(quests);
  }

  remove(ids: readonly string[]) {
    const { changed, records } = removeRecords([...this.quests], ids, ({ id }) => id);
    if (changed) this.setQuests(records);
  }
}

export const storyQuestStore = registerStore('storyQuestStore', new StoryQuestStore());
