/*
 * Runs the travel service and store against a fake `request` function and fake timers. A
 * `TravelDataRequest` gets the fixed `TRAVEL`, and other requests get whatever the test has put in
 * `response`. A listener on `cmds` adds the deltas to the results and notes what arrived, so the
 * tests can tell when results were applied from when their toast was shown. Each test starts with
 * a newly initialized store and a player who has 100 gold, and sets `response` before it calls the
 * service.
 */
import '@/player/register';
import '@/inventory/register';
import '@/adventure/register';
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { BattleMetaTravelPb, BattlePb, BattleRoleCharacterPb, BattleRoleMobPb } from '@/alias/battle';
import { CmdAddIdentifiedGearResultPb, CmdChangePlayerResultPb, CmdResultsPb } from '@/alias/cmd-results';
import { battleStore } from '@/battle/battle-store';
import { provide } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { currentTranslation, setTranslation } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';
import { RsocketClient } from '@/net/rsocket-client';
import { playerStore } from '@/player/player-store';
import {
  BattleParty,
  BattleRoleType,
  BattleType,
  CmdType,
  Quality,
  TravelEventType,
  WaveStatus,
} from '@/proto-enums';
import { annotateCmdDeltas } from '@/rules/results/delta-annotator';
import * as display from '@/rules/results/reward-display';
import * as m from './messages';
import { eventText } from './travel-event';
import { TravelService } from './travel-service';
import { travelStore } from './travel-store';

// Replaces only `playSound`. The other exports of the module stay real.
vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));

const TRAVEL = { healthRatio: 1, energyRatio: 1, step: 1 };
let response: object | null;
/**
 * The load is answered by its type because `response` keeps its value from the previous test, and
 * `beforeEach` initializes the store before the next test sets a new one.
 */
const request = vi.fn(async (sent: object): Promise<object | null> =>
  sent instanceof m.TravelDataRequest ? { travel: TRAVEL } : response,
);
/**
 * Only watches the calls. The real function still runs.
 */
const toast = vi.spyOn(display, 'toastRewards');
/** For each `cmds` event: the number of results and the display mode. */
const cmdsEvents: unknown[] = [];
// Registered once for all tests and not removed. The return value of `annotateCmdDeltas` isn't
// used, because the deltas are written into the results themselves.
eventBus.on('cmds', ({ results }, mode) => {
  annotateCmdDeltas(results);
  cmdsEvents.push([results!.length, mode]);
});

beforeAll(() => void setTranslation(I18N_EN_US));
// The order matters: the fake timers and the fake client must be in place before the store
// initializes. The mocks are cleared last, so that `request.mock.calls[0]` is the first request of
// the test itself.
beforeEach(async () => {
  vi.useFakeTimers();
  provide(RsocketClient, { request } as unknown as RsocketClient);
  Object.assign(playerStore, { id: '7', level: 30, gold: 100 });
  await travelStore.initialize();
  toast.mockClear();
  request.mockClear();
  // Empties the array in place, because the listener above holds on to this same array.
  cmdsEvents.length = 0;
});
afterEach(() => {
  battleStore.endBattle();
  travelStore.dispose();
  vi.useRealTimers();
});

/**
 * A function rather than a constant, so that each run gets its own object and no deltas from an
 * earlier run.
 */
const gear = () =>
  CmdAddIdentifiedGearResultPb.create({
    type: CmdType.addIdentifiedGear,
    gear: { id: '5', cfgId: 10_001, level: 1, attrs: [] },
  });
/**
 * `amount` is the new balance, not the gain: with the 100 gold from `beforeEach`, `gold(140)` is a
 * gain of 40.
 */
const gold = (amount: number) => CmdChangePlayerResultPb.create({ type: CmdType.changePlayer, gold: amount });

