/*
 * Shows which condition of the next campaign stage the player hasn't met yet, in a red box that
 * other screens can use too.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { mergeClassNames } from '@/kit/class-names';
import { ConditionList } from '@/rules/ui/condition-list';
import { campaignStore } from '../campaign-store';

/**
 * `hidden` makes the box invisible but keeps its space, so the layout around it doesn't jump.
 */
export const RequirementNotice = ({ hidden, children }: { hidden?: boolean; children: ReactNode }) => (
  <div
    className={mergeClassNames(
      'mx-auto rounded-md border border-red-500/60 bg-red-950/70 px-3 py-1 text-center text-sm',
      hidden && 'invisible',
    )}
  >
    {children}
  </div>
);

export const CampaignUnmetCondition = observer(function CampaignUnmetCondition() {
  const { nextStage, hasNextBattle } = campaignStore;
  // Nothing to show if no stage is left or the next battle is already available.
  if (!nextStage || hasNextBattle) return null;
  return (
    <RequirementNotice>
      <ConditionList cond={nextStage.cond} />
    </RequirementNotice>
  );
});
