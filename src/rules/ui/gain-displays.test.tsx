// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { DialogContainer } from '@/kit/dialog-container';
import { mount, settle } from '@/kit/testing/mount';
import { cmdGold, cmdWeightGroup } from '../commands';
import { openItemGainDialog, rankRange } from './gain-displays';

test('each range of ranks ends before the next one', () => {
  // Direct neighbours such as 1 and 2 give single ranks, 4 followed by 11 gives 4-10, and 21 has
  // no successor.
  const cfgs = [1, 2, 3, 4, 11, 21].map((rank) => ({ rank, gain: [] }));
  expect(cfgs.map((_, index) => rankRange(cfgs, index))).toEqual(['1', '2', '3', '4-10', '11-20', '21+']);
});

test('shows the amount and the chance of each random reward instead of their sum', async () => {
  // jsdom doesn't implement `matchMedia`, so code that calls it would throw without this stub.
  vi.stubGlobal('matchMedia', () => ({ addEventListener() {}, removeEventListener() {} }));
  // jsdom has no layout to calculate the number of columns from. On phones, it is constant.
  vi.stubGlobal('innerWidth', 375);
  await mount(<DialogContainer />);
  await settle(
    () => void openItemGainDialog([cmdGold(30), cmdWeightGroup([9, cmdGold(5)], [1, cmdGold(7)])]),
  );
  const { textContent } = document.querySelector('[role=dialog]')!;
  // The weights 9 and 1 add up to 10, which gives 90% and 10%. The fixed 30 gold has no chance and
  // stays separate from the 5 and the 7.
  expect(textContent!.match(/\d+%?/g)).toEqual(['30', '5', '90%', '7', '10%']);
});
