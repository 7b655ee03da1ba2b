/*
 * Renders one row of a stage list: the stage number on a colored disc, a button for the rewards
 * and, at the end, the status. Both components derive the status from `campaignStore.clearedId`
 * and the stage's own id, and since both are observers, they render again when the cleared id
 * changes. The row of the stage in progress also shows the enemy formation and hands its element
 * to `centerInList`.
 */
import { observer } from 'mobx-react-lite';
import { LineupFormationView } from '@/hero-screens/lineup-edit/lineup-formation-view';
import { type Translator, useTranslation } from '@/i18n-shared';
import { centerInList } from '@/kit/center-in-list';
import { mergeClassNames } from '@/kit/class-names';
import { useDismiss } from '@/kit/dialog-manager';
import { conditionStore } from '@/rules/condition-store';
import { ConditionList } from '@/rules/ui/condition-list';
import { RewardsIconButton } from '@/rules/ui/gain-displays';
import { getMobs } from '../../mob-members';
import { CampaignRules, type StageStatus } from '../campaign-rules';
import { campaignStore } from '../campaign-store';
import type { CampaignStage } from '../tables/campaign-stage';
import { CampaignChallengeButton, challengeCampaign } from './challenge-button';
import { openStageGainDialog } from './stage-gain-dialog';

/**
 * The `Record` type makes the compiler demand an entry for each status. The texts are functions
 * because the translator comes from a hook and exists only while a component renders.
 */
const LOOKS: Record<StageStatus, { background: string; badge: string; text: (t: Translator) => string }> = {
  cleared: { background: 'bg-stone-600', badge: 'text-green-400', text: (t) => t.ui.word.cleared },
  inProgress: {
    background: 'bg-amber-600',
    badge: 'text-primary',
    text: (t) => t.ui.campaign.status.inProgress,
  },
  notStarted: {
    background: 'bg-red-900',
    badge: 'text-muted-foreground',
    text: (t) => t.ui.campaign.status.notStarted,
  },
};

interface CampaignStageEntryProps {
  stage: CampaignStage;
  /** Starts at 1 in each area. */
  stageNumber: number;
}

const StageStatusText = observer(function StageStatusText({ stage }: Pick<CampaignStageEntryProps, 'stage'>) {
  const { t } = useTranslation();
  const { dismiss } = useDismiss();
  const status = CampaignRules.getStageStatus(campaignStore.clearedId, stage.id);
  // A cleared stage skips the condition check, so it keeps its status text whatever its condition
  // says. For other stages, an unmet condition replaces the whole block, including the challenge
  // button of the stage in progress.
  if (status !== 'cleared' && !conditionStore.satisfy(stage.cond)) return <ConditionList cond={stage.cond} />;
  const { badge, text } = LOOKS[status];
  return (
    <div className="flex items-center gap-3">
      <span data-testid={`campaign-entry-status-${status}`} className={mergeClassNames('text-sm', badge)}>
        {text(t)}
      </span>
      {status === 'inProgress' && (
        <CampaignChallengeButton
          size="sm"
          onClick={() => {
            // Closes the surrounding dialog before the challenge starts. The button receives
            // whatever `challengeCampaign` returns.
            dismiss();
            return challengeCampaign();
          }}
        />
      )}
    </div>
  );
});

export const CampaignStageEntry = observer(function CampaignStageEntry({
  stage,
  stageNumber,
}: CampaignStageEntryProps) {
  // Doesn't take the stage's condition into account: a stage in progress with an unmet condition
  // still gets its color and shows its enemies.
  const status = CampaignRules.getStageStatus(campaignStore.clearedId, stage.id);
  return (
    <div
      ref={status === 'inProgress' ? centerInList : undefined}
      className="flex shrink-0 flex-col gap-2 rounded-md border border-white/15 bg-black/30 p-2"
    >
      <div className="flex items-center gap-3">
        <span
          className={mergeClassNames(
            'grid size-8 place-items-center rounded-full text-sm font-bold text-white text-outline',
            LOOKS[status].background,
          )}
        >
          {stageNumber}
        </span>
        <RewardsIconButton size="sm" onClick={() => openStageGainDialog(stage)} />
        <div className="ms-auto">
          <StageStatusText stage={stage} />
        </div>
      </div>
      {status === 'inProgress' && <LineupFormationView heroes={getMobs(stage.mob)} />}
    </div>
  );
});
