import { CmdAddIdentifiedGearResultPb, CmdResultMessage, CmdResultsPb } from '@/alias/cmd-results';
import { resolve } from '@/core/container';
import { DAY_MS, HOUR_MS } from '@/core/time-units';
import { GearConfig } from '@/inventory/gear/tables/gear-config';
import {
  AssetType,
  AuctionCurrency,
  AuctionListingStatus,
  CmdSource,
  CmdType,
  GEAR_TYPE_LIST,
  Quality,
} from '@/proto-enums';
import { cmdCrystal } from '@/rules/commands';
import type { AuctionListingPb } from '@/shops/auction/messages';
import { AuctionConfig } from '@/shops/auction/tables/auction-config';
import { runCommands } from '../../rules/engine';
import { push } from '../../wire/main-channel';
import { type Complete, type Player, world, defineWorldData } from '../../world/world';
import { botPlayers } from '../guild/guilds';
import { type RolledGear, rollGear } from '../inventory/gear-rolls';
import { identifiedGears, modelOf } from '../inventory/identified-gear';

/** `gear` is undefined if the player offers crystals. */
export type Listing = Omit<Complete<AuctionListingPb>, 'gear'> & { gear?: RolledGear };

const KEEP_ENDED_MS = 7 * DAY_MS;
const BOT_LISTINGS = 50;
const RESTOCK_MS = HOUR_MS;

/** Don't rename `offers` to `listings`: saved worlds contain the name `offers`. */
const auctionData = defineWorldData('auction', () => ({ offers: [] as Listing[], stockedAt: 0 }));

export const isActive = ({ status, expiresAt }: Listing) =>
  status === AuctionListingStatus.active && expiresAt > Date.now();

export function newListing(
  seller: Player,
  terms: Pick<Listing, 'assetType' | 'currency' | 'price'> & Partial<Listing>,
) {
  const { createdAt = Date.now() } = terms;
  const listing: Listing = {
    id: world().nextId(),
    sellerId: seller.id,
    assetAmount: 0,
    status: AuctionListingStatus.active,
    expiresAt: createdAt + resolve(AuctionConfig).cfg.durationHours * HOUR_MS,
    createdAt,
    ...terms,
  };
  auctionData().offers.push(listing);
  return listing;
}

export function giveAssets(player: Player, { gear, assetAmount }: Listing) {
  if (!gear) return runCommands(player, [cmdCrystal(assetAmount)]);
  identifiedGears(player)[gear.id] = gear;
  return [CmdAddIdentifiedGearResultPb.create({ type: CmdType.addIdentifiedGear, gear })];
}

/** Gives the assets of expired listings back to the sellers, even if their bag is full. */
function endExpiredListings() {
  const { players } = world();
  for (const listing of auctionData().offers) {
    if (listing.status !== AuctionListingStatus.active || isActive(listing)) continue;
    listing.status = AuctionListingStatus.expired;
    const seller = players[listing.sellerId]!;
    const results = giveAssets(seller, listing);
    push(
      seller,
      CmdResultMessage.create({
        results: CmdResultsPb.create({ source: CmdSource.AUCTION_CANCEL, results }),
      }),
    );
  }
  auctionData().offers = auctionData().offers.filter(
    ({ expiresAt }) => expiresAt > Date.now() - KEEP_ENDED_MS,
  );
}

const rounded = (price: number) => Number(price.toPrecision(2));

function addBotListing(createdAt: number) {
  const { random } = world();
  const seller = random.pick(botPlayers());
  const priceFactor = 0.6 + random.fraction();
  if (random.chance(0.15)) {
    const assetAmount = random.between(1, 30) * 5;
    const price = rounded(assetAmount * 9000 * priceFactor);
    return newListing(seller, {
      assetType: AssetType.crystal,
      assetAmount,
      currency: AuctionCurrency.gold,
      price,
      createdAt,
    });
  }
  const wearable = resolve(GearConfig)
    .cfgByType(random.pick(GEAR_TYPE_LIST))
    .filter(({ level }) => level <= seller.profile.level);
  const gear = { ...rollGear(random.pick(wearable.slice(-4)), seller.profile.level), bound: false };
  const { cfg, quality } = modelOf(gear);
  const worth = cfg.price * 3 ** quality * priceFactor;
  const forCrystals = quality >= Quality.epic;
  return newListing(seller, {
    assetType: AssetType.identifiedGear,
    gear,
    currency: forCrystals ? AuctionCurrency.crystal : AuctionCurrency.gold,
    price: Math.max(1, rounded(Math.round(forCrystals ? worth / 10_000 : worth))),
    createdAt,
  });
}

/** Fills the auction with listings of bots. The creation times of these listings are spread over the last days. */
function addBotListings() {
  const auction = auctionData();
  const now = Date.now();
  if (now - auction.stockedAt < RESTOCK_MS) return;
  const botIds = new Set(botPlayers().map(({ id }) => id));
  const missing =
    BOT_LISTINGS -
    auction.offers.filter((listing) => isActive(listing) && botIds.has(listing.sellerId)).length;
  const since = Math.max(auction.stockedAt, now - 3 * DAY_MS);
  for (let n = 1; n <= missing; n++) addBotListing(Math.round(since + ((now - since) * n) / missing));
  auction.stockedAt = now;
}

/**
 * Ends expired listings and gives the assets back to the sellers. Don't call this in a route that can refuse the
 * request: a refusal undoes all changes to the player who sent the request. If this player is a seller, the returned
 * assets would be lost.
 */
export function updateListings(): readonly Listing[] {
  endExpiredListings();
  addBotListings();
  return auctionData().offers;
}

export const findListing = (id?: string | null) => auctionData().offers.find((listing) => listing.id === id);
export const listingsOf = (player: Player) =>
  auctionData().offers.filter(({ sellerId }) => sellerId === player.id);
