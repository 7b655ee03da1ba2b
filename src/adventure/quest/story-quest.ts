import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { observed } from '@/core/observed';
import { ClaimStatus } from '@/proto-enums';
import type { CondValue } from '@/rules/condition-store';
import type { QuestPb } from './messages';
import { StoryQuestConfig } from './tables/story-quests';

/** The step to which the player has come in a chain. */
export class StoryQuest {
  cfgId = 0;
  /** As the server last told it. */
  status = ClaimStatus.active;
  /** What was counted for this step alone. */
  values: readonly CondValue[] = [];

  constructor(
    readonly id: string,
    record: QuestPb,
  ) {
    observed(this, 'cfgId', 'status', 'values');
    this.update(record);
  }

  get cfg() {
    return resolve(StoryQuestConfig).cfg(this.cfgId);
  }

  update({ cfgId, status, values }: QuestPb) {
    runInAction(() => {
      this.cfgId = cfgId!;
      this.status = status ?? ClaimStatus.active;
      this.values = values ?? [];
    });
  }
}
