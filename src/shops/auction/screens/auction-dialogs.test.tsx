// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { deferred } from '@/core/deferred';
import '@/inventory/register';
import '@/player/register';
import { gearIdOf } from '@/inventory/gear/gear-tier';
import { identifiedGearStore } from '@/inventory/identified-gear/identified-gear-store';
import { GearIdentifiedPb } from '@/inventory/identified-gear/messages';
import { DialogContainer } from '@/kit/dialog-container';
import { dialogManager } from '@/kit/dialog-manager';
import { mount, settle, type } from '@/kit/testing/mount';
import { isReachable } from '@/kit/use-dialog-focus';
import { NetError } from '@/net/net-error';
import { type RequestOptions, RsocketClient } from '@/net/rsocket-client';
import { playerStore } from '@/player/player-store';
import { AssetType, AuctionCurrency, ErrorCode, GearType } from '@/proto-enums';
import { AuctionListingPb } from '../messages';
import { openAuctionBuyDialog } from './buy-dialog';
import { openAuctionListGearDialog } from './list-gear-dialog';

// Keeps the rest of the module and silences only the sounds, as jsdom can't play media.
vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));

test.each([
  ['closes if another player has bought the listing first', 'AUCTION_LISTING_UNAVAILABLE', false],
  ['stays open if the bag is full', 'GEAR_BAG_FULL', true],
] as const)('the dialog for a purchase %s', async (_, code, open) => {
  // Acts like a refused request: it reports the error first and then resolves to `null`.
  const request = async (_sent: object, _type: unknown, options?: RequestOptions) => {
    options?.onFailure?.(new NetError(ErrorCode[code]), true);
    return null;
  };
  provide(RsocketClient, { request } as unknown as RsocketClient);
  // Exactly the price of the listing, so the purchase doesn't already fail for lack of gold.
  playerStore.gold = 10;
  const { find } = await mount(<DialogContainer />);
  const listing = { id: '1', assetType: AssetType.crystal, assetAmount: 5, price: 10 };
  await settle(() =>
    openAuctionBuyDialog(AuctionListingPb.create({ ...listing, currency: AuctionCurrency.gold })),
  );
  await settle(() => find('[data-testid="dialog-confirm"]')!.click());
  // Only errors that mean the listing is gone close the dialog. With a full bag, the player could
  // make room and try again.
  expect(!!dialogManager.top).toBe(open);
  // The dialog manager is shared, so a dialog left open here would break the later check that none
  // is open.
  await settle(() => dialogManager.dismissAll());
});

test('the dialog for an offer closes if the gear was sold on another device', async () => {
  const cfgId = gearIdOf(GearType.ring, 3);
  identifiedGearStore.addOrUpdate([GearIdentifiedPb.create({ id: '5', cfgId, level: 1, attrs: [] })]);
  await mount(<DialogContainer />);
  await settle(() => openAuctionListGearDialog(identifiedGearStore.findById('5')!));
  expect(dialogManager.top).toBeDefined();
  // No request is involved: the dialog has to notice by itself that its gear has left the store.
  await settle(() => identifiedGearStore.remove(['5']));
  expect(dialogManager.top).toBeUndefined();
});

test('the player cannot change the price while the gear is being listed', async () => {
  // Stays pending until the test resolves it, which leaves time to look at the dialog during the
  // request.
  const response = deferred<object | null>();
  provide(RsocketClient, { request: () => response.promise } as unknown as RsocketClient);
  const cfgId = gearIdOf(GearType.ring, 3);
  identifiedGearStore.addOrUpdate([GearIdentifiedPb.create({ id: '6', cfgId, level: 1, attrs: [] })]);
  const { find } = await mount(<DialogContainer />);
  await settle(() => openAuctionListGearDialog(identifiedGearStore.findById('6')!));
  // An empty field counts as price 0, so a valid price has to be entered before the offer is sent.
  await type(find<HTMLInputElement>('input')!, '100');
  // Looks the input up again on each call, so that a newly rendered one is found too.
  const canChange = () => isReachable(find('input')!);
  expect(canChange()).toBe(true);
  // Sends the offer, which now waits for `response`.
  await settle(() => find('.dialog-footer button')!.click());
  expect(canChange()).toBe(false);
  // The request fails, so the gear isn't listed and the dialog stays. The player must be able to
  // edit the price for another attempt.
  await settle(() => response.resolve(null));
  expect(canChange()).toBe(true);
  await settle(() => dialogManager.dismissAll());
});
