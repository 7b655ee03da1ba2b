// @vitest-environment jsdom
import { runInAction } from 'mobx';
import { expect, test } from 'vitest';
import { mount, settle } from '@/kit/testing/mount';
import { PlayerPb } from '@/player/messages';
import { playerStore } from '@/player/player-store';
import { PlayerInfoBar } from './player-info-bar';

test('the level follows the player, and is not known before the player is', async () => {
  const { find } = await mount(<PlayerInfoBar showSettings={false} />);
  // The level on the screen counts up; its label for screen readers has the new one at once.
  const level = () => find('[role="img"][aria-label^="level"]')?.ariaLabel;
  expect(level()).toBe('Level –');
  await settle(() => playerStore.update(PlayerPb.create({ id: '1', level: 7 })));
  expect(level()).toBe('Level 7');
  await settle(() => runInAction(() => (playerStore.level = 8)));
  expect(level()).toBe('Level 8');
});
