// @vitest-environment jsdom
import '@/inventory/register-tables';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { provide, resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { Hero } from '@/hero/hero';
import { heroStore } from '@/hero/hero-store';
import { mount, settle } from '@/kit/testing/mount';
import { RsocketClient } from '@/net/rsocket-client';
import { AssetType, ErrorCode, SummonType } from '@/proto-enums';
import { registerHeldCount } from '@/rules/assets/held-counts';
import { summonStore } from '../summon-store';
import { SummonTypeConfig } from '../tables/summon-type-config';
import { SummonButton } from './summon-button';

const { basic, premium10 } = SummonType;
/**
 * The default answer is null. Tests that need data queue their own answer for the next request.
 */
const request = vi.fn(async (_record: object): Promise<object | null> => null);

beforeEach(() => {
  provide(RsocketClient, { request } as unknown as RsocketClient);
  // The player holds 3 of whatever item is asked for, so three of ten summons can be paid with
  // scrolls.
  registerHeldCount(AssetType.item, () => 3);
});
afterEach(async () => {
  // Mounted buttons observe these stores and may render again when they are disposed, so this runs
  // inside `settle`.
  await settle(() => [summonStore, heroStore].forEach((store) => store.dispose()));
  request.mockReset();
});

async function show(type: SummonType) {
  const { find } = await mount(<SummonButton cfg={resolve(SummonTypeConfig).cfg(type)} />);
  const button = find<HTMLButtonElement>('button')!;
  // A click on a disabled button does nothing in the DOM, so a test can press it and check that no
  // request was sent.
  const press = () =>
    settle(async () => {
      button.click();
      // After a request, `AsyncButton` stays disabled for one more frame.
      await new Promise((drawn) => setTimeout(drawn, 40));
    });
  return { button, press };
}

// The scrolls pay for three summons. The other seven cost 200 diamonds each, so 1,400 are just
// enough and 1,399 are not.
it.each([
  [1399, true],
  [1400, false],
])('splits the cost of ten premium summons between 3 scrolls and %i diamonds', async (diamonds, disabled) => {
  registerHeldCount(AssetType.diamond, () => diamonds);
  const { button, press } = await show(premium10);
  expect([button.textContent, button.disabled]).toEqual([
    '3 Summon Scroll 1,400 Diamond Summon ×10',
    disabled,
  ]);
  await press();
  const sent = request.mock.calls.map(([record]) => record);
  expect(sent).toEqual(disabled ? [] : [{ type: premium10, free: false, count1: 3 }]);
});

it('the button is disabled until the times of the free summons have loaded', async () => {
  const { button } = await show(basic);
  expect(button.disabled).toBe(true);
  // The free summon was used just now, so the button is enabled for a paid one, which the held
  // items cover.
  request.mockResolvedValueOnce({ summon: { freeBasicAt: Date.now() } });
  await settle(() => summonStore.syncData());
  expect(button.disabled).toBe(false);
});

it('a free summon shows no cost, and fails if the hero bag is full', async () => {
  // Without a time for the last free summon, one is available at once.
  request.mockResolvedValueOnce({ summon: {} });
  await summonStore.syncData();
  const { button, press } = await show(basic);
  expect(button.textContent).toBe('Free');
  await press();
  expect(request.mock.lastCall![0]).toMatchObject({ type: basic, free: true });

  // Forgets the request of the first press, so that the last check sees just what the second one
  // sends.
  request.mockClear();
  // These heroes fill the bag, so even a free summon has to be refused.
  await settle(() => heroStore.setHeroes(Array.from({ length: 100 }, (_, id) => new Hero(`${id}`, 110_101))));
  const errors = vi.fn();
  const off = eventBus.on('error', errors);
  await press();
  // The listener is removed before the check, so that it doesn't stay on the shared bus if the
  // check fails.
  off();
  expect([errors.mock.calls, request.mock.calls]).toEqual([[[ErrorCode.HERO_COUNT_MAX]], []]);
});
