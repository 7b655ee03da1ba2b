/*
 * Tests the auction through the requests of a seller and a buyer: selling, cancelling, refusals,
 * expiry and paged browsing. Each test starts with a new world and two players with the same level
 * and gold. Gear is put directly into their bags, while listings are created, bought and cancelled
 * through the routes. Most checks compare bags, balances and error codes after the requests.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { resolve } from '@/core/container';
import { DAY_MS } from '@/core/time-units';
import { gearIdOf } from '@/inventory/gear/gear-tier';
import { GearConfig } from '@/inventory/gear/tables/gear-config';
import type { GearIdentifiedPb } from '@/inventory/identified-gear/messages';
import {
  AssetType,
  AuctionCurrency,
  AuctionListingStatus,
  AuctionSort,
  ErrorCode,
  GearType,
} from '@/proto-enums';
import { auctionUnitPrice } from '@/shops/auction/listing';
import * as m from '@/shops/auction/messages';
import { type TestPlayer, addTestPlayer, createWorldWithPlayer } from '../../testing';
import { rollGear } from '../inventory/gear-rolls';
import { identifiedGears } from '../inventory/identified-gear';
import { mailsOf } from '../social/mail';

let seller: TestPlayer;
let buyer: TestPlayer;
beforeEach(async () => {
  seller = await createWorldWithPlayer();
  buyer = await addTestPlayer('Benno');
  // The fixed gold makes exact balances possible, such as 1000 - 100 = 900 after a purchase at the
  // default price.
  for (const { player } of [seller, buyer]) Object.assign(player.profile, { level: 30, gold: 1000 });
});
// One test replaces the clock. Restoring it here works even if that test fails halfway.
afterEach(() => vi.useRealTimers());

/**
 * Adds an unbound ring without a request. `more` is spread last, so a test can make the ring bound
 * or locked.
 */
function giveGear({ player }: TestPlayer, more: Partial<GearIdentifiedPb> = {}) {
  const gear = rollGear(resolve(GearConfig).cfg(gearIdOf(GearType.ring, 3)), 30);
  identifiedGears(player)[gear.id] = { ...gear, bound: false, ...more } as typeof gear;
  return gear.id;
}
const { identifiedGear, crystal } = AssetType;
/**
 * Without other terms, the request offers gear for 100 gold. `terms` overrides these defaults.
 */
const createListing = async ({ send }: TestPlayer, terms: Partial<m.AuctionCreateRequest>) => {
  const defaults = { assetType: identifiedGear, currency: AuctionCurrency.gold, price: 100 };
  const request = m.AuctionCreateRequest.create({ ...defaults, ...terms });
  return (await send<m.AuctionCreateResponse>(request)).listing!.id!;
};
const buy = ({ send }: TestPlayer, listingId: string) =>
  send<m.AuctionBuyResponse>(m.AuctionBuyRequest.create({ listingId }));
const cancel = ({ send }: TestPlayer, listingId: string) =>
  send(m.AuctionCancelRequest.create({ listingId }));
const refused = (code: keyof typeof ErrorCode) => ({ code: ErrorCode[code] });
const bag = ({ player }: TestPlayer) => Object.keys(identifiedGears(player));

it('sold gear is bound to its buyer, and the seller gets the price minus a tax by mail', async () => {
  const gearId = giveGear(seller);
  const id = await createListing(seller, { gearId });
  expect(bag(seller)).toEqual([]);
  // This has to come before the buyer's purchase, because afterwards the listing is no longer
  // available to anyone.
  await expect(buy(seller, id)).rejects.toMatchObject(refused('AUCTION_CANNOT_BUY_OWN'));
  expect((await buy(buyer, id)).gear).toMatchObject({ id: gearId, bound: true });
  expect([bag(buyer), buyer.player.profile.gold]).toEqual([[gearId], 900]);

  const third = await addTestPlayer('Cidney');
  Object.assign(third.player.profile, { level: 30 });
  await expect(buy(third, id)).rejects.toMatchObject(refused('AUCTION_LISTING_UNAVAILABLE'));
  await expect(cancel(seller, id)).rejects.toMatchObject(refused('AUCTION_LISTING_UNAVAILABLE'));
  // The tax on 100 gold is 5, so the mail contains 95.
  expect(JSON.parse(mailsOf(seller.player)[0]!.data)).toMatchObject({ gain: 95 });
  const mine = await seller.send<m.AuctionMyListResponse>(m.AuctionMyListRequest.create({}));
  expect(mine.listings!.map(({ status }) => status)).toEqual([AuctionListingStatus.sold]);
});

