/*
 * Tests costs, free summons, result order and the themed season with the real stores and config
 * tables. Only the network client is replaced: a test puts the server's answer into `response`,
 * and `request` records what was sent. Time is fake and starts at `NOW`, while `ServerClock` is
 * calibrated separately to simulate a device whose clock is wrong. The stores are shared by all
 * tests, so they are disposed after each one.
 */
import '@/hero/tables/hero-config';
import '@/inventory/register-tables';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import {
  CmdAddHeroResultPb,
  CmdAddItemResultPb,
  CmdChangePlayerResultPb,
  CmdResultsPb,
} from '@/alias/cmd-results';
import { Calendar } from '@/core/calendar';
import { provide, resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { MAX_CLOCK_AHEAD_MS, ServerClock } from '@/core/server-clock';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '@/core/time-units';
import { RsocketClient } from '@/net/rsocket-client';
import { AssetType, CmdSource, CmdType, SummonType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { registerHeldCount } from '@/rules/assets/held-counts';
import { themedSeasonEnd } from '../themed-summon/themed-summon-config';
import { themedSummonStore } from '../themed-summon/themed-summon-store';
import { previewGains, splitSummonCost } from './summon-rules';
import { SummonService } from './summon-service';
import { summonStore } from './summon-store';
import { SummonTypeConfig } from './tables/summon-type-config';

const { basic, basic10, premium, premium10, point, seerNature10, seerUndead } = SummonType;
/**
 * Months count from 0 in `Date.UTC`, while days count from 1.
 */
const NOW = Date.UTC(2026, 2, 11, 12);
const cfg = (type: SummonType) => resolve(SummonTypeConfig).cfg(type);

/**
 * Stays set until a test assigns another answer, since `beforeEach` doesn't reset it. A test that
 * sends requests should set it first.
 */
let response: object | null;
/**
 * Reads `response` at the time of the call, so a test can change the answer between two requests.
 */
const request = vi.fn(async (_record: object) => response);
provide(RsocketClient, { request } as unknown as RsocketClient);

beforeEach(() => {
  vi.useFakeTimers({ now: NOW });
  ServerClock.initialize(0, 0);
  // Forgets the recorded calls but keeps the implementation that returns `response`.
  request.mockClear();
});
// The real timers return last, so the stores and the clock are still cleaned up under fake time.
afterEach(() => {
  for (const store of [summonStore, themedSummonStore]) store.dispose();
  ServerClock.dispose();
  vi.useRealTimers();
});

describe('free summons', () => {
  // Loads the given times through the ordinary sync, which also marks the store as loaded. Setting
  // them with `update` alone would leave every summon unavailable.
  const load = (summon: object) => {
    response = { summon };
    return summonStore.forceSyncData();
  };

  // The columns after the title are the type, the field with its last free use, its waiting time,
  // and how far the device is ahead of the server.
  it.each([
    ['a basic summon', basic, 'freeBasicAt', 8 * HOUR_MS, 0],
    ['a premium summon', premium, 'freePremiumAt', DAY_MS, 0],
    ['a basic summon on a device whose clock is ahead', basic, 'freeBasicAt', 8 * HOUR_MS, HOUR_MS],
  ])('%s is free after its waiting time', async (_, type, field, period, clockAhead) => {
    // Nothing is loaded yet. The times are 0, which would mean that the waiting time is long over,
    // so only the `loaded` check prevents a free summon here.
    expect([summonStore.isFreeAvailable(type), summonStore.attention]).toEqual([false, false]);
    // The server's time. In the last row, it is an hour behind the device.
    const now = NOW - clockAhead;
    ServerClock.calibrate(now, Date.now());
    // Both summons start as used just now, then the computed key overrides the tested one. It
    // becomes free in 2000 ms, and `attention` depends on it alone.
    await load({ freeBasicAt: now, freePremiumAt: now, [field]: now - period + 2000 });
    // One millisecond too early, to test the exact limit.
    vi.advanceTimersByTime(1999);
    expect([summonStore.isFreeAvailable(type), summonStore.attention]).toEqual([false, false]);
    vi.advanceTimersByTime(1);
    expect([summonStore.isFreeAvailable(type), summonStore.attention]).toEqual([true, true]);
  });

  it("waits until the summon is also free on the server, because the device's clock can be ahead", async () => {
    // By the device's clock, the waiting time ends exactly now. Any further delay comes from
    // `waitUntilPassed`.
    await load({ freeBasicAt: NOW - 8 * HOUR_MS });
    request.mockClear();
    // Not awaited yet: the promise can't settle until the fake time moves on, so awaiting it here
    // would block the test.
    const summoned = SummonService.summon(basic, true, 1);
    await vi.advanceTimersByTimeAsync(MAX_CLOCK_AHEAD_MS - 1);
    expect(request).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(1);
    expect([await summoned, request.mock.calls.length]).toEqual([true, 1]);
  });

  it('only two types of summons are ever free', async () => {
    // Without times in the answer, both count as last used at 0. Every type with a waiting time is
    // then free, and the others are excluded because their `freeCd` is 0.
    await load({});
    const free = resolve(SummonTypeConfig).keys.filter((type) => summonStore.isFreeAvailable(type));
    expect(free).toEqual([basic, premium]);
  });

  it('free summons stay available if a reload fails', async () => {
    expect(summonStore.isFreeAvailable(basic)).toBe(false);
    // The basic time is missing and becomes 0, so basic is free while premium has just been used.
    await load({ freePremiumAt: NOW });
    response = null;
    await expect(summonStore.forceSyncData()).rejects.toThrow();
    // The failed reload changes neither the times nor `loaded`.
    expect([basic, premium].map((type) => summonStore.isFreeAvailable(type))).toEqual([true, false]);
  });
});

describe('paying for ten summons', () => {
  // The columns are type, tokens, diamonds, `count1`, the amounts shown, and whether they suffice.
  // With 3 tokens, 3 of 10 premium summons use them and the other 7 cost 7 × 200 = 1400 diamonds,
  // so 1399 are too few. Basic summons have no price in diamonds, so all 10 need tokens and 9 are
  // not enough.
  it.each([
    [premium10, 0, 2000, 0, [2000], true],
    [premium10, 3, 1400, 3, [3, 1400], true],
    [premium10, 3, 1399, 3, [3, 1400], false],
    [premium10, 12, 0, 10, [10], true],
    [basic10, 9, 5000, 10, [10], false],
  ])(
    'uses tokens before diamonds (type %i with %i tokens and %i diamonds)',
    (type, tokens, diamonds, count1, shown, enough) => {
      // Ignores which item is asked for, so the player holds this number of every item.
      registerHeldCount(AssetType.item, () => tokens);
      registerHeldCount(AssetType.diamond, () => diamonds);
      const split = splitSummonCost(cfg(type));
      expect(split).toMatchObject({ count1, enough });
      // Costs have negative counts, so the sign is turned. Parts with a count of 0 are already
      // filtered out: without tokens, only the 2000 diamonds remain.
      expect(split.cost.map(({ count }) => -count!)).toEqual(shown);
    },
  );
});

it('the preview includes the heroes of guaranteed summons', () => {
  // Treats ids above 100,000 as heroes, whose last two digits are the stars: 111,105 gives 5.
  // Everything else becomes 0, which is why both expected sets contain 0.
  const starsOf = (type: SummonType) =>
    new Set(
      new AssetList(previewGains(cfg(type))).gain.map(({ cfgId = 0 }) => (cfgId > 1e5 ? cfgId % 100 : 0)),
    );
  expect(starsOf(premium)).toEqual(new Set([0, 3, 4, 5]));
  expect(starsOf(basic)).toEqual(new Set([0, 1, 2, 3, 4, 5]));
});

it('a summon shows each hero separately before the other rewards, and adds points to the season', async () => {
  const player = CmdChangePlayerResultPb.create({ type: CmdType.changePlayer, diamond: 0 });
  const item = CmdAddItemResultPb.create({ type: CmdType.addItem, delta: 8 });
  const [first, second] = ['1', '2'].map((id) =>
    CmdAddHeroResultPb.create({ type: CmdType.addHero, hero: { id } }),
  );
  // The order is mixed on purpose. Sorting by type must move the heroes to the front, and a stable
  // sort keeps `first` before `second`.
  response = { results: CmdResultsPb.create({ results: [player, first!, item, second!] }) };
  const shown = vi.fn();
  const off = eventBus.on('cmds', shown);
  // A marker value. The answer below has no `summon`, so the store must leave it alone.
  summonStore.update({ freeBasicAt: 5 });
  expect(await SummonService.summon(premium10, false, 3)).toBe(true);
  off();
  expect(request.mock.calls[0]![0]).toMatchObject({ type: premium10, free: false, count1: 3 });
  // `how` collects the remaining arguments of the event: the kind of display and the `merge` flag,
  // which is false so that heroes are not combined.
  const [batch, ...how] = shown.mock.calls[0]!;
  expect([batch.source, batch.results, how]).toEqual([
    CmdSource.SUMMON_PREMIUM,
    [first, second, item, player],
    ['dialog', false],
  ]);
  expect([themedSummonStore.score, summonStore.freeBasicAt]).toEqual([10, 5]);
});

// Basic and point summons add nothing, a premium hero adds 1 point and a seer hero 2. Ten seer
// heroes therefore add 20.
it.each([
  [basic10, 0],
  [point, 0],
  [premium, 1],
  [seerUndead, 2],
  [seerNature10, 20],
])('a summon of type %i adds %i points', (type, score) => {
  themedSummonStore.updateBySummonType(type);
  expect(themedSummonStore.score).toBe(score);
});

describe('a season of the themed summon', () => {
  const EPIC_HERO = 111_105;
  const season = { heroId: EPIC_HERO, summonDiamond: 2, summonPremium: 100, summonSeer: 10 };

  // Rewards are claimable while a stage is left and a hero is chosen. The second row shows that
  // the red dot needs more than that: with nothing claimed yet, it stays off.
  it.each([
    [{ ...season, claimed: [1] }, 180, true, true],
    [{ ...season, claimed: [] }, 180, true, false],
    [{ ...season, claimed: [1, 2, 3] }, 180, false, false],
    [{ ...season, heroId: undefined, claimed: [1] }, 180, false, false],
  ])(
    'with %o, the season has %i points, claimable rewards: %s, and a red dot: %s',
    async (data, score, claimable, attention) => {
      response = { data };
      await themedSummonStore.forceSyncData();
      const store = themedSummonStore;
      expect([store.score, store.hasClaimableStage, store.attention]).toEqual([score, claimable, attention]);
    },
  );

  it.each([
    ['a minute behind', -MINUTE_MS],
    ['an hour ahead', HOUR_MS],
  ])("claims stop when the season ends on the server, even if the device's clock is %s", async (_, ahead) => {
    const end = themedSeasonEnd(NOW);
    // The server is two hours before the end of the season in both rows. Only the device's clock
    // differs, by `ahead`.
    vi.setSystemTime(end - 2 * HOUR_MS + ahead);
    ServerClock.calibrate(end - 2 * HOUR_MS, Date.now());
    response = { data: season };
    await themedSummonStore.forceSyncData();
    const isClaimable = () => themedSummonStore.claimableSeason !== null;
    vi.advanceTimersByTime(2 * HOUR_MS - MINUTE_MS);
    expect(isClaimable()).toBe(true);
    vi.advanceTimersByTime(MINUTE_MS);
    expect(isClaimable()).toBe(false);
    // The season has ended, so the data must be loaded again before claims are possible.
    await themedSummonStore.forceSyncData();
    expect(isClaimable()).toBe(true);
  });

  it('sends no free vote after one on another device, because it would cost diamonds', async () => {
    response = { data: { freeVotedAt: NOW } };
    expect(await SummonService.themedVote(EPIC_HERO, true)).toBe(false);
    // The single request is the reload that reveals the vote from the other device. `themedVote`
    // returns before it sends its own.
    expect([request.mock.calls.length, themedSummonStore.isFreeVoteUsed]).toEqual([1, true]);
  });

  it('offers no free vote before the new day begins on the server, even if the clock is an hour ahead', () => {
    // `endOfDay` is the last millisecond of the day, so one more is the start of the next.
    const midnight = Calendar.endOfDay(NOW) + 1;
    vi.setSystemTime(midnight);
    // The new day has begun on the device, but the server is still an hour before it.
    ServerClock.calibrate(midnight - HOUR_MS, midnight);
    ServerClock.tick();
    themedSummonStore.update({ freeVotedAt: NOW });
    expect(themedSummonStore.isFreeVoteUsed).toBe(true);
    vi.advanceTimersByTime(HOUR_MS);
    expect(themedSummonStore.isFreeVoteUsed).toBe(false);
  });

  it('loads the votes at most once in five seconds', async () => {
    response = { votes: { [EPIC_HERO]: 4 } };
    await themedSummonStore.fetchVotes();
    // The second fetch comes after 3 seconds and sends nothing. The third comes 6 seconds after
    // the first, so it sends a request again.
    vi.advanceTimersByTime(3000);
    await themedSummonStore.fetchVotes();
    expect(request).toHaveBeenCalledTimes(1);
    vi.advanceTimersByTime(3000);
    await themedSummonStore.fetchVotes();
    expect(request).toHaveBeenCalledTimes(2);
    expect(themedSummonStore.votes).toEqual({ [EPIC_HERO]: 4 });
  });
});
