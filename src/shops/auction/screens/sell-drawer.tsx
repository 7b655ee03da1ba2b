/*
 * Lets the player choose a piece of gear from a grid, enter a price in gold and put the gear up
 * for auction. The selection is in `gearSelectStore` and the price text belongs to the parent, so
 * both exist outside this component. Selling needs both; on success, `onSellComplete` tells the
 * parent, and on failure the inputs stay as they are.
 */
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect } from 'react';
import { useTranslation } from '@/i18n-shared';
import type { IdentifiedGear } from '@/inventory/identified-gear/identified-gear';
import { IdentifiedGearCell } from '@/inventory/identified-gear/ui/identified-gear-views';
import { PrimaryButton } from '@/kit/async-button';
import { EmptyState } from '@/kit/empty-state';
import { ScrollArea } from '@/kit/scroll-area';
import { SectionEntry } from '@/kit/section-entry';
import type { SelectionStore } from '@/kit/selection-store';
import { useAsyncAction } from '@/kit/use-async-action';
import { VIRTUAL_GRID_DEFAULTS, VirtualGrid } from '@/kit/virtual-grid';
import { AssetType, AuctionCurrency } from '@/proto-enums';
import { AuctionService } from '../auction-service';
import { PriceForm, parsePrice } from './price-form';

/**
 * Identifies cells by gear rather than position, so that a cell keeps its identity when the list
 * changes.
 */
const keyOf = ({ id }: IdentifiedGear) => id;

interface AuctionSellDrawerProps {
  /** Contains at most one piece of gear. */
  gearSelectStore: SelectionStore<IdentifiedGear>;
  sellableGears: readonly IdentifiedGear[];
  price: string;
  onPriceChange: (price: string) => void;
  onSellComplete: () => void;
}

export const AuctionSellDrawer = observer(function AuctionSellDrawer({
  gearSelectStore,
  sellableGears,
  price: typed,
  onPriceChange,
  onSellComplete,
}: AuctionSellDrawerProps) {
  const { t } = useTranslation();
  // Undefined if nothing is selected, which disables the list button.
  const [gear] = gearSelectStore.selected;
  const price = parsePrice(typed);
  // Gives the store the current gear after rendering, and again when the list changes. `void`
  // drops the store that `setCandidates` returns, because React would take a returned value for a
  // cleanup function.
  useEffect(() => void gearSelectStore.setCandidates(sellableGears), [gearSelectStore, sellableGears]);

  // Remains the same function until the store changes, so the grid doesn't get a new `renderItem`
  // on every render.
  const renderCell = useCallback(
    (each: IdentifiedGear) => <IdentifiedGearCell gear={each} selection={gearSelectStore} />,
    [gearSelectStore],
  );

  const [selling, sell] = useAsyncAction(async () => {
    // Repeats the button's condition, and also tells TypeScript that `gear` is defined below.
    if (!gear || !price) return;
    if (await AuctionService.create(AssetType.identifiedGear, AuctionCurrency.gold, price, gear))
      onSellComplete();
  });
  return (
    <>
      {/* `onSellComplete` would discard changes during the request. */}
      <SectionEntry title={t.ui.auction.selectSell} inert={selling}>
        {sellableGears.length ? (
          <ScrollArea className="max-h-[40dvh]">
            <VirtualGrid
              {...VIRTUAL_GRID_DEFAULTS}
              chunkSize={4}
              items={sellableGears}
              renderItem={renderCell}
              getItemKey={keyOf}
            />
          </ScrollArea>
        ) : (
          <EmptyState message={t.ui.bag.empty.gearIdentified} className="min-h-32" />
        )}
      </SectionEntry>
      <SectionEntry
        title={t.ui.auction.sellPrice}
        footer={
          <PrimaryButton disabled={!gear || !price} onClick={sell}>
            {t.ui.auction.list}
          </PrimaryButton>
        }
      >
        <div inert={selling}>
          <PriceForm price={typed} onPriceChange={onPriceChange} />
        </div>
      </SectionEntry>
    </>
  );
});
