// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { ServerClock } from '@/core/server-clock';
import { DAY_MS, SECOND_MS } from '@/core/time-units';
import { DialogContainer } from '@/kit/dialog-container';
import { mount, settle } from '@/kit/testing/mount';
import { battlePassStore } from '../battle-pass-store';
import { BattlePassPb } from '../messages';
import { openBattlePassResetDialog } from './battle-pass-dialogs';

// Keeps the real audio module except for `playSound`, which does nothing here.
vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));

const MIDNIGHT = Date.UTC(2026, 2, 11);

test('the button for a new season is enabled at midnight while its dialog is open', async () => {
  // One second before midnight the season is 30 UTC days old, which is not more than
  // `resetMinDay`. The 800 points already meet the other requirement, so only the date keeps the
  // button disabled.
  vi.useFakeTimers({ now: MIDNIGHT - SECOND_MS });
  ServerClock.initialize(0, 0);
  battlePassStore.update(BattlePassPb.create({ point: 800, seasonalResetAt: MIDNIGHT - 31 * DAY_MS }));
  const { find } = await mount(<DialogContainer />);
  await settle(openBattlePassResetDialog);
  // Searches again on each call, so both checks see the current button.
  const isDisabled = () => find<HTMLButtonElement>('.dialog-footer button')?.disabled;
  expect(isDisabled()).toBe(true);
  await settle(() => vi.advanceTimersByTimeAsync(2 * SECOND_MS));
  expect(isDisabled()).toBe(false);
});