test.each([true, false, undefined])(
  'adds and shows only the gold for automatically sold gear if the flag in the response is %s',
  async (gearAutoSold) => {
    // The store has automatic sales on for `common` before the roll, while the response below
    // carries 0. All three values of the flag must lead to the same outcome.
    travelStore.updateTravel({ ...TRAVEL, autoSellQuality: Quality.common });
    const event = m.TravelEventLootPb.create({ type: 1, gearAutoSold });
    response = {
      travel: { ...TRAVEL, autoSellQuality: 0 },
      event,
      results: CmdResultsPb.create({ results: [gear(), gold(140)] }),
    };
    const rolled = TravelService.roll();
    // After 100 ms the response has been handled, but the event is still being revealed.
    await vi.advanceTimersByTimeAsync(100);
    // The response had two results and one is left, so the gear was dropped before the event was
    // sent. The mode `none` goes with the missing toast in the next check.
    expect(cmdsEvents).toEqual([[1, 'none']]);
    expect([travelStore.revealing, toast.mock.calls.length]).toEqual([true, 0]);
    // Now 1600 ms have passed in total: the reveal is over and the promise of the roll can
    // resolve.
    await vi.advanceTimersByTimeAsync(1500);
    expect([await rolled, travelStore.revealing]).toEqual([true, false]);
    // The toast waits for the claim, which also clears the event and its loot from the store.
    TravelService.claimLoot();
    // 140 - 100 = 40. The array has exactly one element, so this also fails if the sold gear is
    // shown.
    expect(toast.mock.calls[0]![0].results).toEqual([expect.objectContaining({ goldDelta: 40 })]);
    expect([travelStore.lastEvent, travelStore.lastLootResults]).toEqual([null, null]);
  },
);

test('shows a text even if the server has more texts than the client', () => {
  // An index of 1000 must still lead to a text. The pattern needs at least one word character, so
  // an empty text fails.
  const event = m.TravelEventFlavorPb.create({ type: TravelEventType.flavor, flavorIndex: 1000 });
  expect(eventText(currentTranslation.t, event)).toMatch(/\w/);
});

test('does not show earlier loot again if the response to the next step was lost', async () => {
  const event = m.TravelEventLootPb.create({ type: 1 });
  response = { travel: TRAVEL, event, results: CmdResultsPb.create({ results: [gold(140)] }) };
  // Not awaited, because the promise may depend on timers that only move when the test advances
  // them. Advancing by 0 ms is enough to let the resolved request continue.
  void TravelService.roll(true);
  await vi.advanceTimersByTimeAsync(0);
  expect(travelStore.lastLootResults).not.toBeNull();
  // Applies to the next request only. Step 2 with a loot event, where the store knows step 1, is
  // what the client sees after it missed a response.
  request.mockResolvedValueOnce({ travel: { ...TRAVEL, step: 2 }, event });
  await travelStore.forceSyncData();
  // There is loot to claim, but its results are unknown. Keeping the old ones would show the 40
  // gold of step 1 a second time.
  expect([travelStore.hasLoot, travelStore.lastLootResults]).toEqual([true, null]);
});

test('keeps the result of a won battle until the player takes the next step', async () => {
  const state = { level: 1, pos: 0, maxHealth: 9, maxEnergy: 100, energy: 0, health: 9, cfgId: 110_101 };
  // The character has the player's id `7` and is in the party `ATK`, which is also the winner, so
  // the player wins. The list of results is empty, so there are no effects to play back.
  const fight = BattlePb.create({
    meta: BattleMetaTravelPb.create({ type: BattleType.travel, maxRound: 30, startAt: 1 }),
    roles: [
      BattleRoleCharacterPb.create({
        ...state,
        id: 1,
        type: BattleRoleType.character,
        party: BattleParty.ATK,
        playerId: '7',
      }),
      BattleRoleMobPb.create({ ...state, id: 2, type: BattleRoleType.mob, party: BattleParty.DEF }),
    ],
    results: [],
    winner: BattleParty.ATK,
  });
  response = { travel: TRAVEL, battle: fight, results: CmdResultsPb.create({ results: [gold(150)] }) };
  const battle = TravelService.battle(true);
  await vi.advanceTimersByTimeAsync(5000);
  expect([await battle, cmdsEvents]).toEqual([true, [[1, 'none']]]);
  // Ending the battle resets `isWinner` to null, so the travel store must hold its own copy of the
  // outcome.
  battleStore.endBattle();
  expect([battleStore.isWinner, travelStore.lastBattleResults?.won]).toEqual([null, true]);
  // The check follows without an await, so the old result must be gone as soon as the roll starts,
  // before any response.
  void TravelService.roll();
  expect([toast.mock.calls.length, travelStore.lastBattleResults]).toEqual([1, null]);
});

