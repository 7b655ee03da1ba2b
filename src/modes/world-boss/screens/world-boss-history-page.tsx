/*
 * Lists the ended world bosses, latest first, with a hint above them and an empty state if there
 * are none. The page observes the store's history, so a claimed reward or a reload renders the
 * affected items again.
 */
import { observer } from 'mobx-react-lite';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { EmptyState } from '@/kit/empty-state';
import { PANEL_CLASS } from '@/kit/panel-styles';
import { PageContainer, PageContent, PageFooter, PageHeader } from '@/page';
import { FeatureType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import { worldBossStore } from '../world-boss-store';
import { WorldBossHistoryItem } from './world-boss-history-item';

/**
 * Defined outside the component, so that each render passes the same array.
 */
const STORES = [worldBossStore];

export const WorldBossHistoryPage = observer(function WorldBossHistoryPage() {
  const { t } = useTranslation();
  // The hook has to run before this return, because React needs the same hooks in each render,
  // whether the feature is locked or not.
  if (!FeatureGate.isEnabled(FeatureType.worldBoss)) return renderFeatureLockedPage(t, FeatureType.worldBoss);
  const { history, historyHint, historyEmpty } = t.ui.worldBoss;
  // toSorted makes a copy. Sorting in place would change the store's observable array during
  // rendering.
  const ended = worldBossStore.history.toSorted((a, b) => b.endedAt - a.endedAt);
  return (
    <PageContainer stores={STORES}>
      <PageHeader title={history} headerClassName="world-boss-page-header" />
      <PageContent data-testid="world-boss-history-page">
        <p
          data-testid="world-boss-history-hint"
          className={`${PANEL_CLASS} mb-4 px-4 py-2 text-center text-sm`}
        >
          {historyHint}
        </p>
        {ended.map((boss) => (
          <WorldBossHistoryItem key={boss.id} boss={boss} />
        ))}
        {!ended.length && <EmptyState message={historyEmpty} />}
      </PageContent>
      <PageFooter defaultHref={ROUTES.TABS_WORLD_BOSS} />
    </PageContainer>
  );
});
