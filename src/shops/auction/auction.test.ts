/*
 * Tests the auction from the service down to the requests, with a fake client in place of the
 * connection. Each auction request is recorded in `sent` and waits for a response that the test
 * resolves by hand, so a test can choose the order in which responses arrive. The stores are
 * shared by the whole file and are disposed after each test.
 */
import '@/inventory/register';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CmdChangePlayerResultPb, CmdResultsPb } from '@/alias/cmd-results';
import { provide } from '@/core/container';
import { type Deferred, deferred } from '@/core/deferred';
import { eventBus } from '@/core/event-bus';
import { setTranslation } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';
import { gearIdOf } from '@/inventory/gear/gear-tier';
import { identifiedGearStore } from '@/inventory/identified-gear/identified-gear-store';
import { GearIdentifiedListRequest, GearIdentifiedPb } from '@/inventory/identified-gear/messages';
import { RsocketClient } from '@/net/rsocket-client';
import {
  AssetType,
  AuctionCurrency,
  AuctionListingStatus,
  AuctionSort,
  CmdType,
  GearType,
} from '@/proto-enums';
import { AuctionService } from './auction-service';
import { auctionStore } from './auction-store';
import { AUCTION_FILTER_DEFAULTS, hasAuctionFilter, toAuctionBrowseQuery } from './browse-query';
import { auctionNetGain } from './listing';
import * as m from './messages';
import { parsePrice } from './screens/price-form';

/** Requests in the order in which they were sent, and their responses, which the tests resolve. */
const sent: object[] = [];
/**
 * `responses[n]` answers `sent[n]`, since both are filled together.
 */
const responses: Deferred<object | null>[] = [];
/**
 * Records the result types and the display mode of each `cmds` event.
 */
const shown = vi.fn();
eventBus.on(
  'cmds',
  ({ results }, mode) =>
    void shown(
      results!.map(({ type }) => type),
      mode,
    ),
);

const PIECE = GearIdentifiedPb.create({ id: '5', cfgId: gearIdOf(GearType.ring, 3), level: 1, attrs: [] });

beforeEach(async () => {
  setTranslation(I18N_EN_US);
  const request = (question: object) => {
    // Answered at once and not recorded, so that index 0 is the first auction request of a test.
    if (question instanceof GearIdentifiedListRequest) return Promise.resolve({ gears: [] });
    // Leaves out unset fields but keeps 0, which is a valid gear type.
    sent.push(Object.fromEntries(Object.entries(question).filter(([, value]) => value != null)));
    responses.push(deferred());
    return responses.at(-1)!.promise;
  };
  provide(RsocketClient, { request } as unknown as RsocketClient);
  // Needs the client provided above to load the gear.
  await identifiedGearStore.initialize();
});
afterEach(() => {
  auctionStore.dispose();
  identifiedGearStore.dispose();
  // Empties the arrays in place, as the fake client keeps using the same ones.
  sent.length = responses.length = 0;
  shown.mockClear();
});

const listing = (id: string, fields: object = {}) =>
  m.AuctionListingPb.create({ id, status: AuctionListingStatus.active, price: 10, ...fields });
const page = (...ids: string[]) => ({ listings: ids.map((id) => listing(id)), hasMore: true });
const browsed = () => auctionStore.browseListings.map(({ id }) => id);

test.each([
  ['no filters', {}, { limit: 20 }],
  ['a name of spaces', { name: '  ' }, { limit: 20 }],
  [
    'all filters',
    { name: ' ring ', assetType: '20', gearType: '0', sort: '2' },
    {
      name: 'ring',
      assetType: AssetType.identifiedGear,
      gearType: 0,
      sort: AuctionSort.priceDesc,
      limit: 20,
    },
  ],
])('sends only the filters that are set: %s', (_, filter, expected) => {
  const query = toAuctionBrowseQuery({ ...AUCTION_FILTER_DEFAULTS, ...filter });
  // Not awaited, because its response is never resolved. Only the sent request matters here.
  void AuctionService.browse(query);
  // Among these cases, only the one with real filters expects a `sort`, so this also tells whether
  // `hasAuctionFilter` should be true.
  expect([sent, hasAuctionFilter(query)]).toEqual([[expected], 'sort' in expected]);
});

test('loads the page after the last listing, and also sends its unit price if listings are sorted by price', () => {
  // 300 for 100 crystals is a unit price of 3, the `cursorPrice` expected below.
  const crystals = listing('7', { assetType: AssetType.crystal, assetAmount: 100, price: 300 });
  // The list is still empty, so this request has no cursor.
  void AuctionService.browse({}, true);
  auctionStore.updateBrowse([listing('9'), crystals], true);
  void AuctionService.browse({}, true);
  void AuctionService.browse({ sort: AuctionSort.priceAsc }, true);
  expect(sent).toEqual([
    { limit: 20 },
    { limit: 20, cursorId: '7' },
    { limit: 20, cursorId: '7', cursorPrice: 3, sort: AuctionSort.priceAsc },
  ]);
});

