/*
 * Shows a chip with name and progress for each quest that isn't claimed yet. The chips read the
 * quests from `storyQuestStore`, work out the progress from the return condition and the quest's
 * own counters, and open the full quest list when clicked.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { ClaimStatus } from '@/proto-enums';
import { conditionStore } from '@/rules/condition-store';
import { CondHelper } from '@/rules/conditions/cond-helper';
import { metClass } from '@/rules/ui/met-class';
import type { StoryQuest } from '../story-quest';
import { StoryQuestHelper } from '../story-quest-helper';
import { storyQuestStore } from '../story-quest-store';
import { getQuestName } from '../story-quest-texts';
import { openQuestListDrawer } from './quest-list-drawer';

const QuestProgress = observer(function QuestProgress({ quest }: { quest: StoryQuest }) {
  const { t } = useTranslation();
  // The `!` relies on the quest coming from the store, since a quest that the player hasn't
  // accepted can have no status.
  const status = StoryQuestHelper.getClaimStatus(quest.cfgId)!;
  const goals = CondHelper.targetConds(quest.cfg.returnCond);
  // Without countable goals, or after a failure, a fraction would say nothing, so the status
  // appears as a word.
  if (!goals.length || status === ClaimStatus.failed)
    return (
      <span className={status === ClaimStatus.claimable ? metClass(true) : 'text-muted-foreground'}>
        {t.enum.claimStatus[status]}
      </span>
    );
  // The value is capped for display: 12 defeated enemies of 10 show as 10 of 10. The colour comes
  // from `satisfy` and not from the capped number.
  return goals.map((goal, index) => {
    const [value, target] = [conditionStore.getValue(goal, quest.values), goal.target!];
    return (
      <span key={index} className={metClass(conditionStore.satisfy(goal, quest.values))}>
        {t.tpl.fraction(Math.min(value, target), target)}
      </span>
    );
  });
});

export const QuestChips = observer(function QuestChips() {
  const { t } = useTranslation();
  // Returning null also avoids an empty container when no quest is open.
  const quests = storyQuestStore.quests.filter(({ status }) => status !== ClaimStatus.claimed);
  if (!quests.length) return null;
  return (
    <div className="flex flex-wrap gap-2">
      {quests.map((quest) => (
        <button
          key={quest.id}
          type="button"
          data-testid="quest-chip"
          className="map-chip"
          onClick={openQuestListDrawer}
        >
          <span className="font-medium">{getQuestName(t, quest.cfgId)}</span>
          <span aria-hidden className="text-muted-foreground">
            -
          </span>
          <QuestProgress quest={quest} />
        </button>
      ))}
    </div>
  );
});
