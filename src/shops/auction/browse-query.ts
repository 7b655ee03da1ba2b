import { type AssetType, AuctionSort, type GearType } from '@/proto-enums';

/** Which offers of others are asked for; the empty one asks for all of them, the newest first. */
export interface AuctionBrowseQuery {
  name?: string;
  assetType?: AssetType;
  gearType?: GearType;
  /** The newest come first without it. */
  sort?: AuctionSort.priceAsc | AuctionSort.priceDesc;
}

/** The filter as its fields hold it; an empty one narrows nothing. */
export const AUCTION_FILTER_DEFAULTS = {
  assetType: '',
  gearType: '',
  name: '',
  sort: String(AuctionSort.newest),
};
export type AuctionFilter = typeof AUCTION_FILTER_DEFAULTS;

export function toAuctionBrowseQuery({ assetType, gearType, name, sort }: AuctionFilter): AuctionBrowseQuery {
  const query: AuctionBrowseQuery = {};
  const order = Number(sort) as AuctionSort;
  if (name.trim()) query.name = name.trim();
  if (assetType) query.assetType = Number(assetType);
  if (gearType) query.gearType = Number(gearType);
  if (order === AuctionSort.priceAsc || order === AuctionSort.priceDesc) query.sort = order;
  return query;
}

/** Whether the list shows less than all, or in another order. */
export const hasAuctionFilter = ({ name, assetType, gearType, sort }: Partial<AuctionBrowseQuery>) =>
  !!name?.trim() || assetType !== undefined || gearType !== undefined || !!sort;
