/*
 * Shows the auction page with its three tabs: browsing, the player's own listings and selling. The
 * tabs read their listings from `auctionStore` and the gear from `identifiedGearStore`; as
 * observers, they render again when these change. Actions go through `AuctionService`, which
 * updates the same stores, so the tabs pass no results to each other.
 */
import { computed } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import type { IdentifiedGear } from '@/inventory/identified-gear/identified-gear';
import { identifiedSorter } from '@/inventory/identified-gear/identified-gear-rules';
import { identifiedGearStore } from '@/inventory/identified-gear/identified-gear-store';
import { isProtected } from '@/inventory/identified-gear/protected-gear';
import { onContentShown } from '@/kit/accidental-taps';
import { AsyncButton } from '@/kit/async-button';
import { EmptyState } from '@/kit/empty-state';
import { SelectionStore } from '@/kit/selection-store';
import {
  PageContainer,
  PageFooter,
  PageHeader,
  ScrollableTabs,
  type TabDef,
  TabPanel,
  renderTabContent,
  useTabs,
} from '@/page';
import { AssetType, AuctionListingStatus, FeatureType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { AuctionService } from '../auction-service';
import { auctionStore } from '../auction-store';
import { AuctionBrowseFilterDrawer } from './browse-filter';
import { AuctionListingEntry } from './listing-entry';
import { AuctionSellDrawer } from './sell-drawer';

/**
 * Defined outside the component so that each render passes the same array.
 */
const STORES = [auctionStore];
/**
 * The `tab` keys must match those of the `TabPanel` elements below.
 */
const TABS: readonly TabDef[] = [
  { tab: 'browse', render: (t) => t.ui.auction.browse },
  { tab: 'my', render: (t) => t.ui.auction.myListings },
  { tab: 'sell', render: (t) => t.ui.auction.list },
];

/**
 * The "load more" button depends on `browseHasMore`, not on the visible entries. If none of the
 * loaded listings is active any more, the empty message and the button appear together, and the
 * player can still go on.
 */
const BrowseTab = observer(function BrowseTab() {
  const { t } = useTranslation();
  const { activeBrowseListings, browseHasMore, searching } = auctionStore;
  return (
    <>
      <AuctionBrowseFilterDrawer />
      {activeBrowseListings.map((listing) => (
        <AuctionListingEntry key={listing.id} listing={listing} />
      ))}
      {!activeBrowseListings.length && <EmptyState message={t.ui.auction.browseEmpty} />}
      {browseHasMore && (
        <AsyncButton
          variant="outline"
          className="mx-auto"
          loading={searching}
          onClick={async () => {
            // Reads the query at the time of the tap, as the next page must belong to the same
            // search as the list.
            await AuctionService.browse(auctionStore.browseQuery, true);
            // The new listings appear where the button was: ignore a second tap.
            onContentShown();
          }}
        >
          {t.ui.auction.loadMore}
        </AsyncButton>
      )}
    </>
  );
});

/**
 * Sold listings are shown too, but only active ones get `onCancel`.
 */
const MyTab = observer(function MyTab() {
  const { visibleMyListings } = auctionStore;
  const { t } = useTranslation();
  if (!visibleMyListings.length) return <EmptyState message={t.ui.auction.browseEmpty} />;
  return visibleMyListings.map((listing) => (
    <AuctionListingEntry
      key={listing.id}
      listing={listing}
      showBuy={false}
      onCancel={
        listing.status === AuctionListingStatus.active ? () => AuctionService.cancel(listing.id!) : undefined
      }
    />
  ));
});

/** Bound, locked and worn gear can't be sold. */
const sellable = computed(() =>
  identifiedGearStore.records.filter((gear) => !gear.bound && !isProtected(gear)).sort(identifiedSorter),
);

/**
 * Reads `sellable` while rendering, so gear that is sold, locked or put on leaves the selection
 * list. `filter` returns a new array, so sorting it doesn't reorder the records of the store.
 */
const SellTab = observer(function SellTab() {
  // Created once per mount, so the selection survives a new render. The maximum is 1 because a
  // listing takes a single `gearId`.
  const [selection] = useState(() => new SelectionStore<IdentifiedGear>().setMaxCount(1));
  // Kept as text, so that the field can be empty or hold an unfinished entry.
  const [price, setPrice] = useState('');
  return (
    <AuctionSellDrawer
      gearSelectStore={selection}
      sellableGears={sellable.get()}
      price={price}
      onPriceChange={setPrice}
      onSellComplete={() => {
        // The listed gear has left the bag, so neither it nor its price may carry over to the next
        // offer.
        selection.deselectAll();
        setPrice('');
      }}
    />
  );
});

export const AuctionPage = observer(function AuctionPage() {
  const { t } = useTranslation();
  const tabsStore = useTabs({ defs: TABS });
  // Other players could have bought or listed gear since the last load.
  useEffect(() => {
    // Runs when the page is mounted, not on each render. Before the first load there is nothing to
    // refresh.
    if (auctionStore.synced) auctionStore.reload();
  }, []);
  // Must stay below the hooks: React needs the same hooks in each render, even if the feature is
  // unlocked while the page is open.
  if (!FeatureGate.isEnabled(FeatureType.auction)) return renderFeatureLockedPage(t, FeatureType.auction);
  return (
    <PageContainer stores={STORES}>
      <PageHeader
        title={renderTabContent(TABS, tabsStore.tab, t) ?? FeatureGate.getName(t, FeatureType.auction)}
        end={<ResourceBar assets={[AssetType.gold]} helpTips={t.ui.auction.helpTips} />}
        hasResourceBarEnd
      />
      <TabPanel tabsStore={tabsStore} tab="browse" columnClassName="flex flex-col gap-2">
        <BrowseTab />
      </TabPanel>
      <TabPanel tabsStore={tabsStore} tab="my" columnClassName="flex flex-col gap-2">
        <MyTab />
      </TabPanel>
      <TabPanel tabsStore={tabsStore} tab="sell" columnClassName="flex flex-col gap-5 pt-5">
        <SellTab />
      </TabPanel>
      <PageFooter defaultHref={ROUTES.TAB_HOME} tabs={<ScrollableTabs tabsStore={tabsStore} />} />
    </PageContainer>
  );
});