test('ignores the response of an earlier query', async () => {
  const slow = AuctionService.browse({ name: 'ring' });
  const quick = AuctionService.browse({});
  responses[1]!.resolve(page('2', '1'));
  await quick;
  // Starts while the first search is still pending and continues after listing 1.
  const more = AuctionService.browse({}, true);
  // Arrives too late: listing 9 must not replace the newer list.
  responses[0]!.resolve(page('9'));
  // Without `hasMore`, the list counts as complete.
  responses[2]!.resolve({ listings: [listing('0')] });
  expect(await Promise.all([slow, more])).toEqual([true, true]);
  expect([browsed(), auctionStore.browseHasMore]).toEqual([['2', '1', '0'], false]);
});

test('loads no further page of the old list while a new search is pending', async () => {
  auctionStore.updateBrowse([listing('9'), listing('8')], true);
  const search = AuctionService.browse({ name: 'ring' });
  // Sends nothing, because the search will replace the list whose last listing would be the
  // cursor.
  const more = AuctionService.browse({ name: 'ring' }, true);
  responses[0]!.resolve(page('5', '4'));
  // This response exists only if the page was requested after all. Listing 7 would then show up in
  // the list.
  responses[1]?.resolve(page('7'));
  await Promise.all([search, more]);
  expect(browsed()).toEqual(['5', '4']);

  void AuctionService.browse({ name: 'ring' }, true);
  expect(sent.at(-1)).toEqual({ name: 'ring', limit: 20, cursorId: '4' });
});

test('prices are whole numbers from 1, and sellers receive at least 1', () => {
  // 0 stands for a price that isn't valid.
  expect(['', '0', '0.5', '1.5', '-3', 'x', '1', '250'].map(parsePrice)).toEqual([0, 0, 0, 0, 0, 0, 1, 250]);
  // The tax is 5 %. For 21, the seller gets 19.95 rounded down to 19, and the tax is 2. For 1,
  // 0.95 would round down to 0, so the minimum of 1 applies and no tax is left.
  const left = [1, 2, 21, 100, 101].map((price) => Object.values(auctionNetGain(price, 0.05)));
  expect(left).toEqual([
    [1, 0],
    [1, 1],
    [19, 2],
    [95, 5],
    [95, 6],
  ]);
});

test('adds bought gear to the bag, shows it as a gain and removes the listing', async () => {
  const paid = CmdChangePlayerResultPb.create({ type: CmdType.changePlayer, gold: 5 });
  auctionStore.updateBrowse([listing('1'), listing('2')], false);
  const refused = AuctionService.buy(listing('2'));
  // `null` means that the request failed.
  responses[0]!.resolve(null);
  expect([await refused, browsed()]).toEqual([false, ['1', '2']]);

  const bought = AuctionService.buy(listing('1'));
  // The gear is only in its own field, so it reaches the bag only if `addGearToResults` has copied
  // it into the results.
  responses[1]!.resolve({ results: CmdResultsPb.create({ results: [paid] }), gear: PIECE });
  expect([await bought, browsed()]).toEqual([true, ['2']]);
  expect(identifiedGearStore.records.map(({ id }) => id)).toEqual(['5']);
  // One event with both types: the payment and the gear are shown together.
  expect(shown.mock.calls).toEqual([[[CmdType.changePlayer, CmdType.addIdentifiedGear], 'dialog']]);
});

test('listed gear leaves the bag, and canceled or expired listings are hidden', async () => {
  identifiedGearStore.addOrUpdate([PIECE]);
  const { identifiedGear } = AssetType;
  const gear = identifiedGearStore.findById('5')!;
  const created = AuctionService.create(identifiedGear, AuctionCurrency.gold, 100, gear);
  // No `assetAmount`, since none was passed.
  expect(sent).toEqual([
    { assetType: identifiedGear, currency: AuctionCurrency.gold, price: 100, gearId: '5' },
  ]);
  responses[0]!.resolve({ listing: listing('3') });
  expect([await created, identifiedGearStore.records]).toEqual([true, []]);

  // Sold listings stay visible, expired ones don't.
  const others = [
    listing('4', { status: AuctionListingStatus.sold }),
    listing('6', { status: AuctionListingStatus.expired }),
  ];
  auctionStore.updateMyList([...auctionStore.myListings, ...others]);
  expect(auctionStore.visibleMyListings.map(({ id }) => id)).toEqual(['3', '4']);
  const cancelled = AuctionService.cancel('3');
  responses[1]!.resolve({});
  expect([await cancelled, auctionStore.visibleMyListings.map(({ id }) => id)]).toEqual([true, ['4']]);
});