// The first roll starts at 0 ms and is skipped at 1000 ms, when the second one starts. At 2000 ms
// a timer left over from the first roll could have fired, while the second event is only 1000 ms
// old and must still be revealing.
test('skipping the animation of an event does not end the animation of the next event', async () => {
  response = { travel: TRAVEL, event: m.TravelEventEncounterPb.create({ type: 5 }) };
  void TravelService.roll();
  await vi.advanceTimersByTimeAsync(1000);
  travelStore.setRevealing(false);
  response = { travel: TRAVEL, event: m.TravelEventFlavorPb.create({ type: 0, flavorIndex: 1 }) };
  void TravelService.roll();
  await vi.advanceTimersByTimeAsync(1000);
  expect([travelStore.revealing, travelStore.revealNonce]).toEqual([true, 2]);
});

test('the last event stays if a load fails', async () => {
  travelStore.setEvent(m.TravelEventFlavorPb.create({ type: 0 }));
  // The null answer makes this one load reject. The event set before it must survive.
  request.mockResolvedValueOnce(null);
  await expect(travelStore.forceSyncData()).rejects.toThrow();
  expect(travelStore.lastEvent).not.toBeNull();
});

test("marks a wave after the player has waved back, and reloads the list if it doesn't contain the wave", async () => {
  const wave = m.TravelWavePb.create({
    id: '3',
    playerId: '20001',
    status: WaveStatus.pending,
    createdAt: 5,
  });
  // A failed load doesn't throw here. It must not count as loaded either, or the second call would
  // skip the request.
  response = null;
  await travelStore.loadWaves();
  // The first request has failed, so the list loads again.
  response = { waves: [wave], more: false };
  await travelStore.loadWaves();
  expect(travelStore.wavesNeedBack).toBe(true);
  // A copy, so the wave in the list stays pending until the store handles the response.
  const returned = { ...wave, status: WaveStatus.wavedBack, encounterId: '8' } as m.TravelWavePb;
  response = { wave: returned };
  await TravelService.waveBack('3');
  expect([travelStore.wavesNeedBack, [...travelStore.wavedBackEncounterIds]]).toEqual([false, ['8']]);
  // Forgets the requests made so far, so that the checks below count only a reload.
  request.mockClear();
  // The list has only the wave `3`. For the unknown id `9`, a reload happens only if the second
  // argument is true.
  travelStore.handleWaveBack({ ...returned, id: '9' } as m.TravelWavePb);
  expect(request).not.toHaveBeenCalled();
  travelStore.handleWaveBack({ ...returned, id: '9' } as m.TravelWavePb, true);
  expect(request).toHaveBeenCalledOnce();
});

test('the request that turns off automatic sales contains no quality', async () => {
  response = { travel: TRAVEL };
  await TravelService.setAutoSellQuality(null);
  // `Object.keys` also lists a key whose value is undefined, so the field must be left out
  // completely.
  expect(Object.keys(request.mock.calls[0]![0])).not.toContain('quality');
});

test('uses no diamonds for a restore that looks free, but whose charge was used on another device', async () => {
  // The store believes in one free charge, but the travel data in the response has none.
  travelStore.updateTravel({ ...TRAVEL, restoreCharges: 1 });
  response = { travel: TRAVEL };
  // False after a single request: the first call must not go on to a paid restore by itself. The
  // player has to ask again, and that second call succeeds.
  expect([await TravelService.restore(), request.mock.calls.length]).toEqual([false, 1]);
  expect([await TravelService.restore(), request.mock.calls.length]).toEqual([true, 2]);
});
