// @vitest-environment jsdom
import '@/inventory/register';
import '@/player/register';
import { afterEach, beforeEach, expect, it, test, vi } from 'vitest';
import { CmdChangeSolitaryResultPb, CmdResultsPb } from '@/alias/cmd-results';
import { provide, resolve } from '@/core/container';
import { Hero } from '@/hero/hero';
import { heroStore } from '@/hero/hero-store';
import { mount, settle } from '@/kit/testing/mount';
import { RsocketClient } from '@/net/rsocket-client';
import { playerStore } from '@/player/player-store';
import { CmdType } from '@/proto-enums';
import {
  SolitaryChallengeRequest,
  SolitaryDataRequest,
  type SolitaryPb,
  SolitarySupplyRequest,
} from './messages';
import { SolitaryBattleArea } from './screens/battle-area';
import { SolitaryLineup } from './screens/solitary-lineup';
import { SolitaryService } from './solitary-service';
import { solitaryStore } from './solitary-store';
import { SolitaryShopConfig } from './tables/solitary-shop';

// Costs are negative changes, so the sign is flipped before comparing. The expected list follows
// the order of the shop's rows: the first, 500,000 hero exp for gold at 0.8, gives 800,000.
it('calculates prices from the value of the goods and the discount', () => {
  const prices = resolve(SolitaryShopConfig).cfgs.map(({ cost: [price] }) => price!.gold ?? price!.diamond);
  expect(prices.map((price) => -price!)).toEqual([
    800_000, 800, 800, 400, 60_000, 60, 150_000, 150, 900, 1200, 240, 280, 320, 300, 350, 400, 700, 800, 210,
    180, 160,
  ]);
});

/**
 * The server's state for the next reply. The mock reads it at each call, so a test can replace it
 * and then sync.
 */
let run: Partial<SolitaryPb>;
let results: CmdResultsPb | undefined;
const request = vi.fn(async (sent: object): Promise<object | null> => {
  if (sent instanceof SolitaryDataRequest) return { solitary: run };
  return { solitary: run, results };
});
/**
 * Lists the message classes in the order sent, starting from the last `mockClear`.
 */
const sentTypes = () => request.mock.calls.map(([sent]) => sent.constructor);
/**
 * Id '0' is the player's character, so tests that use it need no entry in `heroStore`.
 */
const member = (healthRatio: number, heroId = '0') => ({ heroId, healthRatio, energyRatio: 0.5 });

beforeEach(async () => {
  provide(RsocketClient, { request } as unknown as RsocketClient);
  playerStore.level = 30;
  results = undefined;
  run = { stage: 3, heal: 1, heroes: [member(0.49)], claimed: [1], items: [{ id: 4, limit: 2, count: 1 }] };
  await solitaryStore.initialize();
  // Drops the requests made by `initialize`, so that each test sees its own calls alone.
  request.mockClear();
});
afterEach(() => solitaryStore.dispose());

test('removes the data of the previous day after the daily reset', async () => {
  expect([solitaryStore.selected?.heroId, solitaryStore.attention]).toEqual(['0', false]);
  expect(solitaryStore.offers[0]).toMatchObject({ cfg: { id: 4 }, limit: 2, count: 1 });
  // This reply has no heroes and no items, and its null `heal` must be read as 0.
  run = { heal: null };
  await solitaryStore.forceSyncData();
  expect([solitaryStore.selected, solitaryStore.attention, solitaryStore.heal]).toEqual([null, true, 0]);
  expect(solitaryStore.offers.filter(({ limit, count }) => limit || count)).toEqual([]);
});

// A full sync without items clears the limits and counts, as the test above shows. `start` must
// not treat the same gap in its reply as an empty shop.
test('keeps the offers of the shop when a run starts, even if the response omits them', async () => {
  run = { heroes: [member(1)] };
  await SolitaryService.start(['0']);
  expect(solitaryStore.offers[0]).toMatchObject({ cfg: { id: 4 }, limit: 2, count: 1 });
});

