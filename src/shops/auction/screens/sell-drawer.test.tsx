// @vitest-environment jsdom
import '@/inventory/register';
import { expect, test } from 'vitest';
import { provide } from '@/core/container';
import { deferred } from '@/core/deferred';
import { IdentifiedGear } from '@/inventory/identified-gear/identified-gear';
import { GearIdentifiedPb } from '@/inventory/identified-gear/messages';
import { SelectionStore } from '@/kit/selection-store';
import { mount, settle } from '@/kit/testing/mount';
import { isReachable } from '@/kit/use-dialog-focus';
import { RsocketClient } from '@/net/rsocket-client';
import { AuctionSellDrawer } from './sell-drawer';

// Checks the `inert` areas of the sell drawer before, during and after a request.
test('the player cannot choose other gear or another price while the gear is being listed', async () => {
  // Stays pending until the test resolves it, which keeps the drawer in its selling state for as
  // long as the checks need.
  const response = deferred<object | null>();
  provide(RsocketClient, { request: () => response.promise } as unknown as RsocketClient);
  const gears = [IdentifiedGear.fromPb(GearIdentifiedPb.create({ id: '5', cfgId: 1001, attrs: [] }))!];
  const selection = new SelectionStore<IdentifiedGear>().setCandidates(gears);
  // Without selected gear, the list button would be disabled and the click would send nothing.
  selection.select(gears[0]!);
  const { host, find } = await mount(
    <AuctionSellDrawer
      gearSelectStore={selection}
      sellableGears={gears}
      price="100"
      onPriceChange={() => {}}
      onSellComplete={() => {}}
    />,
  );
  const canChange = () => [find('[data-scroll-container]')!, find('input')!].map(isReachable);
  // Shows that both areas are reachable at first, so the later change must come from the request.
  expect(canChange()).toEqual([true, true]);
  // The list button is the last one in the drawer.
  await settle(() => [...host.querySelectorAll('button')].at(-1)!.click());
  expect(canChange()).toEqual([false, false]);
  // Even an empty response must unlock the drawer.
  await settle(() => response.resolve(null));
  expect(canChange()).toEqual([true, true]);
});
