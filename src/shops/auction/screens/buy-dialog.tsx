/*
 * Asks the player to confirm buying an auction listing and shows what is for sale and its price.
 * `openAuctionBuyDialog` opens the dialog, and confirming hands the listing and `dismiss` to
 * `AuctionService.buy`.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { IdentifiedGear } from '@/inventory/identified-gear/identified-gear';
import { IdentifiedGearSummary } from '@/inventory/identified-gear/ui/identified-gear-views';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { AssetLineList } from '@/rules/ui/asset-line';
import { ConfirmCostDialog } from '@/rules/ui/confirm-cost-dialog';
import { AuctionService } from '../auction-service';
import { auctionListingAssets, auctionPrice } from '../listing';
import type { AuctionListingPb } from '../messages';

interface AuctionBuyDialogProps {
  listing: AuctionListingPb;
  dismiss: Dismiss;
}

/**
 * Doesn't close itself after a purchase: `dismiss` goes to the service along with the listing,
 * while the confirm dialog gets it as well.
 */
const AuctionBuyDialog = observer(function AuctionBuyDialog({ listing, dismiss }: AuctionBuyDialogProps) {
  const { t } = useTranslation();
  // Empty for listings without gear, and also if `fromPb` returns nothing. In both cases the
  // dialog falls back to the plain list of assets.
  const gear = listing.gear && IdentifiedGear.fromPb(listing.gear);
  return (
    <ConfirmCostDialog
      title={t.ui.store.purchase}
      costAssets={auctionPrice(listing)}
      onConfirm={() => AuctionService.buy(listing, dismiss)}
      dismiss={dismiss}
    >
      <div className="flex flex-col gap-3">
        {gear ? (
          <>
            <IdentifiedGearSummary gear={gear} />
            <p className="text-center text-sm text-muted-foreground">{t.ui.auction.buyBoundTip}</p>
          </>
        ) : (
          <AssetLineList assets={auctionListingAssets(listing)} className="items-center" />
        )}
      </div>
    </ConfirmCostDialog>
  );
});

export const openAuctionBuyDialog = (listing: AuctionListingPb) =>
  openDialog(({ dismiss }) => <AuctionBuyDialog listing={listing} dismiss={dismiss} />);
