/*
 * Lets players sell identified gear and crystals to each other for gold or crystals. Creating a
 * listing takes the goods from the seller, so an active listing holds them until a purchase or a
 * cancellation changes its status and `giveAssets` hands them out. Browsing and buying work on the
 * listings kept by `auction-listings`, and the comparators here decide both the order of a page
 * and where the next page starts. The handlers run their checks before they take or give anything,
 * since a refusal doesn't undo earlier steps.
 */
import { CmdResultsPb } from '@/alias/cmd-results';
import { resolve } from '@/core/container';
import { gear as gearNames } from '@/i18n/en-US/cfg/gear';
import { GearConfig } from '@/inventory/gear/tables/gear-config';
import {
  AssetType,
  AuctionCurrency,
  AuctionListingStatus,
  AuctionSort,
  CmdSource,
  ErrorCode,
  FeatureType,
  MailType,
} from '@/proto-enums';
import { cmdCrystal, cmdGold } from '@/rules/commands';
import { FeatureTable } from '@/rules/features/feature-table';
import { auctionNetGain, auctionUnitPrice } from '@/shops/auction/listing';
import {
  AuctionBrowseRequest,
  AuctionBrowseResponse,
  AuctionBuyRequest,
  AuctionBuyResponse,
  AuctionCancelRequest,
  AuctionCancelResponse,
  AuctionCreateRequest,
  AuctionCreateResponse,
  AuctionListingPb,
  AuctionMyListRequest,
  AuctionMyListResponse,
} from '@/shops/auction/messages';
import { AuctionConfig } from '@/shops/auction/tables/auction-config';
import { requireCond } from '../../rules/conditions';
import { apply } from '../../rules/engine';
import { route } from '../../wire/routes';
import { isBot } from '../../world/players';
import { refuse } from '../../world/refusal';
import { type Player, world } from '../../world/world';
import { requireGearPlaces, requireAvailableGear, identifiedGears } from '../inventory/identified-gear';
import { sendMail } from '../social/mail';
import {
  type Listing,
  updateListings,
  findListing,
  giveAssets,
  isActive,
  newListing,
  listingsOf,
} from './auction-listings';

const settings = () => resolve(AuctionConfig).cfg;
const toRecord = (listing: Listing) => AuctionListingPb.create(listing);
/**
 * Guards creating and buying. Cancelling doesn't call it, so goods can be taken back whatever this
 * condition says.
 */
const requireAuction = (player: Player) =>
  requireCond(player, resolve(FeatureTable).cfg(FeatureType.auction).cond);

/**
 * Any currency other than gold becomes a crystal command. The sign is kept, so a negative amount
 * is a charge.
 */
const cmdCurrency = (currency: AuctionCurrency, amount: number) =>
  currency === AuctionCurrency.gold ? cmdGold(amount) : cmdCrystal(amount);

type Comparator = (a: Listing, b: Listing) => number;
/**
 * Gives 0 only for equal ids, which keeps the cursor's own listing off the next page.
 */
const byId: Comparator = (a, b) => (a.id < b.id ? -1 : Number(a.id > b.id));
/**
 * The id breaks ties, so listings with the same unit price have a fixed order. Without it, a page
 * that ends between two of them could skip or repeat one.
 */
const byPrice: Comparator = (a, b) => auctionUnitPrice(a) - auctionUnitPrice(b) || byId(a, b);
const COMPARATORS: Readonly<Record<AuctionSort, Comparator>> = {
  // Puts greater ids first, so this is the newest order only as long as later listings get greater
  // ids.
  [AuctionSort.newest]: (a, b) => byId(b, a),
  [AuctionSort.priceAsc]: byPrice,
  // Swapping the arguments also reverses the tie-break: equal prices are ordered by descending id.
  [AuctionSort.priceDesc]: (a, b) => byPrice(b, a),
};

/** Whether a listing matches the search. Only English names can be found. */
function matches({ assetType, gear }: Listing, query: AuctionBrowseRequest) {
  const name = query.name?.toLowerCase();
  if (query.assetType != null && assetType !== query.assetType) return false;
  // A gear type also excludes every listing without gear.
  if (query.gearType != null && (!gear || resolve(GearConfig).cfg(gear.cfgId).type !== query.gearType))
    return false;
  // An empty name matches everything. Listings without gear are found by the name of their enum
  // member, so "cry" finds `crystal`.
  return !name || (gear ? gearNames[gear.cfgId]! : AssetType[assetType]).toLowerCase().includes(name);
}

route(AuctionBrowseRequest, (_, query) => {
  const { cursorId, cursorPrice, limit, sort } = query;
  const compare = COMPARATORS[sort ?? AuctionSort.newest];
  // Stands for the last listing of the previous page. `cursorPrice` is its unit price.
  const cursor = { id: cursorId, price: cursorPrice } as Listing;
  // `filter` returns a new array, so sorting it leaves the order of the stored listings alone.
  const found = updateListings()
    .filter(
      (listing) =>
        isActive(listing) && matches(listing, query) && (!cursorId || compare(listing, cursor) > 0),
    )
    .sort(compare);
  // `listingLimit` is both the default page size and the limit of active listings per player. With
  // 25 matches and a limit of 20, the page has 20 listings and `hasMore` is true; with exactly 20
  // matches it is false.
  const page = found.slice(0, limit ?? settings().listingLimit);
  return AuctionBrowseResponse.create({
    listings: page.map(toRecord),
    hasMore: found.length > page.length,
  });
});

