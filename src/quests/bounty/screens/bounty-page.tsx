/*
 * Shows the bounty quests with one action button each, and the refresh controls in the footer. A
 * quest's status selects everything about its entry: the cost, the button text and the action,
 * which opens the hero drawer, opens the speed-up dialog or claims the rewards. The actions change
 * the store through the service, and the observers then render the new state.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { ROUTES } from '@/core/routes';
import { ServerClock } from '@/core/server-clock';
import { useTranslation } from '@/i18n-shared';
import { CountdownChip } from '@/kit/countdown-chip';
import { QualityStyle } from '@/kit/quality-style';
import { PageContainer, PageContent, PageFooter, PageHeader } from '@/page';
import { AssetType, ClaimStatus, FeatureType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { FeatureGate } from '@/rules/features/feature-gate';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { CompactRewardEntry } from '@/rules/ui/reward-cards';
import { type BountyQuest, speedupPrice } from '../bounty-quest';
import { BountyService } from '../bounty-service';
import { bountyStore } from '../bounty-store';
import { BountyConfig } from '../tables/bounty-config';
import { openBountyHeroSelectDrawer } from './bounty-hero-select-drawer';
import { BountyQuestListHeader } from './bounty-quest-list-header';
import { openBountySpeedUpDialog } from './bounty-speed-up-dialog';

/**
 * Defined outside the component so that the container gets the same array on every render.
 */
const STORES = [bountyStore];

/** The action of a quest's button, by status. */
const ACTIONS: { readonly [status in ClaimStatus]?: (quest: BountyQuest) => unknown } = {
  [ClaimStatus.acceptable]: openBountyHeroSelectDrawer,
  [ClaimStatus.active]: openBountySpeedUpDialog,
  [ClaimStatus.claimable]: BountyService.claimFinished,
};

const BountyQuestEntry = observer(function BountyQuestEntry({ quest }: { quest: BountyQuest }) {
  const { t } = useTranslation();
  const { cfg, status, endAt } = quest;
  // Both prices are computed for any status, but only the matching one is used. An active quest
  // with 5 hours left and a step of 2 hours costs 3 steps, since 2.5 is rounded up. For a quest
  // that hasn't started, the remaining time is negative and the result is ignored.
  const costs = {
    [ClaimStatus.acceptable]: cfg.cost,
    [ClaimStatus.active]: speedupPrice(endAt - ServerClock.now),
  };
  const texts = {
    [ClaimStatus.acceptable]: t.ui.word.start,
    [ClaimStatus.active]: t.ui.bounty.speedup,
  };
  // The cast only satisfies the lookups below. The status can also be claimable, for which `costs`
  // and `texts` have no entry; the entry then shows just the gains and gets no action text.
  const open = status as ClaimStatus.acceptable | ClaimStatus.active;
  // Gains and costs share one asset list. The button looks up its action by the status of this
  // render, and a status without an action does nothing.
  return (
    <CompactRewardEntry
      title={
        <span className="flex flex-wrap items-center gap-x-2">
          <b className={QualityStyle.text(cfg.quality)}>{t.cfg.bountyQuest[cfg.id]}</b>
          {status === ClaimStatus.active && <CountdownChip plain endAt={endAt} />}
        </span>
      }
      assets={new AssetList([...cfg.gain, ...(costs[open] ?? [])])}
      status={status}
      actionText={texts[open]}
      claim={() => ACTIONS[status]?.(quest)}
    />
  );
});

export const BountyPage = observer(function BountyPage() {
  const { t } = useTranslation();
  // Must stay below the `useTranslation` call: hooks have to run in the same order whether the
  // feature is locked or not.
  if (!FeatureGate.isEnabled(FeatureType.bounty)) return renderFeatureLockedPage(t, FeatureType.bounty);
  // The resource bar shows only the first asset of the ticket price. The config must therefore
  // keep at least one entry in `refreshItemCost`, or `ticket` would be undefined.
  const [ticket] = new AssetList(resolve(BountyConfig).cfg.refreshItemCost).cost;
  return (
    <PageContainer stores={STORES}>
      <PageHeader
        hideTitle
        title={FeatureGate.getName(t, FeatureType.bounty)}
        end={
          <ResourceBar
            assets={[AssetType.bountyPoint, AssetType.diamond, ticket!]}
            helpTips={t.ui.bounty.helpTips}
          />
        }
        hasResourceBarEnd
        headerClassName="bounty-page-header"
      />
      <PageContent columnClassName="flex flex-col gap-2">
        {bountyStore.sorted.map((quest) => (
          <BountyQuestEntry key={quest.id} quest={quest} />
        ))}
      </PageContent>
      <PageFooter defaultHref={ROUTES.TAB_HOME}>
        <BountyQuestListHeader />
      </PageFooter>
    </PageContainer>
  );
});
