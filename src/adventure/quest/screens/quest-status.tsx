/*
 * Shows the progress of a quest as an icon, a list of goals, or a line that holds either the goals
 * or a status word. The components ask StoryQuestHelper for the status while they render inside
 * `observer`, so they follow changes in the observable data behind it. The status line hands
 * quests in progress to the goal list and prints the translated word for the remaining statuses.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { ClaimStatus } from '@/proto-enums';
import { CondHelper } from '@/rules/conditions/cond-helper';
import { ConditionList } from '@/rules/ui/condition-list';
import { NpcStatusIcon } from '../../npc/screens/npc-status';
import type { StoryQuest } from '../story-quest';
import { StoryQuestHelper } from '../story-quest-helper';

export const QuestStatusIcon = observer(function QuestStatusIcon({
  questId,
  className,
}: {
  questId: number;
  className?: string;
}) {
  const status = StoryQuestHelper.getClaimStatus(questId);
  if (status === ClaimStatus.claimed) return null;
  // An active quest whose giver also takes it back can meet its goals without its counters. The
  // icon then shows `claimable` although the status is still `active`.
  const canHandIn = status === ClaimStatus.active && StoryQuestHelper.isDirect(questId);
  return (
    <NpcStatusIcon
      status={canHandIn ? ClaimStatus.claimable : status}
      className={mergeClassNames('size-4 md:size-5', className)}
    />
  );
});

interface QuestGoalsProps {
  quest: StoryQuest;
  /** Adds buttons that let the player walk to the NPCs of the goals. */
  showGoto?: boolean;
}

export const QuestGoals = observer(({ quest, showGoto }: QuestGoalsProps) => (
  <ConditionList
    cond={quest.cfg.returnCond}
    values={quest.values}
    showGoto={showGoto}
    achieved={StoryQuestHelper.getClaimStatus(quest.cfgId) === ClaimStatus.claimable}
  />
));

export const QuestStatusLine = observer(function QuestStatusLine({ quest, showGoto }: QuestGoalsProps) {
  const { t } = useTranslation();
  const status = StoryQuestHelper.getClaimStatus(quest.cfgId);
  if (status === null) return null;
  if (status === ClaimStatus.active || status === ClaimStatus.claimable)
    return CondHelper.hasTargetConds(quest.cfg.returnCond) ? (
      <QuestGoals quest={quest} showGoto={showGoto} />
    ) : null;
  return <span className="text-sm">{t.enum.claimStatus[status]}</span>;
});
