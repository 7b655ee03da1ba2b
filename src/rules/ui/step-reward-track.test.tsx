// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { mount, settle } from '@/kit/testing/mount';
import { cmdGold } from '../commands';
import { StepRewardTrack } from './step-reward-track';

const steps = [20, 40].map((value) => ({ id: value, value, cmds: [cmdGold(value)] }));

test.each([
  ['a chest that is earned opens once, however often it is tapped', 20, [], false, [steps[0]]],
  ['one that is not earned shows what it holds', 10, [], false, []],
  ['so does one that was opened', 20, [20], false, []],
  ['and all of a track that is closed', 40, [], true, []],
])('%s', async (_, value, claimed, disabled, expected) => {
  let answer = () => {};
  const claim = vi.fn((_step: unknown) => new Promise<void>((done) => (answer = done)));
  const { find } = await mount(
    <StepRewardTrack steps={steps} value={value} claimed={claimed} disabled={disabled} onClick={claim} />,
  );
  const chest = find<HTMLElement>('button')!;
  await settle(() => chest.click());
  await settle(() => chest.click());
  expect(claim.mock.calls.flat()).toEqual(expected);
  await settle(answer);
  await settle(() => chest.click());
  expect(claim).toHaveBeenCalledTimes(expected.length * 2);
});
