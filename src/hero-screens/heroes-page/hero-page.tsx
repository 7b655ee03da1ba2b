import { autorun } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { heroStore } from '@/hero/hero-store';
import { attentionKeys } from '@/player/attention-keys';
import { attentionService } from '@/player/attention-service';
import { AssetType } from '@/proto-enums';
import type { AssetEntry } from '@/rules/assets/asset-entry';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { onboardingGuide } from '@/shell/guide/onboarding-guide';
import {
  KeepAliveGate,
  PageContainer,
  PageFooter,
  PageHeader,
  ScrollableTabs,
  TabPanel,
  type TabsStore,
  useTabs,
} from '@/shell/page';
import { ROUTES } from '@/shell/routes';
import { HeroList } from './hero-list';
import {
  createHeroListSelection,
  resetSelectForLineup,
  setupSelectForDisassemble,
} from './hero-list-selection';
import { HeroListToolbar } from './hero-list-toolbar';
import { HeroShardList } from './hero-shard-list';
import { HERO_PAGE_TABS } from './hero-tabs';

const item = (cfgId: number): AssetEntry => ({ type: AssetType.item, cfgId });
const DIAMONDS = [AssetType.diamond];
const CURRENCIES: Readonly<Record<string, readonly (AssetType | AssetEntry)[]>> = {
  disassemble: [AssetType.diamond, AssetType.gold, item(10_002)],
  replace: [AssetType.diamond, item(10_013)],
};

/** The list of heroes, and whether the player is picking those to take apart. */
function useHeroList() {
  const [selection] = useState(createHeroListSelection);
  const [picking, setPicking] = useState(false);
  useEffect(() => autorun(() => selection.setCandidates(heroStore.heroes)), [selection]);
  function setDisassembleMode(on: boolean) {
    (on ? setupSelectForDisassemble : resetSelectForLineup)(selection);
    setPicking(on);
  }
  return { selection, picking, setDisassembleMode };
}

/** Once seen, shards that are ready call no more today, unless the guide wants them summoned. */
const useShardsSeen = (tab: string) =>
  useEffect(
    () =>
      autorun(() => {
        const { active, currentStep } = onboardingGuide;
        const awaited = active && currentStep?.completion === 'hero-shard';
        if (tab === 'shard' && !awaited) attentionService.ignoreForToday(attentionKeys.heroShard);
      }),
    [tab],
  );

const HeroPageBody = observer(function HeroPageBody({
  tabsStore,
  list: { selection, picking, setDisassembleMode },
}: {
  tabsStore: TabsStore;
  list: ReturnType<typeof useHeroList>;
}) {
  return (
    <>
      <TabPanel tabsStore={tabsStore} tab="hero" data-testid="hero-list">
        <HeroList selection={selection} picking={picking} />
      </TabPanel>
      <TabPanel tabsStore={tabsStore} tab="shard">
        <HeroShardList />
      </TabPanel>
      <PageFooter hideBack defaultHref={ROUTES.TAB_HOME} tabs={<ScrollableTabs tabsStore={tabsStore} />}>
        {tabsStore.isActive('hero') && (
          <HeroListToolbar
            selection={selection}
            disassembleMode={picking}
            onDisassembleModeChange={setDisassembleMode}
          />
        )}
      </PageFooter>
    </>
  );
});

/** Everything that the player does with heroes as a whole. */
export const HeroPage = observer(function HeroPage() {
  const tabsStore = useTabs({ defs: HERO_PAGE_TABS, identity: ROUTES.TAB_HERO });
  const { tab } = tabsStore;
  const list = useHeroList();
  useEffect(() => void onboardingGuide.setHeroPageTab(tab), [tab]);
  useEffect(() => () => void onboardingGuide.setHeroPageTab(null), []);
  useShardsSeen(tab);
  const spending = list.picking && tabsStore.isActive('hero', 'shard') ? 'disassemble' : tab;
  return (
    <PageContainer>
      <PageHeader hasResourceBarEnd end={<ResourceBar assets={CURRENCIES[spending] ?? DIAMONDS} />} />
      <KeepAliveGate keepAlive>
        <HeroPageBody tabsStore={tabsStore} list={list} />
      </KeepAliveGate>
    </PageContainer>
  );
});
