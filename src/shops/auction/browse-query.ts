import { type AssetType, AuctionSort, type GearType } from '@/proto-enums';

export interface AuctionBrowseQuery {
  name?: string;
  assetType?: AssetType;
  gearType?: GearType;
  /** Default: newest first. */
  sort?: AuctionSort.priceAsc | AuctionSort.priceDesc;
}

/** Values of the form fields. An empty string means "all". */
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

/** Whether a filter or a sort order is set. */
export const hasAuctionFilter = ({ name, assetType, gearType, sort }: Partial<AuctionBrowseQuery>) =>
  !!name?.trim() || assetType !== undefined || gearType !== undefined || !!sort;
