/*
 * Shows a shared auction listing in a drawer and lets the player buy it. `ShareAuctionView`
 * handles identified gear and crystals, and falls back to the unavailable text if the response
 * isn't available or has no listing. Its footer leaves the purchase to `BuyActions`, which weighs
 * the seller, the feature gate and the price, and closes the drawer through `dismiss` after a
 * successful purchase.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { GearHelper } from '@/inventory/gear/gear-helper';
import { IdentifiedGear } from '@/inventory/identified-gear/identified-gear';
import { IdentifiedGearSummary } from '@/inventory/identified-gear/ui/identified-gear-views';
import { PrimaryButton } from '@/kit/async-button';
import { Badge } from '@/kit/badge';
import { CenteredText } from '@/kit/centered-text';
import {
  DrawerActions,
  DrawerAside,
  DrawerFooter,
  DrawerHeader,
  DrawerHeaderRow,
  DrawerScroll,
  DrawerSubtitle,
  DrawerTitle,
} from '@/kit/drawer';
import { EmptyState } from '@/kit/empty-state';
import { QualityStyle } from '@/kit/quality-style';
import { playerStore } from '@/player/player-store';
import { AssetType, FeatureType } from '@/proto-enums';
import { AssetHelper } from '@/rules/assets/asset-helper';
import { FeatureGate } from '@/rules/features/feature-gate';
import { AssetCostList } from '@/rules/ui/asset-cost';
import { AssetLine } from '@/rules/ui/asset-line';
import { ConditionList } from '@/rules/ui/condition-list';
import { AuctionService } from '@/shops/auction/auction-service';
import { auctionPrice } from '@/shops/auction/listing';
import type { AuctionListingPb } from '@/shops/auction/messages';
import { shareUnavailableText } from './share-card-facts';
import type { ShareViewProps } from './share-result';

interface BuyProps {
  listing: AuctionListingPb;
  dismiss: ShareViewProps['dismiss'];
}

/**
 * The button needs both an unlocked auction feature and `enough` from `auctionPrice`. While the
 * feature is locked, its conditions are listed above the button to tell the player why it's
 * disabled. If only the funds are short, the button is disabled without that list.
 */
const BuyActions = observer(function BuyActions({ listing, dismiss }: BuyProps) {
  const { t } = useTranslation();
  const { cost, enough } = auctionPrice(listing);
  const unlocked = FeatureGate.isEnabled(FeatureType.auction);
  const buy = async () => {
    // The drawer closes only if the purchase resolves to a truthy value. Otherwise it stays open
    // and the player can try again.
    if (await AuctionService.buy(listing, dismiss)) dismiss();
  };
  // Players can't buy their own listing, so a badge replaces the button. This return has to stay
  // below the `useTranslation` call, because hooks must run in the same order on each render.
  if (listing.sellerId === playerStore.id) return <Badge>{t.ui.auction.ownListing}</Badge>;
  return (
    <>
      {!unlocked && <ConditionList cond={FeatureGate.featureCond(FeatureType.auction)} />}
      <DrawerActions>
        <PrimaryButton disabled={!unlocked || !enough} onClick={buy}>
          <AssetCostList assets={cost} />
          {t.ui.store.purchase}
        </PrimaryButton>
      </DrawerActions>
    </>
  );
});

/** Content of a drawer in which the player can buy a shared listing. */
export const ShareAuctionView = observer(function ShareAuctionView({ result, dismiss }: ShareViewProps) {
  const { t } = useTranslation();
  const { available, auctionListing: listing } = result;
  // Built from the listing even if the share is no longer available. The header can then still
  // name the item, e.g. after it was sold, as long as the response includes the listing.
  const gear = listing?.gear ? IdentifiedGear.fromPb(listing.gear) : null;
  const sellsCrystal = listing?.assetType === AssetType.crystal;
  // Used only without gear. A listing that sells neither gear nor crystals, or a missing listing,
  // gets the generic label of the share type.
  const title = sellsCrystal ? AssetHelper.getName(t, AssetType.crystal) : t.ui.share.type.auctionListing;
  return (
    <>
      <DrawerHeaderRow>
        <DrawerHeader>
          <DrawerTitle className={QualityStyle.text(gear?.quality)}>
            {gear ? GearHelper.getName(t, gear.cfgId) : title}
          </DrawerTitle>
        </DrawerHeader>
        {gear && (
          <DrawerAside>
            <DrawerSubtitle>{gear.bound ? t.ui.gear.bound : t.ui.gear.unbound}</DrawerSubtitle>
          </DrawerAside>
        )}
      </DrawerHeaderRow>
      {available && listing ? (
        <>
          <DrawerScroll>
            {gear && (
              <>
                <IdentifiedGearSummary gear={gear} hideName />
                <CenteredText className="pt-3 text-sm">{t.ui.auction.buyBoundTip}</CenteredText>
              </>
            )}
            {sellsCrystal && (
              <AssetLine
                asset={{ type: AssetType.crystal, count: listing.assetAmount ?? 0 }}
                onClick={null}
              />
            )}
          </DrawerScroll>
          <DrawerFooter className="flex flex-col items-center gap-3 pt-3">
            <BuyActions listing={listing} dismiss={dismiss} />
          </DrawerFooter>
        </>
      ) : (
        <EmptyState message={shareUnavailableText(t, result.reason)} />
      )}
    </>
  );
});
