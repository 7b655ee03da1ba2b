// @vitest-environment jsdom
import '@/player/register';
import { afterEach, beforeEach, describe, expect, it, test, vi } from 'vitest';
import { CmdResultsPb, CmdTowerTimesResultPb } from '@/alias/cmd-results';
import { battleStore } from '@/battle/battle-store';
import { provide, resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { MINUTE_MS } from '@/core/time-units';
import { RsocketClient } from '@/net/rsocket-client';
import { playerStore } from '@/player/player-store';
import { CmdType } from '@/proto-enums';
import { cmdAddGear, cmdAddItem, cmdGold, cmdHeroExp } from '@/rules/commands';
import { TowerFloorConfig } from './tables/tower-floors';
import { TowerService } from './tower-service';
import { towerStore } from './tower-store';

/**
 * The table is resolved once, when the module loads, and the two table tests below share it.
 */
const floors = resolve(TowerFloorConfig);

// The rows fit gold = 3000 + 300 × floor and experience = 1000 + 100 × floor, so floor 867 gives
// 263,100 and 87,700. Floors 867 and 868 straddle the step at which the badges reach 300, and
// floor 2000 shows that they do not grow beyond it.
it.each([
  [1, 3300, 1100, 11],
  [867, 263_100, 87_700, 299],
  [868, 263_400, 87_800, 300],
  [2000, 603_000, 201_000, 300],
])('floor %i gives gold, experience and badges', (floor, gold, heroExp, badges) => {
  const { mob, gain } = floors.cfg(floor);
  expect(mob).toBe(20_000 + floor);
  expect(gain).toEqual([cmdGold(gold), cmdHeroExp(heroExp), cmdAddItem(10_005, badges)]);
});

// Floor 1 stands for floors without a treasure. Several rows pin repetitions: 55 gives the same as
// 5, 75 the same as 25, and 100 the same as 50, while 105 already gives other gear than 5 and 55.
it.each([
  [1, []],
  [5, [cmdAddGear(1022)]],
  [10, [cmdAddGear(2022)]],
  [20, [cmdAddGear(4022)]],
  [25, [cmdAddItem(10_008, 4)]],
  [30, [cmdAddGear(12_022)]],
  [50, [cmdAddItem(20_003, 30)]],
  [55, [cmdAddGear(1022)]],
  [75, [cmdAddItem(10_008, 4)]],
  [100, [cmdAddItem(20_003, 30)]],
  [105, [cmdAddGear(1031)]],
  [500, [cmdAddItem(10_012, 1)]],
  [525, [cmdAddItem(10_020, 15)]],
  [905, [cmdAddGear(1052)]],
  [2000, [cmdAddItem(10_012, 5)]],
  [2005, [cmdAddGear(1052)]],
])('floor %i has the expected treasure', (floor, treasure) => {
  expect(floors.cfg(floor).stageGain).toEqual(treasure);
});

// A treasure needs a stage five floors above the last claim: with 10 claimed, stage 12 is too low
// and 15 is enough. Stage 1999 can still fight for floor 2000, but at stage 2000 there is no next
// floor, so three attempts do not help.
it.each([
  [{ stage: 0 }, false, false],
  [{ stage: 12, claimed: 10, times: 3 }, false, true],
  [{ stage: 15, claimed: 10 }, true, false],
  [{ stage: 1999, claimed: 1995, times: 1 }, false, true],
  [{ stage: 2000, claimed: 2000, times: 3 }, false, false],
])('with %o, the player can claim a treasure: %s, and can fight: %s', (record, claimable, fight) => {
  // Fields that a row omits become 0, so nothing carries over from the row before. The row with
  // stage 15 therefore has no attempts and cannot fight.
  towerStore.update(record);
  expect([towerStore.stageTreasureClaimable, towerStore.hasNextBattle]).toEqual([claimable, fight]);
});

describe('attempts', () => {
  // The mock reads this variable at the time of a request, so a test can change what the next load
  // returns. It is not reset between tests.
  let times = 10;
  const request = vi.fn(async () => ({ tower: { stage: 3, times } }) as object | null);
  // Delivers a number of attempts as a command result, without a request, so it does not add to
  // the call count. Without `regenAt`, the store sets its countdown to null.
  const results = (value: number, regenAt?: number) =>
    eventBus.emit(
      'cmds',
      CmdResultsPb.create({
        results: [CmdTowerTimesResultPb.create({ type: CmdType.towerTimes, value, regenAt })],
      }),
      'none',
    );

  beforeEach(async () => {
    // The clock is faked before the store initializes, so that its countdown runs on fake time.
    // The client and the player level must also be in place by then, because initializing checks
    // the unlock and loads the data.
    vi.useFakeTimers();
    provide(RsocketClient, { request } as unknown as RsocketClient);
    playerStore.level = 24;
    // Clears the calls of earlier tests, so the load during `initialize` is call number one.
    request.mockClear();
    await towerStore.initialize();
  });
  // Disposing resets the store to zeros and its countdown to null. This happens while the clock is
  // still fake, the one the countdown was started on.
  afterEach(() => {
    towerStore.dispose();
    vi.useRealTimers();
  });

  test('after one fight, the red dot returns when the attempt has regenerated', async () => {
    await results(9, Date.now());
    // An attempt takes 30 minutes, so after 29 the store still has 9. Two minutes later the reload
    // has run and brought the 10 from the mock, which is the maximum and turns the red dot on.
    await vi.advanceTimersByTimeAsync(29 * MINUTE_MS);
    expect([towerStore.times, towerStore.attention]).toEqual([9, false]);
    await vi.advanceTimersByTimeAsync(2 * MINUTE_MS);
    expect([towerStore.times, towerStore.attention]).toEqual([10, true]);
  });

  test('shows a red dot while all attempts are available, and again after the last one has regenerated', async () => {
    expect(towerStore.attention).toBe(true);
    await results(9, Date.now() - 15 * MINUTE_MS);
    expect([towerStore.times, towerStore.attention]).toEqual([9, false]);
    // Postpones the planned reload: it was due in 15 minutes, now in 20.
    await results(8, Date.now() - 10 * MINUTE_MS);
    await vi.advanceTimersByTimeAsync(20 * MINUTE_MS - 1);
    // The one call is the initial load. If the first countdown were still running, it would have
    // reloaded after 15 minutes and made this two.
    expect(request).toHaveBeenCalledTimes(1);
    times = 10;
    await vi.advanceTimersByTimeAsync(10 * MINUTE_MS);
    expect(request).toHaveBeenCalledTimes(2);
    expect([towerStore.times, towerStore.attention]).toEqual([10, true]);
  });

  test('shows no red dot if all floors are cleared', () => {
    // Both updates have the full 10 attempts, so the stage alone decides: 1999 leaves floor 2000
    // to fight, 2000 leaves nothing.
    towerStore.update({ stage: 1999, times: 10 });
    expect(towerStore.attention).toBe(true);
    towerStore.update({ stage: 2000, times: 10 });
    expect(towerStore.attention).toBe(false);
  });

  test('a fight does not undo a purchase that was made during it', async () => {
    const bought = CmdResultsPb.create({
      results: [CmdTowerTimesResultPb.create({ type: CmdType.towerTimes, value: 19 })],
    });
    // Stands in for the battle screen. The purchase happens while the battle runs, and the fight
    // settles afterwards, when its response is older than the purchase.
    vi.spyOn(battleStore, 'run').mockImplementationOnce(async (_, options) => {
      times = 19;
      request.mockResolvedValueOnce({ results: bought });
      await TowerService.buyTimes(10);
      await options!.onSettle!({ outcome: 'victory', hasLeftScreen: () => false, markSettleReady() {} });
    });
    // The response of the fight, with 9 attempts. Buying 10 makes 19, and settling must not bring
    // the 9 back.
    request.mockResolvedValueOnce({ tower: { stage: 4, times: 9 } });
    await TowerService.challenge();
    // Lets pending promises and timers without delay finish, so that a late update would be
    // noticed by the check below.
    await vi.advanceTimersByTimeAsync(0);
    expect(towerStore.times).toBe(19);
  });

  test('marks its data as outdated if the reload fails', async () => {
    await results(9, Date.now());
    // A null response makes the reload fail. The store then keeps its last known 9 attempts, but
    // no longer counts as synced.
    request.mockResolvedValueOnce(null);
    await vi.advanceTimersByTimeAsync(30 * MINUTE_MS);
    expect([towerStore.synced, towerStore.times]).toEqual([false, 9]);
  });
});