it('a listing remains if the buyer lacks gold or room, and ends if the seller cancels it', async () => {
  // The price is 1 more than the buyer's 1000 gold.
  const id = await createListing(seller, { gearId: giveGear(seller), price: 1001 });
  await expect(buy(buyer, id)).rejects.toMatchObject(refused('PLAYER_GOLD_INSUFFICIENT'));
  buyer.player.profile.gold = 2000;
  // With enough gold, only the full bag can stop the purchase. The unchanged balance below shows
  // that the refused purchase cost nothing.
  for (let n = 0; n < 50; n++) giveGear(buyer);
  await expect(buy(buyer, id)).rejects.toMatchObject(refused('GEAR_BAG_FULL'));
  expect(buyer.player.profile.gold).toBe(2000);
  // Another player's listing is reported as not found, and it remains available for the seller to
  // cancel.
  await expect(cancel(buyer, id)).rejects.toMatchObject(refused('AUCTION_LISTING_NOT_FOUND'));
  await cancel(seller, id);
  expect(bag(seller)).toHaveLength(1);
  await expect(buy(buyer, id)).rejects.toMatchObject(refused('AUCTION_LISTING_UNAVAILABLE'));
});

// The terms are functions because the table is built before `beforeEach` has created the players.
// The last case offers 21 crystals, one more than the 20 that a new player has.
it.each([
  ['AUCTION_INVALID_ITEM', () => ({ gearId: giveGear(seller, { bound: true }) })],
  ['GEAR_IS_LOCKED', () => ({ gearId: giveGear(seller, { locked: true }) })],
  ['GEAR_NOT_FOUND', () => ({ gearId: giveGear(buyer) })],
  ['AUCTION_PRICE_TOO_LOW', () => ({ gearId: giveGear(seller), price: 0.5 })],
  ['AUCTION_CRYSTAL_AMOUNT_INVALID', () => ({ assetType: crystal, assetAmount: -5 })],
  ['PLAYER_CRYSTAL_INSUFFICIENT', () => ({ assetType: crystal, assetAmount: 21 })],
] as const)('refuses an invalid listing with the error %s', async (code, terms) => {
  await expect(createListing(seller, terms())).rejects.toMatchObject(refused(code));
});

it('unsold assets return to the seller after a week, and a refused request does not remove them again', async () => {
  const gearId = giveGear(seller);
  await createListing(seller, { gearId });
  await createListing(seller, { assetType: crystal, assetAmount: 20 });
  expect(seller.player.profile.crystal).toBe(0);
  // Only `Date` is replaced, so real timers continue to work while requests are awaited. Seven
  // days later, both listings have expired.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 7 * DAY_MS });
  // The refused request comes first on purpose. If it returned the assets itself, its refusal
  // would undo the change to the seller, and the listings would already be marked as expired. The
  // browse request of the other player then returns them.
  await expect(createListing(seller, { price: 0 })).rejects.toMatchObject(refused('AUCTION_PRICE_TOO_LOW'));
  await buyer.send(m.AuctionBrowseRequest.create({ limit: 20 }));
  expect([bag(seller), seller.player.profile.crystal]).toEqual([[gearId], 20]);
});

// Each `rank` turns the expected order into ascending numbers, so one check fits all cases.
// Descending orders are negated, and the newest listing is recognized by the last nine digits of
// its id.
it.each([
  ['the newest first', {}, ({ id }: m.AuctionListingPb) => -Number(id!.slice(-9))],
  ['the cheapest first', { sort: AuctionSort.priceAsc }, auctionUnitPrice],
  [
    'rings, the most expensive first',
    { name: 'RING', sort: AuctionSort.priceDesc },
    (each: m.AuctionListingPb) => -auctionUnitPrice(each),
  ],
])('listings are loaded in pages and sorted: %s', async (_, query, rank) => {
  const all: m.AuctionListingPb[] = [];
  for (let hasMore = true; hasMore;) {
    const last = all.at(-1);
    // The first request has no cursor, because `last` is undefined. Later ones continue after the
    // last listing received, and include its unit price if the query sorts by price.
    const cursor = last && {
      cursorId: last.id,
      ...('sort' in query && { cursorPrice: auctionUnitPrice(last) }),
    };
    const request = m.AuctionBrowseRequest.create({ ...query, ...cursor, limit: 2 });
    const page = await buyer.send<m.AuctionBrowseResponse>(request);
    all.push(...page.listings!);
    hasMore = !!page.hasMore;
  }
  const ranks = all.map(rank);
  expect(ranks).toEqual(ranks.toSorted((a, b) => a - b));
  // A listing that appeared on two pages would make the set smaller than the list.
  expect(new Set(all.map(({ id }) => id)).size).toBe(all.length);
  // These listings come from the bots, since the test creates none. The name filter leaves far
  // fewer of them, so its minimum is lower.
  expect(all.length).toBeGreaterThan('name' in query ? 1 : 40);
});
