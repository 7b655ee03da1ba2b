// @vitest-environment jsdom
import { runInAction } from 'mobx';
import { expect, test } from 'vitest';
import { mount, settle } from '@/kit/testing/mount';
import { PlayerPb } from '@/player/messages';
import { playerStore } from '@/player/player-store';
import { PlayerInfoBar } from './player-info-bar';

test('shows the current level, but only after the player has loaded', async () => {
  const { find } = await mount(<PlayerInfoBar showSettings={false} />);
  // The visible level counts up slowly, but its label for screen readers changes immediately.
  const level = () => find('[role="img"][aria-label^="level"]')?.ariaLabel;
  // Nothing has filled the store yet, so its `id` is empty and a dash stands in for the level.
  expect(level()).toBe('Level –');
  await settle(() => playerStore.update(PlayerPb.create({ id: '1', level: 7 })));
  expect(level()).toBe('Level 7');
  // Changes the level alone, outside `update`, to show that the badge follows the store field
  // itself.
  await settle(() => runInAction(() => (playerStore.level = 8)));
  expect(level()).toBe('Level 8');
});
