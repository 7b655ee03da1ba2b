/*
 * Puts together the hero page with its tabs for heroes, shards, fusion, replacement and the codex.
 * `HeroPage` holds the tab state and the stores and hands the same objects to the header and the
 * body, so that controls in one act on lists in the other. Only the body sits inside the
 * keep-alive gate, so the stores don't depend on it staying mounted. The disassembly mode changes
 * through a single setter, which reconfigures the selection before it switches the mode.
 */
import { autorun } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { attentionKeys } from '@/attention/attention-keys';
import { attentionService } from '@/attention/attention-service';
import { ownEntry } from '@/core/own-entry';
import { ROUTES } from '@/core/routes';
import { heroStore } from '@/hero/hero-store';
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
  useLazyTabMount,
  useTabs,
} from '@/page';
import { AssetType } from '@/proto-enums';
import type { AssetEntry } from '@/rules/assets/asset-entry';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { onboardingGuide } from '@/shell/guide/onboarding-guide';
import { HeroCodexTab, HeroCodexToolbar } from '../codex/hero-codex-tab';
import { HeroFusePanel } from '../fuse/fuse-panel';
import { HeroFuseFilters, HeroFuseList, useHeroFusions } from '../fuse/fuse-tab';
import { HeroReplacePanel, HeroReplaceTab, useHeroReplacement } from '../replace/replace-tab';
import { HeroSelectionFilterBar } from '../selection/hero-filter-bar';
import { HeroList } from './hero-list';
import {
  createHeroListSelection,
  resetSelectForLineup,
  setupSelectForDisassemble,
} from './hero-list-selection';
import { HeroListActions, HeroListToolbar } from './hero-list-toolbar';
import { HeroShardList } from './hero-shard-list';
import { HERO_PAGE_TABS } from './hero-tabs';

const item = (cfgId: number): AssetEntry => ({ type: AssetType.item, cfgId });
const DIAMONDS = [AssetType.diamond];
/**
 * Resources in the header, by tab name. `disassemble` is not a tab but an additional key for the
 * disassembly mode. Keys without an entry fall back to `DIAMONDS`.
 */
const CURRENCIES: Readonly<Record<string, readonly (AssetType | AssetEntry)[]>> = {
  disassemble: [AssetType.diamond, AssetType.gold, item(10_002)],
  replace: [AssetType.diamond, item(10_013)],
};

/**
 * Keeps the selection store and the mode in step. Change the mode only through
 * `setDisassembleMode`: if the flag changed alone, the cells would select heroes under the sorting
 * and limits of the other mode.
 */
function useHeroList() {
  // The function is passed uncalled, so React creates the store for the first render and keeps it
  // afterwards.
  const [selection] = useState(createHeroListSelection);
  const [disassembleMode, setMode] = useState(false);
  // Hands the owned heroes to the selection at once and again whenever they change. The effect
  // returns the disposer of the autorun, which stops the updates on unmount.
  useEffect(() => autorun(() => selection.setCandidates(heroStore.heroes)), [selection]);
  const setDisassembleMode = useCallback(
    (on: boolean) => {
      // Leaving the mode also clears the selection, while entering it only changes the rules for
      // sorting, filtering and selecting.
      (on ? setupSelectForDisassemble : resetSelectForLineup)(selection);
      setMode(on);
    },
    [selection],
  );
  return { selection, disassembleMode, setDisassembleMode };
}

/** Opening the shard tab hides its red dot until tomorrow, except while the onboarding guide waits for a summon. */
const useHideShardDot = (tab: string) =>
  useEffect(
    () =>
      autorun(() => {
        // Both values must be read inside the autorun. If the shard tab is already open when the
        // guide moves on from the summon step, the autorun runs again and hides the dot then.
        const { active, currentStep } = onboardingGuide;
        const guideWaits = active && currentStep?.completion === 'hero-shard';
        if (tab === 'shard' && !guideWaits) attentionService.ignoreForToday(attentionKeys.heroShard);
      }),
    [tab],
  );

/** Creates the stores of the tabs "fuse" and "replace" when the player first opens these tabs. */
function useHeroTabs(tabsStore: TabsStore) {
  const { tab } = tabsStore;
  const mounted = useLazyTabMount(tab);
  return {
    list: useHeroList(),
    fusions: useHeroFusions(mounted.has('fuse'), tab === 'fuse' ? tabsStore.getString('id') : ''),
    replacement: useHeroReplacement(mounted.has('replace')),
  };
}

interface HeroPageProps {
  tabsStore: TabsStore;
  /**
   * `fusions` and `replacement` can be missing until their tabs have been opened, so the header
   * and the body check them before use.
   */
  tabs: ReturnType<typeof useHeroTabs>;
}

