/*
 * Lays out the summon screen with its normal, seer and themed tabs. One tabs store decides which
 * panel is active and is shared by the panels and the tab strip in the footer. The active tab also
 * selects the title, help tips and currencies of the header. The themed tab changes the frame as
 * well: it adds its own header overlay, hero band and footer content, and drops the store link.
 */
import { observer } from 'mobx-react-lite';
import { ownEntry } from '@/core/own-entry';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import {
  PageContainer,
  PageFooter,
  PageHeader,
  ScrollableTabs,
  TabPanel,
  renderTabContent,
  useTabs,
} from '@/page';
import { ShopType } from '@/proto-enums';
import { StoreLinkButton } from '@/rules/ui/feature-links';
import { ThemedSummonFooter } from '../../themed-summon/screens/themed-footer';
import { ThemedSummonHeaderOverlay, ThemedSummonHeroBand } from '../../themed-summon/screens/themed-header';
import { ThemedSummonStageList } from '../../themed-summon/screens/themed-stages';
import './summon-reveal';
import { SUMMON_PAGE_TABS, SummonBasicTab, SummonSeerTab, SummonTabCurrencies } from './summon-tabs';

const COLUMN = 'flex flex-col gap-6 pt-6 pb-8';

export const SummonPage = observer(function SummonPage() {
  const { t } = useTranslation();
  const tabsStore = useTabs({ defs: SUMMON_PAGE_TABS });
  const { tab } = tabsStore;
  const { helpTips, seerHelpTips, themedHelpTips } = t.ui.summon;
  // The normal tab has no entry in this map, so it gets the general `helpTips`.
  const tips = ownEntry({ seer: seerHelpTips, themed: themedHelpTips }, tab) ?? helpTips;
  // Switches the parts outside the panels. They are siblings of the panels, so they must check the
  // tab themselves.
  const themed = tabsStore.isActive('themed');
  return (
    <PageContainer lowScreenSidebar={themed ? 'header' : undefined}>
      <PageHeader
        hideTitle
        title={renderTabContent(SUMMON_PAGE_TABS, tab, t)}
        end={<SummonTabCurrencies tab={tab} helpTips={tips} />}
        hasResourceBarEnd
        bandOverlay={themed && <ThemedSummonHeaderOverlay />}
        bottom={themed && <ThemedSummonHeroBand />}
      />
      <TabPanel tabsStore={tabsStore} tab="normal" columnClassName={COLUMN}>
        <SummonBasicTab />
      </TabPanel>
      <TabPanel tabsStore={tabsStore} tab="seer" columnClassName={COLUMN}>
        <SummonSeerTab />
      </TabPanel>
      <TabPanel tabsStore={tabsStore} tab="themed" columnClassName={COLUMN}>
        <ThemedSummonStageList />
      </TabPanel>
      <PageFooter
        defaultHref={ROUTES.TAB_HOME}
        tabs={<ScrollableTabs tabsStore={tabsStore} />}
        end={!themed && <StoreLinkButton type={ShopType.summon} />}
      >
        {themed && <ThemedSummonFooter />}
      </PageFooter>
    </PageContainer>
  );
});
