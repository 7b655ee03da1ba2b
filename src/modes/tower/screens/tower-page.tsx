/*
 * Lays out the tower screen: a header with help, the list of floors and the footer. A locked
 * feature gets the standard locked page instead. `Floors` observes the stage separately from the
 * page, so clearing a floor extends the list without the page itself reading the stage.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { VirtualList } from '@/kit/virtual-list';
import { FooterHelpTip, PageContainer, PageContent, PageFooter, PageHeader } from '@/page';
import { FeatureType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import { TowerFloorConfig } from '../tables/tower-floors';
import { towerStore } from '../tower-store';
import { TowerFloorEntry } from './floor-entry';
import { TowerFooter } from './tower-footer';

/**
 * Kept outside the component so that the array stays the same across renders.
 */
const STORES = [towerStore];

/** The next floor is at the top, above all cleared floors. */
const Floors = observer(function Floors() {
  const { stage } = towerStore;
  // Keys start at 1, so stage 4 gives floors 5, 4, 3, 2, 1. At the last floor, `slice` simply
  // stops at the end and no extra row appears. It also copies the keys, so `reverse` doesn't
  // change the table's own array.
  const floors = resolve(TowerFloorConfig)
    .keys.slice(0, stage + 1)
    .reverse();
  return (
    <VirtualList measureKey={stage}>
      {floors.map((id) => (
        <TowerFloorEntry key={id} id={id} />
      ))}
    </VirtualList>
  );
});

export const TowerPage = observer(function TowerPage() {
  const { t } = useTranslation();
  // Must come after `useTranslation`, because hooks have to run in the same order on every render.
  if (!FeatureGate.isEnabled(FeatureType.tower)) return renderFeatureLockedPage(t, FeatureType.tower);
  return (
    <PageContainer stores={STORES}>
      <PageHeader
        title={FeatureGate.getName(t, FeatureType.tower)}
        end={<FooterHelpTip texts={t.ui.tower.helpTips} />}
        hasHelpTipEnd
        headerClassName="tower-page-header"
      />
      {/* If there are only a few floors, align them to the bottom. */}
      <PageContent columnClassName="flex min-h-full flex-col justify-end">
        <Floors />
      </PageContent>
      <PageFooter defaultHref={ROUTES.TAB_HOME}>
        <TowerFooter />
      </PageFooter>
    </PageContainer>
  );
});