const HeroPageHeader = observer(function HeroPageHeader({
  tabsStore,
  tabs: { list, fusions, replacement },
}: HeroPageProps) {
  const { t } = useTranslation();
  const { fuse, replace, materialTips } = t.ui.hero;
  const { tab } = tabsStore;
  // Only "fuse" and "replace" have tips. For the other tabs this is undefined, and the resource
  // bar then gets no help tips at all, not even `materialTips`.
  const tips = ownEntry({ fuse: fuse.desc, replace: replace.desc }, tab);
  // While the disassembly mode is on, the hero and shard tabs both show its currencies. On other
  // tabs the mode doesn't count: "replace" keeps its own entry, and "codex" falls back to the
  // diamonds.
  const spending = list.disassembleMode && tabsStore.isActive('hero', 'shard') ? 'disassemble' : tab;
  return (
    <PageHeader
      hideTitle
      title={renderTabContent(tabsStore.defs, tab, t)}
      hasResourceBarEnd
      end={
        <ResourceBar
          assets={ownEntry(CURRENCIES, spending) ?? DIAMONDS}
          helpTips={tips === undefined ? [] : [tips, ...materialTips]}
        />
      }
      bottom={
        <>
          {tab === 'hero' && (
            <HeroListActions
              disassembleMode={list.disassembleMode}
              onDisassembleModeChange={list.setDisassembleMode}
            />
          )}
          {tab === 'fuse' && fusions && <HeroFusePanel store={fusions} />}
          {tab === 'replace' && replacement && <HeroReplacePanel store={replacement} />}
        </>
      }
    />
  );
});

/**
 * The fuse and replace panels stay empty until their stores exist. The footer picks its controls
 * by the active tab, and the filters there get the store of the list they belong to.
 */
const HeroPageBody = observer(function HeroPageBody({
  tabsStore,
  tabs: { list, fusions, replacement },
}: HeroPageProps) {
  const { selection, disassembleMode, setDisassembleMode } = list;
  // End the disassemble mode when this component unmounts. `HeroPage`, which stores the mode, might stay mounted.
  useEffect(
    () => (disassembleMode ? () => setDisassembleMode(false) : undefined),
    [disassembleMode, setDisassembleMode],
  );
  return (
    <>
      <TabPanel tabsStore={tabsStore} tab="hero" data-testid="hero-list">
        <HeroList selection={selection} disassembleMode={disassembleMode} />
      </TabPanel>
      <TabPanel tabsStore={tabsStore} tab="shard">
        <HeroShardList />
      </TabPanel>
      <TabPanel tabsStore={tabsStore} tab="fuse" data-testid="hero-fusions">
        {fusions && <HeroFuseList store={fusions} />}
      </TabPanel>
      <TabPanel tabsStore={tabsStore} tab="replace" data-testid="hero-replaceable">
        {replacement && <HeroReplaceTab store={replacement} />}
      </TabPanel>
      <TabPanel tabsStore={tabsStore} tab="codex" data-testid="hero-codex">
        <HeroCodexTab />
      </TabPanel>
      <PageFooter
        hideBack
        defaultHref={ROUTES.TAB_HOME}
        tabs={<ScrollableTabs tabsStore={tabsStore} triggerClass="px-3" />}
      >
        {tabsStore.isActive('hero') && (
          <HeroListToolbar
            selection={selection}
            disassembleMode={disassembleMode}
            onDisassembleModeChange={setDisassembleMode}
          />
        )}
        {tabsStore.isActive('fuse') && fusions && <HeroFuseFilters store={fusions} />}
        {tabsStore.isActive('replace') && replacement && (
          <div className="px-3">
            <HeroSelectionFilterBar store={replacement.selection} />
          </div>
        )}
        {tabsStore.isActive('codex') && <HeroCodexToolbar />}
      </PageFooter>
    </>
  );
});

export const HeroPage = observer(function HeroPage() {
  const tabsStore = useTabs({ defs: HERO_PAGE_TABS, identity: ROUTES.TAB_HERO });
  const { tab } = tabsStore;
  const tabs = useHeroTabs(tabsStore);
  // `void` discards the result of the call, because React would take a returned value as the
  // cleanup of the effect.
  useEffect(() => void onboardingGuide.setHeroPageTab(tab), [tab]);
  // A separate effect without dependencies, so that null is set only when the page unmounts. As a
  // cleanup of the effect above, it would also run on each change of the tab, and the guide would
  // briefly see no tab.
  useEffect(() => () => void onboardingGuide.setHeroPageTab(null), []);
  useHideShardDot(tab);
  return (
    <PageContainer lowScreenSidebar={tab === 'fuse' || tab === 'replace' ? 'header' : undefined}>
      <HeroPageHeader tabsStore={tabsStore} tabs={tabs} />
      <KeepAliveGate>
        <HeroPageBody tabsStore={tabsStore} tabs={tabs} />
      </KeepAliveGate>
    </PageContainer>
  );
});
