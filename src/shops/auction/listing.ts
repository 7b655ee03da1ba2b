import { AssetType, AuctionCurrency, AuctionSort } from '@/proto-enums';
import type { AssetEntry } from '@/rules/assets/asset-entry';
import { AssetHelper } from '@/rules/assets/asset-helper';
import { AssetList } from '@/rules/assets/asset-list';
import { identifiedGearQuality } from '@/rules/assets/identified-gear-reader';
import type { AuctionListingPb } from './messages';

type Listing = Partial<AuctionListingPb>;

/** Returns the price of one crystal, or the whole price of gear. */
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

export function auctionPrice(listing: Listing) {
  const price = new AssetList();
  price.cost = auctionBuyCost(listing);
  return price;
}

/** Divides the price into the seller's gain and the tax. The seller always gets at least 1. */
export function auctionNetGain(price: number, taxRate: number) {
  const netGain = Math.max(1, Math.floor(price * (1 - taxRate)));
  return { netGain, tax: price - netGain };
}

/** Empty for assets that this client version doesn't know. */
export function auctionListingAssets({ assetType, assetAmount, gear }: Listing): AssetEntry[] {
  if (assetType === AssetType.crystal) return [{ type: assetType, count: assetAmount ?? 0 }];
  if (assetType !== AssetType.identifiedGear || !gear) return [];
  const asset = {
    type: assetType,
    cfgId: gear.cfgId!,
    count: 1,
    gear,
    quality: identifiedGearQuality(gear),
  };
  return AssetHelper.tryAssetCfg(asset) ? [asset] : [];
}

/** The request fields that load the next listings after this one. */
export function auctionCursorOf(listing: Listing, sort?: AuctionSort) {
  const cursorId = listing.id;
  return sort === AuctionSort.priceAsc || sort === AuctionSort.priceDesc
    ? { cursorId, cursorPrice: auctionUnitPrice(listing) }
    : { cursorId };
}
