/*
 * Keeps the world-wide list of auction offers, returns the assets of expired ones and keeps the
 * auction stocked with offers of bots. Offers of players and bots are stored in the same list and
 * created by the same function. `updateOffers` brings the list up to date: it ends expired offers
 * first and then restocks. Nothing here runs on a timer, so an offer can be past its expiry and
 * still have the active status until the next update.
 */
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
export type Offer = Omit<Complete<AuctionListingPb>, 'gear'> & { gear?: RolledGear };

const KEEP_ENDED_MS = 7 * DAY_MS;
const BOT_OFFERS = 50;
const RESTOCK_MS = HOUR_MS;

const auctionData = defineWorldData('auction', () => ({ offers: [] as Offer[], stockedAt: 0 }));

/**
 * The time is checked too, because the status changes only during an update.
 */
export const isActive = ({ status, expiresAt }: Offer) =>
  status === AuctionListingStatus.active && expiresAt > Date.now();

export function newOffer(
  seller: Player,
  terms: Pick<Offer, 'assetType' | 'currency' | 'price'> & Partial<Offer>,
) {
  const { createdAt = Date.now() } = terms;
  // `terms` is spread last, so it can override any default. The expiry is calculated from
  // `createdAt`, so a backdated offer also ends earlier. The asset isn't taken from the seller
  // here; that is up to the caller.
  const offer: Offer = {
    id: world().nextId(),
    sellerId: seller.id,
    assetAmount: 0,
    status: AuctionListingStatus.active,
    expiresAt: createdAt + resolve(AuctionConfig).cfg.durationHours * HOUR_MS,
    createdAt,
    ...terms,
  };
  auctionData().offers.push(offer);
  return offer;
}

export function giveAssets(player: Player, { gear, assetAmount }: Offer) {
  if (!gear) return runCommands(player, [cmdCrystal(assetAmount)]);
  // The gear is stored directly under its id, without a check for room in the bag.
  identifiedGears(player)[gear.id] = gear;
  return [CmdAddIdentifiedGearResultPb.create({ type: CmdType.addIdentifiedGear, gear })];
}

/** Gives the assets of expired offers back to the sellers, even if their bag is full. */
function endExpiredOffers() {
  const { players } = world();
  for (const offer of auctionData().offers) {
    // Only offers that are still marked active but have run out get past this line. The new status
    // makes later updates skip them, so the assets are returned once.
    if (offer.status !== AuctionListingStatus.active || isActive(offer)) continue;
    offer.status = AuctionListingStatus.expired;
    const seller = players[offer.sellerId]!;
    const results = giveAssets(seller, offer);
    push(
      seller,
      CmdResultMessage.create({
        results: CmdResultsPb.create({ source: CmdSource.AUCTION_CANCEL, results }),
      }),
    );
  }
  // Sold and cancelled offers are also kept until 7 days after their expiry time. The filter has
  // to follow the loop, or an old active offer could be dropped before its assets are returned.
  // The assignment creates a new array, so references to the previous one become outdated.
  auctionData().offers = auctionData().offers.filter(
    ({ expiresAt }) => expiresAt > Date.now() - KEEP_ENDED_MS,
  );
}

/**
 * Keeps two significant digits: 12_345 becomes 12_000.
 */
const rounded = (price: number) => Number(price.toPrecision(2));

function addBotOffer(createdAt: number) {
  const { random } = world();
  const seller = random.pick(botPlayers());
  const priceFactor = 0.6 + random.fraction();
  if (random.chance(0.15)) {
    const assetAmount = random.between(1, 30) * 5;
    const price = rounded(assetAmount * 9000 * priceFactor);
    return newOffer(seller, {
      assetType: AssetType.crystal,
      assetAmount,
      currency: AuctionCurrency.gold,
      price,
      createdAt,
    });
  }
  // The candidates are the last four entries, in table order, that the bot's level allows.
  const wearable = resolve(GearConfig)
    .cfgByType(random.pick(GEAR_TYPE_LIST))
    .filter(({ level }) => level <= seller.profile.level);
  const gear = { ...rollGear(random.pick(wearable.slice(-4)), seller.profile.level), bound: false };
  const { cfg, quality } = modelOf(gear);
  // Each step of quality triples the value. With a table price of 1000, quality 2 and a factor of
  // 1, the gear is worth 9000.
  const worth = cfg.price * 3 ** quality * priceFactor;
  const forCrystals = quality >= Quality.epic;
  // Prices in crystals are the worth divided by 10_000. A worth of 4000 would round to 0, so the
  // minimum of 1 applies.
  return newOffer(seller, {
    assetType: AssetType.identifiedGear,
    gear,
    currency: forCrystals ? AuctionCurrency.crystal : AuctionCurrency.gold,
    price: Math.max(1, rounded(Math.round(forCrystals ? worth / 10_000 : worth))),
    createdAt,
  });
}

/** Fills the auction with offers of bots. The creation times of these offers are spread over the last days. */
function addBotOffers() {
  const own = auctionData();
  const now = Date.now();
  // Restocks at most once an hour. A new world has `stockedAt` 0, so its first update fills the
  // auction.
  if (now - own.stockedAt < RESTOCK_MS) return;
  const botIds = new Set(botPlayers().map(({ id }) => id));
  const missing =
    BOT_OFFERS - own.offers.filter((offer) => isActive(offer) && botIds.has(offer.sellerId)).length;
  const since = Math.max(own.stockedAt, now - 3 * DAY_MS);
  // If 3 offers are missing 3 hours after the last restock, they are dated 1, 2 and 3 hours after
  // it, the last one now. If none are missing, the loop doesn't run, so there is no division by
  // zero.
  for (let n = 1; n <= missing; n++) addBotOffer(Math.round(since + ((now - since) * n) / missing));
  own.stockedAt = now;
}

/**
 * Gives the assets of expired offers back to the sellers, and adds offers of bots. Don't refuse the request after this
 * call: a refusal undoes changes to the player's data, so returned assets could be lost.
 */
export function updateOffers(): readonly Offer[] {
  endExpiredOffers();
  addBotOffers();
  return auctionData().offers;
}

export const findOffer = (id?: string | null) => auctionData().offers.find((offer) => offer.id === id);
export const offersOf = (player: Player) =>
  auctionData().offers.filter(({ sellerId }) => sellerId === player.id);
