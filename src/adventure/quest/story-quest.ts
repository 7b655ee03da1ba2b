import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { makeFieldsObservable } from '@/core/observable-fields';
import { ClaimStatus } from '@/proto-enums';
import type { CondValue } from '@/rules/condition-store';
import type { QuestPb } from './messages';
import { StoryQuestConfig } from './tables/story-quests';

/** The player's current quest in a quest chain. */
export class StoryQuest {
  cfgId = 0;
  /** The status from the server. `StoryQuestHelper.getClaimStatus` also considers whether the goals are met. */
  status = ClaimStatus.active;
  /** Counters for the goals of this quest. They start at 0 when the player accepts it. */
  values: readonly CondValue[] = [];

  constructor(
    readonly id: string,
    record: QuestPb,
  ) {
    makeFieldsObservable(this, 'cfgId', 'status', 'values');
    this.update(record);
  }

  get cfg() {
    return resolve(StoryQuestConfig).cfg(this.cfgId);
  }

  /** If the player is at a quest that this version of the client doesn't know, all known quests are claimed. */
  update({ cfgId, status, values }: QuestPb) {
    runInAction(() => {
      this.cfgId = resolve(StoryQuestConfig).lastKnown(cfgId)!.id;
      this.status = this.cfgId === cfgId ? (status ?? ClaimStatus.active) : ClaimStatus.claimed;
      this.values = values ?? [];
    });
  }
}
