import { eventBus } from '@/core/event-bus';
import { loadLocalConfig } from '@/core/local-config';
import { currentTranslation } from '@/i18n-shared';
import { ClaimStatus } from '@/proto-enums';
import { npcsOnTile } from '../map/npcs-on-tile';
import { StoryQuestHelper } from './story-quest-helper';

/** If an NPC on this tile offers a quest, notifies the player and returns true to stop the walk. */
export function stopAutoWalkForAcceptableQuest(tileId: number): boolean {
  if (loadLocalConfig().adventure.ignoreAutoWalkAcceptableQuest) return false;
  const hasQuest = npcsOnTile(tileId).some(
    ({ id }) => StoryQuestHelper.getNpcClaimStatus(id) === ClaimStatus.acceptable,
  );
  if (hasQuest)
    void eventBus.emit(
      'notifier',
      'info',
      currentTranslation.t.ui.adventure.autoWalkStoppedForAcceptableQuest,
    );
  return hasQuest;
}
