// @vitest-environment jsdom
import { observer } from 'mobx-react-lite';
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { BattlePb } from '@/alias/battle';
import { logger } from '@/core/logger';
import { NO_PAGE, PageViewContext } from '@/page/page-view';
import { DEFAULT_BATTLE_OPTIONS } from '../battle-options';
import { battleStore } from '../battle-store';
import { useAutoNext } from './use-auto-next';

// The hook logs a warning when a request fails, which one of the cases provokes.
vi.spyOn(logger, 'warn').mockImplementation(() => {});
(globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean }).IS_REACT_ACT_ENVIRONMENT = true;

/**
 * Holds the result of the latest render, so that the tests can read the state and call `setAuto`
 * from outside the component.
 */
let autoNext: ReturnType<typeof useAutoNext>;
const Reader = observer(function Reader() {
  autoNext = useAutoNext();
  return null;
});
/** Advances the time in small steps, so that React renders in between. */
async function pass(milliseconds: number) {
  // A countdown step takes 100 ms, so there are two rounds of this loop for each step.
  for (let time = 0; time < milliseconds; time += 50) await act(() => vi.advanceTimersByTimeAsync(50));
}
const root = createRoot(document.createElement('div'));

/** Plays a battle that the player wins. `runNext` starts the next one. */
async function fight(runNext: () => Promise<boolean>) {
  await battleStore.run(BattlePb.create({ winner: 0 }), {
    ...DEFAULT_BATTLE_OPTIONS,
    skip: true,
    hasNext: () => true,
    runNext,
  });
  // Tells the hook that a battle took place, so it goes on.
  return true;
}

beforeEach(() => void vi.useFakeTimers());
afterEach(async () => {
  // Needs `act`, because the mounted reader observes the store and renders again.
  await act(async () => battleStore.endBattle());
  vi.useRealTimers();
});

it.each([
  ['starts battles until one does not start', 3, () => Promise.resolve(false)],
  ['stops after a failed request', 1, () => Promise.reject(new Error('no'))],
])('%s', async (_, fights, end) => {
  let started = 0;
  // With `fights` = 3, the first two calls start a battle, and the third raises `started` to 3 and
  // ends the series. With 1, the very first call ends it.
  const runNext = (): Promise<boolean> => (++started < fights ? fight(runNext) : end());
  await act(async () => root.render(<Reader />));
  // Not awaited, because the time stands still until `pass` advances it.
  await act(async () => void fight(runNext));
  await pass(1000);
  // A next battle alone must not start anything as long as auto is off.
  expect([autoNext.auto, started]).toEqual([false, 0]);
  act(() => autoNext.setAuto(true));
  await pass(10_000);
  expect([autoNext.auto, started]).toEqual([false, fights]);
});

it('stops when another page covers the battle', async () => {
  const show = (visible: boolean) =>
    act(async () =>
      root.render(
        <PageViewContext value={{ ...NO_PAGE, visible }}>
          <Reader />
        </PageViewContext>,
      ),
    );
  let started = 0;
  const runNext = () => (started++, fight(runNext));
  await show(true);
  await act(async () => void fight(runNext));
  await pass(1000);
  act(() => autoNext.setAuto(true));
  // The first battle starts without a countdown. The second one would need a full second after it,
  // so the page is covered before that.
  await pass(1000);
  await show(false);
  await pass(10_000);
  expect([autoNext.auto, started]).toEqual([false, 1]);
});