// After the name come the health, the number of heals, `skip` and whether a supply request is
// expected. The threshold is strict: 0.49 heals, 0.5 doesn't.
test.each([
  ['heals a hero with less than half of its health', 0.49, 1, true, true],
  ["doesn't heal a hero with half of its health", 0.5, 1, true, false],
  ["doesn't heal without a supply", 0.49, 0, true, false],
  ["doesn't heal if the player watches the fight", 0.49, 1, false, false],
])('before a fight, %s', async (_, health, heal, skip, heals) => {
  run = { heal, heroes: [member(health)] };
  await solitaryStore.forceSyncData();
  // The sync has sent a request of its own, which would otherwise come first in the list.
  request.mockClear();
  await SolitaryService.challenge('0', skip);
  expect(sentTypes()).toEqual([...(heals ? [SolitarySupplyRequest] : []), SolitaryChallengeRequest]);
});

test('after a fight, reads the supplies from the results and keeps the claimed rewards', async () => {
  // The results say 5 heals and the run says 9, so the expected 5 shows which one wins. A poison
  // of -1 ends as 0, and the empty `claimed` list of the run doesn't erase reward 1.
  results = CmdResultsPb.create({
    results: [CmdChangeSolitaryResultPb.create({ type: CmdType.changeSolitary, heal: 5, poison: -1 })],
  });
  run = { stage: 4, heal: 9, poison: 9, heroes: [member(0)], claimed: [] };
  expect(await SolitaryService.challenge('0')).toBe(true);
  const { stage, heal, poison, claimed, selected } = solitaryStore;
  expect([stage, heal, poison, claimed, selected]).toEqual([4, 5, 0, [1], null]);
  expect(await SolitaryService.challenge('0')).toBe(false);
});

test('selects the first hero with health left, even if the heroes load after the run', async () => {
  // Hero 8 comes first but has no health, so 9 is the expected choice. Neither is in `heroStore`
  // yet, so nothing can be selected.
  run = { heroes: [member(0, '8'), member(1, '9')] };
  await solitaryStore.forceSyncData();
  expect(solitaryStore.selected).toBeNull();
  // No sync follows: the selection must react to the loaded heroes alone.
  heroStore.setHeroes([new Hero('8', 110_101), new Hero('9', 110_101)]);
  expect(solitaryStore.selected?.heroId).toBe('9');
});

test('claims a reward only once', async () => {
  // `beforeEach` has loaded reward 1 as claimed, so the call must fail before it sends anything.
  expect(await SolitaryService.claim(1)).toBe(false);
  expect(request).not.toHaveBeenCalled();
});

test('ignores a tap on the defeated character', async () => {
  run = { heroes: [member(0)] };
  await solitaryStore.forceSyncData();
  await mount(<SolitaryLineup />);
  await settle(() => document.querySelector<HTMLElement>('[aria-pressed]')!.click());
  expect(solitaryStore.selected).toBeNull();
});

// `stage` counts the cleared floors: 1999 leaves floor 2000 to fight, and 2000 leaves none.
test.each([
  ['disabled if the only hero is defeated', 3, 0, true],
  ['enabled if a hero can fight', 3, 1, false],
  ['enabled on the last floor', 1999, 1, false],
  ['disabled if all floors are cleared', 2000, 1, true],
])('the buttons for fights are %s', async (_, stage, health, disabled) => {
  run = { stage, heroes: [member(health)] };
  await solitaryStore.forceSyncData();
  await mount(<SolitaryBattleArea />);
  const buttons = ['battle-run-next', 'battle-auto-toggle'].map((id) =>
    document.querySelector<HTMLButtonElement>(`[data-testid=${id}]`),
  );
  expect(buttons.map((button) => button!.disabled)).toEqual([disabled, disabled]);
  expect(SolitaryService.battleOptions('0', true).hasNext()).toBe(!disabled);
});
