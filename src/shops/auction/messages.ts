/*
 * Declares the messages that the auction exchanges with the server: the listing itself, and a
 * request and a response each for browsing, the player's own listings, creating, buying and
 * canceling. Requests also name their route. Every field has a one-letter key that counts only
 * within its message: `price` is `g` in a listing but `e` in a create request.
 */
import { CmdResultsPb } from '@/alias/cmd-results';
import { GearIdentifiedPb } from '@/inventory/identified-gear/messages';
import { boolean, number, struct, record, records, request, response, text } from '@/net/record';
import type { AssetType, AuctionCurrency, AuctionListingStatus, AuctionSort, GearType } from '@/proto-enums';

/**
 * `assetType` decides which fields matter: `assetAmount` for crystals, `gear` for identified gear.
 */
export class AuctionListingPb extends struct('AuctionListingPb', {
  id: text('a'),
  sellerId: text('b'),
  assetType: number<AssetType>('c'),
  gear: record('d', () => GearIdentifiedPb),
  assetAmount: number('e'),
  currency: number<AuctionCurrency>('f'),
  /** Price of the whole listing, not of one unit. */
  price: number('g'),
  status: number<AuctionListingStatus>('h'),
  expiresAt: number('i'),
  createdAt: number('j'),
}) {}

/**
 * The first page is requested without a cursor. `cursorId` is the id of the last loaded listing,
 * and `cursorPrice`, its unit price, is added only when sorting by price.
 */
export class AuctionBrowseRequest extends request('AuctionBrowseRequest', '/api/auction/browse', {
  assetType: number<AssetType>('a'),
  currency: number<AuctionCurrency>('b'),
  cursorId: text('c'),
  limit: number('d'),
  name: text('e'),
  gearType: number<GearType>('f'),
  sort: number<AuctionSort>('g'),
  cursorPrice: number('h'),
}) {}
export class AuctionBrowseResponse extends response('AuctionBrowseResponse', {
  listings: records('a', () => AuctionListingPb),
  hasMore: boolean('b'),
}) {}

/**
 * Has no cursor or limit, so the response replaces the whole list.
 */
export class AuctionMyListRequest extends request('AuctionMyListRequest', '/api/auction/my-list', {}) {}
export class AuctionMyListResponse extends response('AuctionMyListResponse', {
  listings: records('a', () => AuctionListingPb),
}) {}

export class AuctionCreateRequest extends request('AuctionCreateRequest', '/api/auction/create', {
  assetType: number<AssetType>('a'),
  gearId: text('b'),
  assetAmount: number('c'),
  currency: number<AuctionCurrency>('d'),
  price: number('e'),
}) {}
export class AuctionCreateResponse extends response('AuctionCreateResponse', {
  listing: record('a', () => AuctionListingPb),
  results: record('b', () => CmdResultsPb),
}) {}

export class AuctionBuyRequest extends request('AuctionBuyRequest', '/api/auction/buy', {
  listingId: text('a'),
}) {}
/**
 * `gear` is merged into `results` before these are processed.
 */
export class AuctionBuyResponse extends response('AuctionBuyResponse', {
  results: record('a', () => CmdResultsPb),
  gear: record('b', () => GearIdentifiedPb),
}) {}

export class AuctionCancelRequest extends request('AuctionCancelRequest', '/api/auction/cancel', {
  listingId: text('a'),
}) {}
export class AuctionCancelResponse extends response('AuctionCancelResponse', {
  listing: record('a', () => AuctionListingPb),
  results: record('b', () => CmdResultsPb),
}) {}
