// @vitest-environment jsdom
import '@/inventory/register';
import '@/player/register';
import { expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { registerStoreStarter, setStoresReady } from '@/core/store-tiers';
import { mount } from '@/kit/testing/mount';
import { RsocketClient } from '@/net/rsocket-client';
import { NO_PAGE, PageViewContext } from '@/page/page-view';
import { playerStore } from '@/player/player-store';
import { treasureStore } from '../treasure-store';
import { TreasurePage } from './treasure-page';

test('updates the bosses whenever the player returns to the page', async () => {
  // The response contains no bosses, so the page has no entries to render.
  const request = vi.fn(async () => ({ treasure: { times: 1 } }));
  provide(RsocketClient, { request } as unknown as RsocketClient);
  registerStoreStarter(async () => true);
  // The stores are marked as ready and the level is raised before `initialize`, so that the
  // treasure feature is unlocked when the store loads.
  setStoresReady(true);
  playerStore.level = 60;
  await treasureStore.initialize();
  const page = (visible: boolean) => (
    <PageViewContext value={{ ...NO_PAGE, visible }}>
      <TreasurePage />
    </PageViewContext>
  );
  const { show } = await mount(page(true));
  // Loads up to here belong to the setup and the first display. Counting from this point leaves
  // the one reload caused by hiding the page and showing it again.
  const loads = request.mock.calls.length;
  await show(page(false));
  await show(page(true));
  expect(request.mock.calls.length - loads).toBe(1);
});
