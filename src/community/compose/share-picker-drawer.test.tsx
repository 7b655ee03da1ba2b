// @vitest-environment jsdom
import '@/hero/register';
import { runInAction } from 'mobx';
import { afterEach, expect, test, vi } from 'vitest';
import { Hero } from '@/hero/hero';
import { heroStore } from '@/hero/hero-store';
import { DialogContainer } from '@/kit/dialog-container';
import { dialogManager } from '@/kit/dialog-manager';
import { mount, settle } from '@/kit/testing/mount';
import * as m from '../messages';
import { mockServer } from '../testing';
import { openSharePicker } from './share-picker-drawer';

// Keeps the rest of the audio module real and silences only `playSound`.
vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));
afterEach(() => heroStore.dispose());

test('attaches nothing if the player closes the share picker before the server responds', async () => {
  const { requests } = mockServer();
  // jsdom has no `matchMedia`, so code that asks for it would throw without this stub.
  vi.stubGlobal('matchMedia', () => ({ addEventListener() {}, removeEventListener() {} }));
  runInAction(() => (heroStore.heroes = [new Hero('1', 110706)]));
  const { find } = await mount(<DialogContainer />);
  const onPicked = vi.fn();
  await settle(() => openSharePicker(new Set(), onPicked));
  // The click starts the request, which stays unanswered until the drawer has been closed.
  await settle(() => find('[data-testid=share-picker-row]')!.click());
  await settle(() => dialogManager.dismissAll());
  // The answer is a success with a share id, so only the check that the drawer is still open can
  // keep `onPicked` from being called.
  await settle(() => requests(m.CommunityShareCreateRequest)[0]!.respond({ shareId: '5' }));
  expect(onPicked).not.toHaveBeenCalled();
});
