/*
 * Renders the treasure page, with a list of bosses or an empty state above a footer for hunting
 * and summoning. If the feature is locked, a locked page replaces all of this. The list comes from
 * `treasureStore` and is reloaded when the player enters the page, so it follows both the player's
 * own actions and those of others.
 */
import { observer } from 'mobx-react-lite';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { EmptyState } from '@/kit/empty-state';
import { PageContainer, PageContent, PageFooter, PageHeader, usePageEnter } from '@/page';
import { AssetType, FeatureType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { FRIENDSHIP_SIGIL } from '../tables/treasure-config';
import { treasureStore } from '../treasure-store';
import { TreasureBossEntry } from './treasure-boss-entry';
import { TreasureHeader } from './treasure-header';

/**
 * Both arrays are created once, outside the component, so they stay identical from render to
 * render.
 */
const STORES = [treasureStore];
const HEADER_ASSETS = [{ type: AssetType.item, cfgId: FRIENDSHIP_SIGIL }];

/** Bosses that the player fights together with friends and guild members. */
export const TreasurePage = observer(function TreasurePage() {
  const { t } = useTranslation();
  const locked = !FeatureGate.isEnabled(FeatureType.treasure);
  // Other players might have found or fought bosses since the last load.
  usePageEnter(() => {
    // A store that is not synced is skipped here. `PageContainer` receives it through `STORES`.
    if (treasureStore.synced) treasureStore.reload();
  });
  // This return must stay below the hooks, because React needs the same hooks in the same order
  // even if the feature gets unlocked between two renders.
  if (locked) return renderFeatureLockedPage(t, FeatureType.treasure);
  const { bosses } = treasureStore;
  return (
    <PageContainer lowScreenSidebar="both" stores={STORES}>
      <PageHeader
        title={FeatureGate.getName(t, FeatureType.treasure)}
        end={<ResourceBar assets={HEADER_ASSETS} helpTips={t.ui.treasure.helpTips} />}
        hasResourceBarEnd
        headerClassName="treasure-page-header"
      />
      <PageContent data-testid="treasure-list-scroll">
        {bosses.length ? (
          bosses.map((boss) => <TreasureBossEntry key={boss.id} boss={boss} />)
        ) : (
          <EmptyState fill message={t.ui.treasure.empty} />
        )}
      </PageContent>
      <PageFooter defaultHref={ROUTES.TAB_HOME}>
        <TreasureHeader />
      </PageFooter>
    </PageContainer>
  );
});
