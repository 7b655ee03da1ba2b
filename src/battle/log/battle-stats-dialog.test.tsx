// @vitest-environment jsdom
import { expect, it } from 'vitest';
import { DialogContainer } from '@/kit/dialog-container';
import { mount, settle } from '@/kit/testing/mount';
import { openBattleStatsDialog } from './battle-stats-dialog';

// Damage is the initial choice, so the first button starts as pressed. Both buttons compare
// themselves with the same state, so a click on the second one must also release the first.
it('says by which number the fighters are sorted', async () => {
  await mount(<DialogContainer />);
  await settle(openBattleStatsDialog);
  const buttons = [...document.querySelectorAll<HTMLElement>('.dialog-footer button')];
  const pressed = () => buttons.map((button) => button.getAttribute('aria-pressed'));
  expect(pressed()).toEqual(['true', 'false']);
  await settle(() => buttons[1]!.click());
  expect(pressed()).toEqual(['false', 'true']);
});
