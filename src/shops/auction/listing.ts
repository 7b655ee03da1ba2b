import { AssetType, AuctionCurrency, AuctionSort } from '@/proto-enums';
import type { AssetEntry } from '@/rules/assets/asset-entry';
import { AssetHelper } from '@/rules/assets/asset-helper';
import { AssetList } from '@/rules/assets/asset-list';
import { identifiedGearQuality } from '@/rules/assets/identified-gear-look';
import type { AuctionListingPb } from './messages';

type Listing = Partial<AuctionListingPb>;

/** The price of one crystal, or of the piece of gear. */
export const auctionUnitPrice = ({ assetType, assetAmount, price }: Listing) =>
  assetType === AssetType.crystal && assetAmount && assetAmount > 0 ? price! / assetAmount : price!;

export const auctionPriceAsset = (
  currency: AuctionCurrency | null | undefined,
  count: number,
): AssetEntry => ({
  type: currency === AuctionCurrency.gold ? AssetType.gold : AssetType.crystal,
  count,
});

export const auctionBuyCost = ({ currency, price }: Listing) => [auctionPriceAsset(currency, -(price ?? 0))];

/** The same, which also tells whether the player can pay it. */
export function auctionPrice(listing: Listing) {
  const price = new AssetList();
  price.cost = auctionBuyCost(listing);
  return price;
}

/** What the seller gets, and what is kept of the price. */
export function auctionNetGain(price: number, taxRate: number) {
  const netGain = Math.max(1, Math.floor(price * (1 - taxRate)));
  return { netGain, tax: price - netGain };
}

/** What is sold; nothing when this version does not know it. */
export function auctionListingAssets({ assetType, assetAmount, gear }: Listing): AssetEntry[] {
  if (assetType === AssetType.crystal) return [{ type: assetType, count: assetAmount ?? 0 }];
  if (assetType !== AssetType.identifiedGear || !gear) return [];
  const offered = {
    type: assetType,
    cfgId: gear.cfgId!,
    count: 1,
    gear,
    quality: identifiedGearQuality(gear),
  };
  return AssetHelper.tryAssetCfg(offered) ? [offered] : [];
}

/** Where the page after a listing begins. */
export function auctionCursorOf(listing: Listing, sort?: AuctionSort) {
  const cursorId = listing.id;
  return sort === AuctionSort.priceAsc || sort === AuctionSort.priceDesc
    ? { cursorId, cursorPrice: auctionUnitPrice(listing) }
    : { cursorId };
}
