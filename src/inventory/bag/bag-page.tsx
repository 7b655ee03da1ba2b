import { autorun } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { onboardingGuide } from '@/shell/guide/onboarding-guide';
import {
  KeepAliveGate,
  PageContainer,
  PageContent,
  PageFooter,
  PageHeader,
  ScrollableTabs,
  type TabsStore,
  renderTabContent,
  useLazyTabMount,
  useTabs,
} from '@/shell/page';
import { ROUTES } from '@/shell/routes';
import { identifiedGearStore } from '../identified-gear/identified-gear-store';
import { createGearSellSelection } from '../identified-gear/sell-selection';
import { GearSellFooter } from '../identified-gear/ui/gear-sell-footer';
import { IdentifiedGearList } from '../identified-gear/ui/identified-gear-list';
import { GearList, ItemList, TrinketList } from './bag-lists';
import { BAG_TABS, GUIDED_BAG_TABS } from './bag-tabs';
import { GearListToolbar, ItemListToolbar, TrinketListToolbar } from './bag-toolbars';

interface BagProps {
  tabsStore: TabsStore;
}

/** Which pieces are being sold, while the player is at it. Another tab ends it. */
function useSale(tab: string) {
  const [selection] = useState(createGearSellSelection);
  const [selling, setSelling] = useState(false);
  if (selling && tab !== 'identified') setSelling(false);
  useEffect(() => autorun(() => selection.setCandidates(identifiedGearStore.filtered)), [selection]);
  useEffect(() => {
    if (!selling) selection.deselectAll();
  }, [selling, selection]);
  return { selection, selling, setSelling };
}

interface TabListProps extends BagProps {
  tab: string;
  /** By which tools that measure the page find the list. */
  perfKey: string;
  children: ReactNode;
}

/** Once shown, a list stays where it was scrolled to, behind the others. */
const TabList = observer(({ tabsStore, tab, perfKey, children }: TabListProps) => {
  const mounted = useLazyTabMount(tabsStore.tab);
  if (!mounted.has(tab)) return null;
  return (
    <PageContent hidden={!tabsStore.isActive(tab)} data-perf-ready={perfKey}>
      {children}
    </PageContent>
  );
});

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
  const { selection, selling, setSelling } = useSale(tab);
  return (
    <>
      <TabList tabsStore={tabsStore} tab="identified" perfKey="bag-gear">
        <IdentifiedGearList selection={selling ? selection : undefined} />
      </TabList>
      <TabList tabsStore={tabsStore} tab="unidentified" perfKey="bag-gear">
        <GearList />
      </TabList>
      <TabList tabsStore={tabsStore} tab="item" perfKey="bag-item">
        <ItemList />
      </TabList>
      <TabList tabsStore={tabsStore} tab="trinket" perfKey="bag-trinket">
        <TrinketList />
      </TabList>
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

/** Everything that the player owns besides heroes. */
export const BagPage = observer(function BagPage() {
  const tabsStore = useTabs({ defs: GUIDED_BAG_TABS, identity: ROUTES.TAB_BAG });
  const { tab } = tabsStore;
  useEffect(() => void onboardingGuide.setBagPageTab(tab), [tab]);
  useEffect(() => () => void onboardingGuide.setBagPageTab(null), []);
  return (
    <PageContainer>
      <BagPageHeader tabsStore={tabsStore} />
      <KeepAliveGate keepAlive>
        <BagPageBody tabsStore={tabsStore} />
      </KeepAliveGate>
    </PageContainer>
  );
});

/** The same beside another page on wide screens. */
export const BagTabContent = ({ tabsStore }: BagProps) => (
  <>
    <BagPageHeader tabsStore={tabsStore} />
    <BagPageBody tabsStore={tabsStore} />
  </>
);

export const bagPane = { Content: BagTabContent, defs: BAG_TABS };
