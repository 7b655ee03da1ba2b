// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { mount, settle } from '@/kit/testing/mount';
import { cmdGold } from '../commands';
import { StepRewardTrack } from './step-reward-track';

/**
 * The ids equal the values, so `[20]` in the `claimed` column means the first step.
 */
const steps = [20, 40].map((value) => ({ id: value, value, cmds: [cmdGold(value)] }));

test.each([
  ['claims a reward only once while the request runs', 20, [], false, [steps[0]]],
  ['shows the contents of a chest that has not been reached', 10, [], false, []],
  ['shows the contents of a claimed chest', 20, [20], false, []],
  ['shows the contents of all chests if the track is disabled', 40, [], true, []],
])('%s', async (_, value, claimed, disabled, expected) => {
  // Replaced by the resolver of the latest claim. It stays a no-op in the rows where nothing is
  // claimed.
  let respond = () => {};
  const claim = vi.fn((_step: unknown) => new Promise<void>((done) => (respond = done)));
  const { find } = await mount(
    <StepRewardTrack steps={steps} value={value} claimed={claimed} disabled={disabled} onClick={claim} />,
  );
  // The first button is the chest at 20.
  const chest = find<HTMLElement>('button')!;
  await settle(() => chest.click());
  // This click arrives while the first request is pending and must be ignored.
  await settle(() => chest.click());
  expect(claim.mock.calls.flat()).toEqual(expected);
  await settle(respond);
  await settle(() => chest.click());
  // `claimed` never changes here, so the chest can be claimed again after the response: two calls
  // in the first row, none in the others.
  expect(claim).toHaveBeenCalledTimes(expected.length * 2);
});
