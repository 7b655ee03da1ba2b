/*
 * Shows the daily quests as a list and the milestones as a reward track in the footer. Both parts
 * read from the shared store while they render, so they are observers and follow its changes. A
 * click in either part goes to `QuestService`, which updates the store, and the new status then
 * comes back to the page from there.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { PageContainer, PageContent, PageFooter, PageHeader } from '@/page';
import { FeatureType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { conditionStore } from '@/rules/condition-store';
import { FeatureGate } from '@/rules/features/feature-gate';
import { CompactRewardEntry } from '@/rules/ui/reward-cards';
import { StepRewardTrack } from '@/rules/ui/step-reward-track';
import type { DailyQuest } from '../daily-quest';
import { dailyQuestStore } from '../daily-quest-store';
import { QuestService } from '../quest-service';
import { DailyQuestConfig } from '../tables/daily-quests';

/**
 * Created once outside the component, so that `PageContainer` gets the same array at each render.
 */
const STORES = [dailyQuestStore];

const DailyQuestEntry = observer(function DailyQuestEntry({ quest }: { quest: DailyQuest }) {
  // The entry shows the fixed data of the quest, but takes its status from the record, where the
  // server's value and the condition are combined.
  const { cond, gain, routes } = quest.cfg;
  return (
    <CompactRewardEntry
      cond={cond}
      assets={new AssetList(gain)}
      status={quest.status}
      claim={() => QuestService.claimDaily(quest.cfgId)}
      routes={routes}
    />
  );
});

const DailyQuestMilestoneTrack = observer(function DailyQuestMilestoneTrack() {
  // The milestones share one kind of condition, the number of claimed quests, so the counter of
  // the first one serves the whole track. Its steps are the targets, such as 3, 6, 9 and 12. The
  // table must contain at least one milestone, or reading the first one fails.
  const { milestones } = resolve(DailyQuestConfig);
  // Milestones are rows of the quest table too, so their ids work for `claimed` and for the same
  // claim request as other quests.
  return (
    <StepRewardTrack
      steps={milestones.map(({ id, cond, gain }) => ({ id, value: cond.target ?? 0, cmds: gain }))}
      value={conditionStore.getValue(milestones[0]!.cond)}
      claimed={dailyQuestStore.claimed}
      onClick={({ id }) => QuestService.claimDaily(id)}
    />
  );
});

export const DailyQuestPage = observer(function DailyQuestPage() {
  const { t } = useTranslation();
  return (
    <PageContainer stores={STORES}>
      <PageHeader
        title={FeatureGate.getName(t, FeatureType.dailyQuest)}
        headerClassName="daily-quest-page-header"
      />
      <PageContent columnClassName="flex flex-col gap-2">
        {dailyQuestStore.sorted.map((quest) => (
          <DailyQuestEntry key={quest.cfgId} quest={quest} />
        ))}
      </PageContent>
      <PageFooter defaultHref={ROUTES.TAB_HOME}>
        <div className="px-5">
          <DailyQuestMilestoneTrack />
        </div>
      </PageFooter>
    </PageContainer>
  );
});
