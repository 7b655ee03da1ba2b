import { eventBus } from '@/core/event-bus';
import { loadLocalConfig } from '@/core/local-config';
import { currentTranslation } from '@/i18n-shared';
import { ClaimStatus } from '@/proto-enums';
import { presentNpcs } from '../map/present-npcs';
import { StoryQuestHelper } from './story-quest-helper';

/** Whether a quest waits on the tile that the player passes; it is announced, since the walk ends there. */
export function stopAutoWalkForAcceptableQuest(tileId: number): boolean {
  if (loadLocalConfig().adventure.ignoreAutoWalkAcceptableQuest) return false;
  const waits = presentNpcs(tileId).some(
    ({ id }) => StoryQuestHelper.getNpcClaimStatus(id) === ClaimStatus.acceptable,
  );
  if (waits)
    void eventBus.emit(
      'notifier',
      'info',
      currentTranslation.t.ui.adventure.autoWalkStoppedForAcceptableQuest,
    );
  return waits;
}
