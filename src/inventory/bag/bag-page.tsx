import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import {
  KeepAliveGate,
  PageContainer,
  PageFooter,
  PageHeader,
  ScrollableTabs,
  TabPanel,
  type TabsStore,
  renderTabContent,
  useTabs,
} from '@/page';
import { onboardingGuide } from '@/shell/guide/onboarding-guide';
import { GearSellFooter } from '../identified-gear/ui/gear-sell-footer';
import { IdentifiedGearList } from '../identified-gear/ui/identified-gear-list';
import { useGearSale } from '../identified-gear/use-gear-sale';
import { GearList, ItemList, TrinketList } from './bag-lists';
import { BAG_TABS, GUIDED_BAG_TABS } from './bag-tabs';
import { GearListToolbar, ItemListToolbar, TrinketListToolbar } from './bag-toolbars';

interface BagProps {
  tabsStore: TabsStore;
}

const BagPageHeader = observer(function BagPageHeader({ tabsStore }: BagProps) {
  const { t } = useTranslation();
  return (
    <PageHeader
      title={renderTabContent(tabsStore.defs, tabsStore.tab, t) ?? t.ui.main.tabs.bag}
      headerClassName="bag-page-header"
    />
  );
});

const BagPageBody = observer(function BagPageBody({ tabsStore }: BagProps) {
  const { tab } = tabsStore;
  const { selection, selling, setSelling } = useGearSale(tab === 'identified');
  return (
    <>
      <TabPanel tabsStore={tabsStore} tab="identified" data-perf-ready="bag-gear">
        <IdentifiedGearList selection={selling ? selection : undefined} />
      </TabPanel>
      <TabPanel tabsStore={tabsStore} tab="unidentified" data-perf-ready="bag-gear">
        <GearList />
      </TabPanel>
      <TabPanel tabsStore={tabsStore} tab="item" data-perf-ready="bag-item">
        <ItemList />
      </TabPanel>
      <TabPanel tabsStore={tabsStore} tab="trinket" data-perf-ready="bag-trinket">
        <TrinketList />
      </TabPanel>
      <PageFooter
        hideBack
        defaultHref={ROUTES.TAB_HOME}
        tabs={<ScrollableTabs tabsStore={tabsStore} triggerClass="px-3" />}
      >
        {tab === 'identified' && (
          <GearSellFooter selection={selection} sellMode={selling} onSellModeChange={setSelling} />
        )}
        {tab === 'unidentified' && <GearListToolbar />}
        {tab === 'item' && <ItemListToolbar />}
        {tab === 'trinket' && <TrinketListToolbar />}
      </PageFooter>
    </>
  );
});

export const BagPage = observer(function BagPage() {
  const tabsStore = useTabs({ defs: GUIDED_BAG_TABS, identity: ROUTES.TAB_BAG });
  const { tab } = tabsStore;
  useEffect(() => void onboardingGuide.setBagPageTab(tab), [tab]);
  useEffect(() => () => void onboardingGuide.setBagPageTab(null), []);
  return (
    <PageContainer>
      <BagPageHeader tabsStore={tabsStore} />
      <KeepAliveGate>
        <BagPageBody tabsStore={tabsStore} />
      </KeepAliveGate>
    </PageContainer>
  );
});

/** Shows the bag next to another page, on wide screens. */
export const BagTabContent = ({ tabsStore }: BagProps) => (
  <>
    <BagPageHeader tabsStore={tabsStore} />
    <BagPageBody tabsStore={tabsStore} />
  </>
);

export const bagPane = { Content: BagTabContent, defs: BAG_TABS };
