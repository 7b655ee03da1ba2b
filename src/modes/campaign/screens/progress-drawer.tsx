/*
 * Shows all campaign areas in a drawer, with one tab per difficulty. The tabs are derived from the
 * area list and kept in a tab store that is created once per opened drawer. The selected tab
 * filters the areas into cards, and each card opens its own drawer. The drawer starts on the
 * difficulty of the current area and moves to the next one when the player reaches it.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import {
  DrawerContent,
  DrawerDescription,
  DrawerHeader,
  DrawerModal,
  DrawerScroll,
  DrawerTitle,
} from '@/kit/drawer';
import { openDialog } from '@/kit/open-dialog';
import { QualityStyle } from '@/kit/quality-style';
import { ScrollableTabs } from '@/page/scrollable-tabs';
import { tabPanelProps } from '@/page/tab-panels';
import { type TabDef, TabsStore } from '@/page/tabs-store';
import { campaignStore } from '../campaign-store';
import { CampaignAreaIndex } from '../tables/campaign-areas';
import { CampaignAreaCard } from './area-card';

/**
 * The area list must stay in blocks of this size, one block per difficulty. The areas at 0, 8, 16
 * and so on each give a tab, so a block of another size would lead to doubled or missing tabs.
 */
const AREAS_PER_DIFFICULTY = 8;

/**
 * The difficulty of the current area. If all stages are cleared, there is no current area, so start with the first
 * difficulty.
 */
const currentDifficulty = () => {
  const { areas, progressIndex } = resolve(CampaignAreaIndex);
  return areas[progressIndex(campaignStore.clearedId)]?.difficulty ?? areas[0]!.difficulty;
};

/** One tab per difficulty. Difficulties that the player hasn't reached are paler. */
const difficultyTabDefs = (): TabDef[] => {
  // The first area of a block supplies the tab's colour and decides whether it counts as reached.
  // With 80 stages cleared the reached index is 8, so the tabs starting at 0 and 8 are normal and
  // the one at 16 is paler.
  const { areas, progressIndex } = resolve(CampaignAreaIndex);
  return areas
    .map(({ difficulty, quality }, index) => ({ difficulty, quality, index }))
    .filter(({ index }) => index % AREAS_PER_DIFFICULTY === 0)
    .map(({ difficulty, quality, index }) => ({
      tab: difficulty,
      // The label is translated on rendering, not when the definitions are built, so it isn't tied
      // to the language of that moment.
      render: (t) => t.enum.difficulty[difficulty],
      triggerClass: mergeClassNames(
        'border text-outline text-white opacity-60 hover:opacity-80 data-[state=active]:opacity-100',
        QualityStyle.border(quality),
        QualityStyle.opacityBackground(quality, 80),
        index > progressIndex(campaignStore.clearedId) && 'opacity-50',
      ),
    }));
};

export const CampaignProgressDrawer = observer(function CampaignProgressDrawer() {
  const { t } = useTranslation();
  const reached = currentDifficulty();
  // The initializer runs only on the first render. A new store on each render would lose the tab
  // the player has picked. The paler style is therefore also fixed as of opening.
  const [tabs] = useState(() => new TabsStore({ defs: difficultyTabDefs(), defaultTab: reached }));
  // Follows progress made while the drawer is open: going from 79 to 80 cleared stages switches
  // from the first difficulty to the second. The effect depends on the reached difficulty and not
  // on the selected tab, so a tab picked by hand stays selected until that difficulty changes.
  useEffect(() => {
    if (!tabs.isActive(String(reached))) void tabs.changeTab(String(reached));
  }, [tabs, reached]);
  // The tab store holds its tab as a string, so the difficulty is converted before the comparison.
  // Without this, a numeric difficulty would match no tab and the list would be empty.
  const shown = resolve(CampaignAreaIndex).areas.filter(({ difficulty }) => String(difficulty) === tabs.tab);
  return (
    <DrawerModal>
      <DrawerContent fillHeight data-testid="campaign-progress-drawer">
        <DrawerHeader>
          <DrawerTitle>{t.ui.campaign.progress}</DrawerTitle>
        </DrawerHeader>
        <DrawerDescription className="sr-only" />
        <ScrollableTabs tabsStore={tabs} placement="top" dividerBorderColor="active" />
        <DrawerScroll {...tabPanelProps(tabs)} className="flex flex-col gap-3 py-3">
          {shown.map((area) => (
            <CampaignAreaCard key={area.areaId} area={area} />
          ))}
        </DrawerScroll>
      </DrawerContent>
    </DrawerModal>
  );
});

export const openCampaignProgressDrawer = () => openDialog(() => <CampaignProgressDrawer />);