route(AuctionMyListRequest, (player) => {
  // Called for its effect on the stored listings, so it has to come before they are read.
  updateListings();
  // `map` has made a new array, so reversing in place doesn't change the stored order.
  return AuctionMyListResponse.create({ listings: listingsOf(player).map(toRecord).reverse() });
});

/**
 * Takes the goods from the player and returns the fields that describe them in the listing. Only
 * crystals go through `apply`, so gear has no command results to report.
 */
function removeAssets(player: Player, { assetType, assetAmount, gearId, currency }: AuctionCreateRequest) {
  if (assetType === AssetType.identifiedGear) {
    const gear = requireAvailableGear(player, gearId!);
    // Bought gear is given out bound, so this check also prevents reselling it.
    if (gear.bound) refuse(ErrorCode.AUCTION_INVALID_ITEM);
    delete identifiedGears(player)[gear.id];
    return { assetType, gear, results: undefined };
  }
  if (assetType !== AssetType.crystal) return refuse(ErrorCode.AUCTION_INVALID_ITEM);
  // Crystals can't be priced in crystals.
  if (currency === AuctionCurrency.crystal) refuse(ErrorCode.AUCTION_CURRENCY_INVALID);
  const amount = assetAmount ?? 0;
  // A missing amount counts as 0 and is refused here. The lower limit matters because the amount
  // is negated below: -5 would become a gain of 5 crystals.
  if (!Number.isInteger(amount) || amount < 1 || amount > settings().crystalMaxPerListing)
    refuse(ErrorCode.AUCTION_CRYSTAL_AMOUNT_INVALID);
  const results = apply(player, CmdSource.AUCTION_CREATE, cmdCrystal(-amount));
  return { assetType, assetAmount: amount, results };
}

route(AuctionCreateRequest, (player, request) => {
  requireAuction(player);
  const { currency, price } = request;
  // Sold and cancelled listings don't use up the limit.
  if (listingsOf(player).filter(isActive).length >= settings().listingLimit)
    refuse(ErrorCode.AUCTION_LISTING_LIMIT);
  if (currency == null || !(currency in AuctionCurrency)) return refuse(ErrorCode.AUCTION_CURRENCY_INVALID);
  // `!price` covers a missing price, 0 and NaN. Larger than safe integers would make later sums
  // inexact.
  if (!price || !Number.isSafeInteger(price) || price < 1) return refuse(ErrorCode.AUCTION_PRICE_TOO_LOW);
  // Has to follow the checks of currency and price, because the goods leave the player here.
  // `results` is split off for the response, and the rest becomes part of the listing.
  const { results, ...assets } = removeAssets(player, request);
  const listing = newListing(player, { ...assets, currency, price });
  return AuctionCreateResponse.create({ listing: toRecord(listing), results });
});

route(AuctionBuyRequest, (player, { listingId }) => {
  requireAuction(player);
  const listing = findListing(listingId) ?? refuse(ErrorCode.AUCTION_LISTING_NOT_FOUND);
  if (listing.sellerId === player.id) refuse(ErrorCode.AUCTION_CANNOT_BUY_OWN);
  if (!isActive(listing)) refuse(ErrorCode.AUCTION_LISTING_UNAVAILABLE);
  // Checked before the payment, so that nobody pays for gear they have no place for.
  if (listing.gear) requireGearPlaces(player, 1);
  const { currency, price, gear } = listing;
  // If the buyer can't pay, this throws while the listing is still active and can be bought by
  // others.
  const results = apply(player, CmdSource.AUCTION_BUY, cmdCurrency(currency, -price));
  listing.status = AuctionListingStatus.sold;
  const seller = world().players[listing.sellerId]!;
  // The buyer pays the full price. The tax only lowers what the seller gets by mail.
  const { netGain } = auctionNetGain(price, settings().taxRate);
  if (!isBot(seller)) sendMail(seller, { type: MailType.auctionSold, currency, gain: netGain });
  // Binds a copy of the gear, so the gear object in the sold listing stays as it was.
  const gained = giveAssets(player, { ...listing, ...(gear && { gear: { ...gear, bound: true } }) });
  // In the response, bought gear is in the field `gear`, and bought crystals are in `results`.
  if (!gear) results.results!.push(...gained);
  return AuctionBuyResponse.create({ results, gear: gear && identifiedGears(player)[gear.id] });
});

route(AuctionCancelRequest, (player, { listingId }) => {
  const listing = findListing(listingId);
  // A missing listing and one of another player get the same error, since `undefined` also differs
  // from the player's id.
  if (listing?.sellerId !== player.id) return refuse(ErrorCode.AUCTION_LISTING_NOT_FOUND);
  if (!isActive(listing)) refuse(ErrorCode.AUCTION_LISTING_UNAVAILABLE);
  if (listing.gear) requireGearPlaces(player, 1);
  listing.status = AuctionListingStatus.cancelled;
  // Nothing is charged, so there is no `apply` call and the results are assembled by hand from
  // what `giveAssets` returns.
  const results = CmdResultsPb.create({
    source: CmdSource.AUCTION_CANCEL,
    results: giveAssets(player, listing),
  });
  return AuctionCancelResponse.create({ listing: toRecord(listing), results });
});
