/*
 * Draws one auction listing, both for browsing and for the player's own listings. `showBuy`
 * chooses between the seller's name and the price with the net gain. The listing's status and
 * seller then decide which controls appear: share, cancel, the badge for own listings, or the
 * button that opens the buy dialog.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton, PrimaryButton } from '@/kit/async-button';
import { Badge } from '@/kit/badge';
import { mergeClassNames } from '@/kit/class-names';
import { PANEL_CLASS } from '@/kit/panel-styles';
import { playerStore } from '@/player/player-store';
import { AuctionListingStatus, ShareType } from '@/proto-enums';
import { AssetCostList } from '@/rules/ui/asset-cost';
import { AssetLineList } from '@/rules/ui/asset-line';
import { PlayerName } from '@/social/player/player-entry';
import { PlayerMenu } from '@/social/player/player-menu';
import { ShareButton } from '@/social/share/share-button';
import { auctionBuyCost, auctionListingAssets, auctionNetGain } from '../listing';
import type { AuctionListingPb } from '../messages';
import { AuctionConfig } from '../tables/auction-config';
import { openAuctionBuyDialog } from './buy-dialog';
import { AmountRow } from './price-form';

/**
 * Unpacked so that the statuses can serve as plain names and as computed keys below.
 */
const { active, sold, cancelled, expired } = AuctionListingStatus;

/**
 * The name opens the player menu. `min-w-0` lets a long name shrink and be truncated, while the
 * label keeps its width.
 */
const Seller = observer(function Seller({ id }: { id: string }) {
  const { t } = useTranslation();
  return (
    <div className="flex min-w-0 items-baseline gap-1 text-xs">
      <span className="shrink-0 text-muted-foreground">{t.ui.auction.seller}:</span>
      <PlayerMenu playerId={id}>
        <span className="min-w-0 cursor-pointer truncate">
          <PlayerName id={id} />
        </span>
      </PlayerMenu>
    </div>
  );
});

/**
 * Takes the listing's fields directly as props. A missing price counts as 0, which `AmountRow`
 * shows as '0'. The net gain is calculated with the configured tax rate, by the same function that
 * the price form uses.
 */
function OwnPrice({ price, currency }: AuctionListingPb) {
  const { t } = useTranslation();
  const { netGain } = auctionNetGain(price ?? 0, resolve(AuctionConfig).cfg.taxRate);
  return (
    <>
      <AmountRow label={t.ui.auction.price} amount={price ?? 0} currency={currency} />
      <AmountRow label={t.ui.auction.netGainLabel} amount={netGain} currency={currency} />
    </>
  );
}

interface AuctionListingEntryProps {
  listing: AuctionListingPb;
  /**
   * The cancel button appears whenever this is given, whatever the status. The caller therefore
   * has to pass it only for listings that can be canceled.
   */
  onCancel?: () => unknown;
  /** False in the tab with the player's own listings. */
  showBuy?: boolean;
}

/**
 * An active listing of another player gets the buy button, and the player's own gets a badge in
 * its place. With `showBuy` false, neither appears.
 */
export const AuctionListingEntry = observer(function AuctionListingEntry({
  listing,
  onCancel,
  showBuy = true,
}: AuctionListingEntryProps) {
  const { t } = useTranslation();
  const { id, sellerId, status } = listing;
  // If this is empty, the entry shows '-' instead of an empty list.
  const assets = auctionListingAssets(listing);
  const isActive = status === active;
  const isOwn = sellerId === playerStore.id;
  // Has no text for `active`, which is why the status is rendered only for listings that have
  // ended.
  const ends: { readonly [status in AuctionListingStatus]?: string } = {
    [sold]: t.ui.auction.sold,
    [cancelled]: t.ui.auction.statusCancelled,
    [expired]: t.ui.auction.statusExpired,
  };
  return (
    <div
      data-testid="auction-listing"
      className={mergeClassNames('flex items-center justify-between gap-3 p-3', PANEL_CLASS)}
    >
      <div className="flex min-w-0 flex-1 flex-col gap-1.5">
        {assets.length ? <AssetLineList assets={assets} /> : '-'}
        {showBuy ? <Seller id={sellerId!} /> : <OwnPrice {...listing} />}
      </div>
      <div className="flex shrink-0 flex-col items-center gap-2">
        {!isActive && <span className="text-sm text-muted-foreground">{ends[status!]}</span>}
        {isActive && isOwn && (
          <ShareButton size="sm" target={{ refId: id!, type: ShareType.auctionListing }} />
        )}
        {onCancel && (
          <AsyncButton size="sm" variant="outline" onClick={onCancel}>
            {t.ui.auction.cancel}
          </AsyncButton>
        )}
        {showBuy && isActive && isOwn && <Badge variant="outline">{t.ui.auction.ownListing}</Badge>}
        {showBuy && isActive && !isOwn && (
          <PrimaryButton size="sm" onClick={() => openAuctionBuyDialog(listing)}>
            <AssetCostList assets={auctionBuyCost(listing)} />
          </PrimaryButton>
        )}
      </div>
    </div>
  );
});
