// @vitest-environment jsdom
import { expect, it, vi } from 'vitest';
import { resolve } from '@/core/container';
import { heroCodexStore } from '@/hero/codex/hero-codex-store';
import { DialogContainer } from '@/kit/dialog-container';
import { mount, settle } from '@/kit/testing/mount';
import { PlayerConfig } from '../tables/player-config';
import { openAvatarPickerDialog } from './avatar-picker';

it('opens immediately, and offers the default portraits if the codex fails to load', async () => {
  // Replaced below by the promise's `reject`, so the test decides when loading fails.
  let fail = (_error: Error) => {};
  vi.spyOn(heroCodexStore, 'syncData').mockReturnValue(new Promise((_, reject) => (fail = reject)));
  const choose = vi.fn();
  await mount(<DialogContainer />);
  // `void` drops the return value, so the test doesn't wait for the picker to finish while loading
  // is still pending.
  await settle(() => void openAvatarPickerDialog(choose));
  const avatars = () => document.querySelectorAll<HTMLElement>('[role=dialog] .grid button');
  // The dialog is already open, but has no portraits yet.
  expect([document.querySelectorAll('[role=dialog]').length, avatars().length]).toEqual([1, 0]);

  await settle(() => fail(new Error('no answer')));
  // After the failure, there are as many portraits as in the settings, and clicking one still
  // reports a choice.
  expect(avatars().length).toBe(resolve(PlayerConfig).cfg.avatarIds.length);
  await settle(() => avatars()[0]!.click());
  expect(choose).toHaveBeenCalledOnce();
});
