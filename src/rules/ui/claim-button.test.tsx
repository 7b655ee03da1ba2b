// @vitest-environment jsdom
import '@/player/register';
import { expect, test } from 'vitest';
import { ignoreAccidentalTaps } from '@/kit/accidental-taps';
import { mount, settle } from '@/kit/testing/mount';
import { playerStore } from '@/player/player-store';
import { ClaimStatus } from '@/proto-enums';
import { AssetList } from '../assets/asset-list';
import { cmdGold } from '../commands';
import { ClaimButton } from './claim-button';

// A quick second tap at the same spot must count if it hits another free reward, but not if it
// would pay again.
test('fast taps claim several free rewards, but pay for a reward only once', async () => {
  ignoreAccidentalTaps();
  // Covers the price of 5 twice, so a lack of gold can't be what stops the second payment.
  playerStore.gold = 10;
  const claimed: string[] = [];
  const claim = (reward: string) => () => void claimed.push(reward);
  const { host } = await mount(
    <>
      <ClaimButton status={ClaimStatus.claimable} claim={claim('free 1')} />
      <ClaimButton status={ClaimStatus.claimable} claim={claim('free 2')} />
      <ClaimButton
        status={ClaimStatus.acceptable}
        claim={claim('paid')}
        assets={new AssetList([cmdGold(-5)])}
      />
    </>,
  );
  const [free1, free2, paid] = host.querySelectorAll('button');
  const tap = (button: HTMLElement, clientY: number) =>
    settle(() => {
      // jsdom has no layout, so the test itself says which button lies under the finger.
      document.elementFromPoint = () => button;
      const options = { bubbles: true, cancelable: true, detail: 1, isPrimary: true, clientY };
      for (const type of ['pointerdown', 'mousedown', 'click'])
        button.dispatchEvent(new PointerEvent(type, { ...options, pointerType: 'touch' }));
    });
  // The second reward moves up to the place of the first one.
  await tap(free1!, 0);
  await tap(free2!, 0);
  // With the status `acceptable`, a press calls `claim` without a dialog, so the first tap is
  // recorded at once and the second must be dropped.
  await tap(paid!, 100);
  await tap(paid!, 100);
  expect(claimed).toEqual(['free 1', 'free 2', 'paid']);
});
