/*
 * Opens two dialogs for whichever arena it is given: one to buy tickets and one with the rank
 * rewards. Texts, rewards and the purchase come from the `SeasonArena` object, while the ticket
 * price and the purchase limit come from the shared settings. The rewards dialog keeps its
 * selected tab in its own `TabsStore`, which also decides the table shown.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { currentTranslation, useTranslation } from '@/i18n-shared';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogHeader,
  DialogTabs,
  DialogTitle,
} from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import { ScrollArea } from '@/kit/scroll-area';
import { ScrollableTabs } from '@/page/scrollable-tabs';
import { tabPanelProps } from '@/page/tab-panels';
import { TabsStore } from '@/page/tabs-store';
import { AssetList } from '@/rules/assets/asset-list';
import { RankRewardTable } from '@/rules/ui/gain-displays';
import { openBuyQuantityDialog } from '@/rules/ui/quantity-dialog';
import { MAX_TICKETS_PER_PURCHASE, sharedArenaSettings } from '../../../shared-arena-settings';
import type { SeasonArena } from '../season-arena';

/**
 * Destructuring detaches `texts` and `buyTickets` from the arena, so both must work without
 * `this`.
 */
export const openArenaTicketBuyDialog = ({ texts, buyTickets }: SeasonArena) =>
  openBuyQuantityDialog(new AssetList(sharedArenaSettings().buyCmds), buyTickets, MAX_TICKETS_PER_PURCHASE, {
    title: texts(currentTranslation.t).buyTickets,
  });

const ArenaRankRewardsDialog = observer(function ArenaRankRewardsDialog({ arena }: { arena: SeasonArena }) {
  const { t } = useTranslation();
  // The initializer runs once per mounted dialog, so the selected tab survives a new render. A
  // store created directly in the body would be replaced each time.
  const [tabs] = useState(
    () =>
      new TabsStore({
        defs: [
          { tab: 'daily', render: (to) => arena.texts(to).dailyRewards },
          { tab: 'season', render: (to) => arena.texts(to).seasonRewards },
        ],
      }),
  );
  // Daily rewards are the fallback: they appear whenever the season tab isn't active.
  const { daily, season } = arena.rankRewards();
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{t.ui.season.rankRewards}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <ScrollArea {...tabPanelProps(tabs)}>
          <RankRewardTable cfgs={(tabs.isActive('season') ? season : daily).cfgs} />
        </ScrollArea>
        <DialogTabs>
          <ScrollableTabs tabsStore={tabs} divider="none" />
        </DialogTabs>
      </DialogContent>
    </Dialog>
  );
});

export const openArenaRankRewardsDialog = (arena: SeasonArena) =>
  openDialog(() => <ArenaRankRewardsDialog arena={arena} />);
