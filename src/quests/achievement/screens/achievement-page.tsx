/*
 * Shows one reward card for each achievement chain, in the order of the store's sorted list, with
 * the achievement points and a link to the leaderboard in the footer. A card takes its condition,
 * reward and status from the current step of the chain. A claim goes through AchievementService to
 * the store, and the observers then render the next step.
 */
import { observer } from 'mobx-react-lite';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { PageContainer, PageContent, PageFooter, PageHeader } from '@/page';
import { AssetType, FeatureType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { FeatureGate } from '@/rules/features/feature-gate';
import { FeatureLinkButton } from '@/rules/ui/feature-links';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import { AssetCount } from '@/rules/ui/resource-bar';
import { CompactRewardEntry } from '@/rules/ui/reward-cards';
import type { AchievementChain } from '../achievement-chain';
import { AchievementService } from '../achievement-service';
import { achievementStore } from '../achievement-store';

/**
 * Created once outside the component, so that the page container receives the same array on each
 * render.
 */
const STORES = [achievementStore];

/**
 * A separate observer reads the step and status of its chain, so a change in one chain can render
 * its card without the whole list.
 */
const AchievementEntry = observer(function AchievementEntry({ chain }: { chain: AchievementChain }) {
  // The claim callback keeps the id of the step that this render shows.
  const { id, cond, gain } = chain.cfg;
  return (
    <CompactRewardEntry
      cond={cond}
      assets={new AssetList(gain)}
      status={chain.status}
      claim={() => AchievementService.claim(id)}
    />
  );
});

export const AchievementPage = observer(function AchievementPage() {
  // This hook must stay above the early return, because React needs the same hooks in each render.
  const { t } = useTranslation();
  if (!FeatureGate.isEnabled(FeatureType.achievement))
    return renderFeatureLockedPage(t, FeatureType.achievement);
  return (
    <PageContainer stores={STORES}>
      <PageHeader
        title={FeatureGate.getName(t, FeatureType.achievement)}
        headerClassName="achievement-page-header"
      />
      <PageContent columnClassName="flex flex-col gap-2">
        {achievementStore.sorted.map((chain) => (
          <AchievementEntry key={chain.chainId} chain={chain} />
        ))}
      </PageContent>
      <PageFooter defaultHref={ROUTES.TAB_HOME}>
        <div className="flex items-center justify-center gap-4 text-outline">
          <AssetCount asset={AssetType.achievementPoint} label format="separated" />
          <FeatureLinkButton type={FeatureType.leaderBoard} tab="achievement" size="sm" />
        </div>
      </PageFooter>
    </PageContainer>
  );
});
