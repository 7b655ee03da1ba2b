// @vitest-environment jsdom
import '@/player/register';
import { runInAction } from 'mobx';
import { expect, it } from 'vitest';
import { provide } from '@/core/container';
import { deferred } from '@/core/deferred';
import { DialogContainer } from '@/kit/dialog-container';
import { mount, settle } from '@/kit/testing/mount';
import { isReachable } from '@/kit/use-dialog-focus';
import { RsocketClient } from '@/net/rsocket-client';
import { characterStore } from '@/player/character/character-store';
import { playerStore } from '@/player/player-store';
import { openCharacterAttrAdjustDrawer } from './attr-drawer';

it('the player cannot change the attribute points while they are being saved', async () => {
  runInAction(() => (playerStore.level = 60));
  const response = deferred<object | null>();
  // Each request gets the same pending promise, so the save stays in progress until the test
  // resolves it.
  provide(RsocketClient, { request: () => response.promise } as unknown as RsocketClient);
  const { find } = await mount(<DialogContainer />);
  await settle(openCharacterAttrAdjustDrawer);
  // This change must come after opening, because the drawer discards temporary points when it
  // mounts. Without a change, the save button would be disabled.
  await settle(() => characterStore.setTempAttr('strength', 1));
  // While saving, the drawer makes the area around these buttons inert but doesn't disable them.
  // The test therefore checks whether the button can be reached, not its `disabled` state.
  const canChange = () => isReachable(find('[data-testid=points-strength] button')!);
  const buttons = [...find('[data-testid=character-points]')!.querySelectorAll('button')];
  await settle(() => buttons.find(({ textContent }) => textContent === 'Save')!.click());
  expect(canChange()).toBe(false);
  // The request fails, so the drawer stays open.
  await settle(() => response.resolve(null));
  // The 1 shows that the failed save has kept the player's unsaved point.
  expect([canChange(), characterStore.tempPoints.strength]).toEqual([true, 1]);
});
