// @vitest-environment jsdom
import { expect, it, vi } from 'vitest';
import { BattlePb } from '@/alias/battle';
import { deferred } from '@/core/deferred';
import { mount, settle } from '@/kit/testing/mount';
import { DEFAULT_BATTLE_OPTIONS } from '../battle-options';
import { battleStore } from '../battle-store';
import { runningBattles } from '../running-battles';
import { BattleCenterControls } from './battle-center-controls';
import { useAutoNext } from './use-auto-next';

vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));

const Controls = () => <BattleCenterControls autoNext={useAutoNext()} leave={async () => {}} />;

it.each([
  ['"Auto" while the next battle is loading', ['battle-run-next', 'battle-auto-toggle']],
  [
    '"Next" after stopping the series while its battle is loading',
    ['battle-auto-toggle', 'battle-auto-toggle', 'battle-run-next'],
  ],
])('starts no second battle with %s', async (_, taps) => {
  const response = deferred<boolean>();
  const runNext = vi.fn(() => runningBattles.follow(response.promise));
  const options = { ...DEFAULT_BATTLE_OPTIONS, skip: true, hasNext: () => true, runNext };
  await battleStore.run(BattlePb.create({}), options);
  const { find } = await mount(<Controls />);
  for (const id of taps) await settle(() => find(`[data-testid=${id}]`)!.click());
  expect(runNext).toHaveBeenCalledOnce();
  await settle(() => response.resolve(false));
});
