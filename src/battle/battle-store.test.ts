/*
 * Runs small battle records through `BattleStore` on a faked clock and checks health, log, state
 * and rewards at exact times. `run` creates the playback before its first `await`, so a test can
 * read the fighters right after the call. It then has to advance the clock before it awaits the
 * promise, which would otherwise stay pending. The signed-in player owns fighter 1, so a record
 * with `e: 0` is a victory and one with `e: 1` is lost.
 */
import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { BattlePb } from '@/alias/battle';
import { AudioService } from '@/audio';
import { provide } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { locationStore } from '@/core/location-store';
import { logger } from '@/core/logger';
import { ROUTES } from '@/core/routes';
import { setTranslation } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';
import { PlayerPb } from '@/player/messages';
import { playerStore } from '@/player/player-store';
import { BattleType, EffectType } from '@/proto-enums';
import { DEFAULT_BATTLE_OPTIONS, type SettleContext } from './battle-options';
import { BattleStore, battleStore } from './battle-store';
import { BattleState } from './model/battle-state';
import type { CardFrames } from './model/card-animation';

const sound = { play: vi.fn() };
const warn = vi.spyOn(logger, 'warn').mockImplementation(() => {});

// Fighter 1 in the records carries the same id 1001, which is how a playback recognizes the
// player's side.
beforeAll(() => {
  setTranslation(I18N_EN_US);
  provide(AudioService, sound as unknown as AudioService);
  playerStore.update(PlayerPb.create({ id: '1001' }));
});
// `clearAllMocks` empties only the recorded calls. The implementations stay, so the logger remains
// silent.
beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
});
afterEach(() => vi.useRealTimers());

/** Fighter 1 hits fighter 2 for 120 of its 500 health points. Then fighter 2 loses the remaining 380. */
const smallFight = (meta = {}) =>
  BattlePb.fromAlias({
    a: { a: 1, b: 'b1', d: Date.now(), e: 15, ...meta },
    b: [
      { a: 1, b: 1, c: 110705, g: 0, h: 0, i: 900, j: 100, k: 900, l: 50, o: 900, p: 75, s: '1001' },
      { a: 2, b: 2, c: 120204, g: 1, h: 0, i: 500, j: 100, k: 500, l: 50, o: 0, p: 50 },
    ],
    d: [
      {
        a: 32,
        b: 1,
        c: [
          {
            a: 39,
            b: 1,
            c: 1,
            d: [
              {
                a: 33,
                b: 1,
                c: 20001,
                d: [
                  { a: 16, b: 2_000_102, c: 2, d: 120, e: true, f: true, g: true },
                  { a: 20, b: 2_000_101, c: 1, d: 75 },
                ],
              },
              { a: 17, b: 0, c: 2, d: 380 },
            ],
          },
        ],
      },
      { a: 40 },
    ],
    e: 0,
  });

it.each([
  [1, 1500],
  [3, 500],
])('decodes and plays a small battle at speed %i', async (speed, skillMs) => {
  const store = new BattleStore();
  const onSettle = vi.fn(async () => {});
  const done = store.run(smallFight(), { ...DEFAULT_BATTLE_OPTIONS, navigate: () => {}, onSettle });
  // This has to come after `run`, which sets the speed from the local config.
  store.setSpeed(speed);
  const [attacker, defender] = store.roles;
  const cards = vi.fn(async (_frames: CardFrames) => {});
  defender!.animate = cards;
  expect(store.state).toBe(BattleState.playing);

  await vi.advanceTimersByTimeAsync(1000);
  // One millisecond before the skill ends, only its own hit has counted: 500 - 120 = 380. The
  // result after the skill takes the other 380.
  await vi.advanceTimersByTimeAsync(skillMs - 1);
  expect(defender!.health).toBe(380);
  expect(attacker!.energy).toBe(75);
  const popups = defender!.anim.animations.filter(({ type }) => type !== 'prefab');
  expect(popups.map(({ type, value, text }) => [type, value ?? text?.(I18N_EN_US as never)])).toEqual([
    ['critDmg', 120],
    ['text', 'Block'],
  ]);

  await vi.advanceTimersByTimeAsync(1);
  await done;
  expect(defender!.isDefeated).toBe(true);
  // The card can be animated for other reasons too, so only calls that change the opacity count.
  // The defeat must fade it just once.
  expect(cards.mock.calls.filter(([frames]) => 'opacity' in frames)).toHaveLength(1);
  expect(store.logs.map((entry) => [entry.type, 'value' in entry && entry.value])).toEqual([
    ['damage', 120],
    ['energy', 25],
    ['decHealth', 380],
  ]);
  // The last result has a type that playback doesn't handle. It must be reported and passed over
  // without stopping the battle.
  expect(warn.mock.calls).toEqual([['Unhandled effect type: 40']]);
  expect(onSettle).toHaveBeenCalledOnce();
  expect(store.state).toBe(BattleState.finished);
  store.endBattle();
});

it('shows only numbers, bars and a short fade if the player wants less motion', async () => {
  // Every media query matches now, so a query for reduced motion does too.
  vi.stubGlobal('matchMedia', () => ({ matches: true }));
  const store = new BattleStore();
  const done = store.run(smallFight(), onOwnPage);
  const moves = vi.fn(async (_frames: CardFrames) => {});
  for (const role of store.roles) role.animate = moves;
  await vi.advanceTimersByTimeAsync(1100);
  expect(store.roles.flatMap(({ anim }) => anim.animations.map(({ type }) => type))).toEqual([
    'critDmg',
    'text',
  ]);
  await vi.runAllTimersAsync();
  await done;
  // Both fighters share one mock, so this also proves that the attacker's card doesn't move.
  expect(moves.mock.calls.flat()).toEqual([{ opacity: 0.4 }, { duration: 300 }]);
  vi.unstubAllGlobals();
  store.endBattle();
});

/** Fighter 1 hits fighter 2 once per round, for `hits` rounds. */
const fightOf = (hits: number, damage: number, fields: object = {}) =>
  BattlePb.fromAlias({
    a: { a: 1, b: `b${damage}`, d: Date.now(), e: 15 },
    b: [
      { a: 1, b: 1, c: 110705, g: 0, i: 900, k: 900, o: 900, s: '1001' },
      { a: 2, b: 2, c: 120204, g: 1, i: 9000, k: 9000, o: 9000 - hits * damage },
    ],
    d: Array.from({ length: hits }, (_, index) => ({
      a: 32,
      b: index + 1,
      c: [{ a: 33, b: 1, c: 20001, d: [{ a: 16, b: 2_000_102, c: 2, d: damage, e: true }] }],
    })),
    e: 0,
    ...fields,
  });

/**
 * With its own `navigate`, a battle neither opens the battle page nor waits 1500 ms for the
 * outcome. Tests above this line can use it because they run only after the whole module was
 * evaluated.
 */
const onOwnPage = { ...DEFAULT_BATTLE_OPTIONS, navigate: () => {} };

it('keeps overlapping battles separate and calls `onSettle` once for each', async () => {
  const store = new BattleStore();
  const settled: string[] = [];
  const run = (damage: number) =>
    store.run(fightOf(3, damage), {
      ...onOwnPage,
      onSettle: async ({ hasLeftScreen }) => void settled.push(`${damage} ${hasLeftScreen()}`),
    });
  // Repeated on the same store, so that effects left behind by earlier battles would add up.
  for (let round = 0; round < 10; round++) {
    settled.length = 0;
    const first = run(10);
    // Covers the opening pause and two of the three hits: 9000 - 2 × 10 = 8980.
    await vi.advanceTimersByTimeAsync(2600);
    expect(store.findRole(2)!.health).toBe(8980);
    // Replaces the first battle before its last hit. From here on, `store` shows the second one,
    // while the first goes on in the background.
    const second = run(100);
    await vi.advanceTimersByTimeAsync(2600);
    // The first battle has ended without changing the second one.
    await first;
    expect(settled).toEqual(['10 true']);
    expect([store.findRole(2)!.health, store.state, store.logs.length]).toEqual([
      8800,
      BattleState.playing,
      2,
    ]);
    // The number of effects on the screen is limited. Earlier battles must remove theirs, or new ones can't appear.
    expect(store.findRole(2)!.anim.animations.length).toBeGreaterThan(0);
    await vi.advanceTimersByTimeAsync(3000);
    await second;
    expect(settled).toEqual(['10 true', '100 false']);
    expect(store.state).toBe(BattleState.finished);
  }
  store.endBattle();
});

// A lost fight of the second type has no outcome to show, so the 1500 ms are left out. If they
// weren't, `done` would stay pending, because nothing moves the clock any further.
it.each([
  [BattleType.tower, 'defeat', 1500],
  [BattleType.friendBoss, null, 0],
])('a lost battle of type %i has the outcome %s', async (type, outcome, pause) => {
  const store = new BattleStore();
  const settled = vi.fn<(context: SettleContext) => Promise<void>>(async () => {});
  // Without hits, the opening pause and the outcome are the only waiting times.
  const record = fightOf(0, 0, { e: 1 });
  record.meta!.type = type;
  const done = store.run(record, { ...DEFAULT_BATTLE_OPTIONS, onSettle: settled });
  await vi.advanceTimersByTimeAsync(1000 + pause);
  await done;
  expect([store.isWinner, settled.mock.lastCall![0].outcome]).toEqual([false, outcome]);
  store.endBattle();
});

// An age of exactly 2000 ms still gets the pause, because `watch` only skips it above that.
it.each([
  [1999, 1000],
  [2000, 1000],
  [2001, 0],
])('if a battle started %i ms ago, waits %i ms before the first hit', async (age, pause) => {
  const store = new BattleStore();
  const record = fightOf(1, 10);
  // The clock is faked, so no time passes between this line and `run`, and the age is exact to the
  // millisecond.
  record.meta!.startAt = Date.now() - age;
  const done = store.run(record, onOwnPage);
  await vi.advanceTimersByTimeAsync(Math.max(0, pause - 1));
  // Counted 1 ms before the pause ends. Without a pause, the first hit is already logged here.
  const begun = store.logs.length;
  await vi.advanceTimersByTimeAsync(1);
  expect([begun, store.logs.length]).toEqual(pause ? [0, 1] : [1, 1]);
  await vi.runAllTimersAsync();
  await done;
  store.endBattle();
});

it('waits until the cards are on the screen before it shows the first hit', async () => {
  // `waitForScreen` waits only if there is a `document`. An empty object is enough for that.
  vi.stubGlobal('document', {});
  const store = new BattleStore();
  const done = store.run(fightOf(1, 10), onOwnPage);
  // Longer than the opening pause of 1000 ms, but shorter than the 8000 ms after which the battle
  // would start without cards.
  await vi.advanceTimersByTimeAsync(3000);
  expect(store.logs).toEqual([]);
  const getBoundingClientRect = () => ({ width: 90, height: 110 });
  // Only the first fighter is waited for, so fighter 2 needs no element.
  store.findRole(1)!.element = { isConnected: true, getBoundingClientRect } as HTMLElement;
  await vi.advanceTimersByTimeAsync(20);
  expect(store.logs).toHaveLength(1);
  await vi.runAllTimersAsync();
  await done;
  vi.unstubAllGlobals();
  store.endBattle();
});

// The history entry is replaced only if the player is still on the battle page. Otherwise, the
// page they went to stays in the history.
it.each([
  [ROUTES.GAME_BATTLE, { action: 'replace' }],
  [ROUTES.TABS_CAMPAIGN, undefined],
])('when the next battle starts on %s, opens the battle page with %o', async (pathname, options) => {
  const navigate = vi.fn();
  const off = eventBus.on('navigateTo', navigate);
  locationStore.pathname = pathname;
  const store = new BattleStore();
  const done = store.run(fightOf(1, 10), { ...DEFAULT_BATTLE_OPTIONS, isNext: true });
  await vi.runAllTimersAsync();
  await done;
  expect(navigate.mock.calls).toEqual([[ROUTES.GAME_BATTLE, options]]);
  store.endBattle();
  off();
});

it('jumps to the end of a skipped battle', async () => {
  const store = new BattleStore();
  const navigate = vi.fn();
  const onSettle = vi.fn(async () => {});
  const done = store.run(fightOf(4, 10), { ...onOwnPage, navigate, onSettle, skip: true });
  // The jump comes after 200 ms and takes its values from the record: 9000 - 4 × 10 = 8960. The
  // hit flash then holds back the rewards for another 400 ms.
  await vi.advanceTimersByTimeAsync(200);
  expect([store.findRole(2)!.health, store.round]).toEqual([8960, 4]);
  await vi.advanceTimersByTimeAsync(399);
  expect(onSettle).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  await done;
  expect(onSettle).toHaveBeenCalledOnce();
  // Even a given `navigate` is ignored, because only `watch` calls it and a skipped battle goes
  // through `jumpToEnd`.
  expect(navigate).not.toHaveBeenCalled();
  expect(sound.play).toHaveBeenCalledWith('effect/win.mp3', undefined);
  store.endBattle();
});

it('ends with the health from the record, even if a counterattack was still playing', async () => {
  const store = new BattleStore();
  const hit = { a: 16, b: 2_000_102, c: 2, d: 100 };
  const fields = { d: [{ a: 3, b: 1, c: 20001, d: [hit] }, hit] };
  // `fields` replaces the results but not the final health, which stays 9000 - 2 × 100 = 8800.
  const done = store.run(fightOf(2, 100, fields), onOwnPage);
  await vi.runAllTimersAsync();
  await done;
  expect([store.findRole(2)!.health, store.state]).toEqual([8800, BattleState.finished]);
  store.endBattle();
});

it.each([
  ['texts', ['a1', 'a2']],
  ['numbers', [1, 2]],
])(
  'shows two equal buffs and only removes the one that ends, if their ids are %s',
  async (_, [first, second]) => {
    const store = new BattleStore();
    const buff = (id: unknown) => ({ a: EffectType.addBuff, c: id, d: 2, e: 11_011_105, f: 3 });
    const ending = { a: EffectType.clearBuff, c: 2, d: [first] };
    const done = store.run(fightOf(0, 0, { d: [buff(first), buff(second), ending] }), onOwnPage);
    await vi.runAllTimersAsync();
    await done;
    // Ids are kept as text, so the number 2 is expected as "2".
    expect(store.findRole(2)!.buffs).toMatchObject([{ id: String(second) }]);
    store.endBattle();
  },
);

it('continues after a skill whose only result is an artifact skill', async () => {
  const store = new BattleStore();
  const artifactSkill = { a: 5, b: 0, c: 0, d: 10100 };
  const hit = { a: 17, b: 0, c: 2, d: 380 };
  const fields = { c: [{ a: 0, b: 1 }], d: [{ a: 33, b: 1, c: 20001, d: [artifactSkill] }, hit] };
  const done = store.run(fightOf(0, 0, fields), onOwnPage);
  await vi.runAllTimersAsync();
  await done;
  // `run` logs playback errors instead of throwing them, so the empty list of warnings proves that
  // there were none. The log entry comes from the hit after the skill.
  expect([warn.mock.calls, store.logs.length]).toEqual([[], 1]);
  store.endBattle();
});

it('plays a battle to the end if skills have other effects on the server', async () => {
  const store = new BattleStore();
  // The client knows these ids, but the first one isn't a buff, and the second one isn't damage.
  const buff = { a: EffectType.addBuff, c: '1', d: 2, e: 11_011_102, f: 3 };
  const hit = { a: EffectType.damage, b: 11_011_104, c: 2, d: 120, e: true };
  // This animation needs a target, but the result has none.
  const marker = { a: EffectType.act, b: 2_000_101 };
  const skill = (...results: object[]) => ({ a: EffectType.skill, b: 1, c: 20001, d: results });
  const done = store.run(fightOf(0, 0, { d: [skill(marker), skill(buff, hit)] }), onOwnPage);
  await vi.advanceTimersByTimeAsync(4000);
  expect(store.findRole(2)!.anim.animations.map(({ type }) => type)).toEqual(['prefab', 'dmg']);
  await vi.runAllTimersAsync();
  await done;
  expect(store.logs.map(({ type }) => type)).toEqual(['damage']);
  store.endBattle();
});

it('ends without showing rewards if the player signs out', async () => {
  const onSettle = vi.fn(async () => {});
  // Uses the shared instance, because the `signOut` listener belongs to that one. Signing out
  // changes the session, so `run` drops `onSettle`, and it clears the playback, so the state is
  // idle and not finished.
  const done = battleStore.run(fightOf(5, 10), { ...onOwnPage, onSettle });
  await vi.advanceTimersByTimeAsync(1200);
  await eventBus.emit('signOut');
  await vi.runAllTimersAsync();
  await done;
  expect([onSettle.mock.calls.length, battleStore.state]).toEqual([0, BattleState.idle]);
});

it('a battle can be skipped during playback, and replayed without a second reward', async () => {
  const store = new BattleStore();
  const onSettle = vi.fn(async () => {});
  const done = store.run(fightOf(5, 10), { ...onOwnPage, onSettle });
  await vi.advanceTimersByTimeAsync(1200);
  // Not awaited yet, because the promise resolves only when the rewards are ready. Health and
  // state change at once: 9000 - 5 × 10 = 8950.
  const skipped = store.abort();
  expect([store.findRole(2)!.health, store.state]).toEqual([8950, BattleState.abort]);
  await vi.advanceTimersByTimeAsync(1500);
  await Promise.all([done, skipped]);
  // The four skipped hits are never logged, so the log keeps its single entry.
  expect([store.findRole(2)!.health, store.logs.length]).toEqual([8950, 1]);
  expect(store.state).toBe(BattleState.finished);

  const { pb } = store;
  // The replay creates new fighters from the same record, so the health is back at 9000, and this
  // time all five hits are logged.
  store.rerun();
  expect([store.findRole(2)!.health, store.pb === pb]).toEqual([9000, true]);
  await vi.runAllTimersAsync();
  expect([store.findRole(2)!.health, store.logs.length]).toEqual([8950, 5]);
  expect(onSettle).toHaveBeenCalledOnce();
  store.endBattle();
});

it('shows fighters that were revived in the skipped part', async () => {
  const store = new BattleStore();
  // The hit takes all 9000 health points, but the record ends with 500, as after a revival.
  const record = fightOf(1, 9000);
  record.roles![1]!.health = 500;
  const done = store.run(record, onOwnPage);
  const cards = vi.fn(async (_frames: CardFrames) => {});
  store.findRole(2)!.animate = cards;
  await vi.advanceTimersByTimeAsync(2000);
  expect(store.findRole(2)!.isDefeated).toBe(true);
  void store.abort();
  expect(cards).toHaveBeenLastCalledWith({ opacity: 1 });
  await vi.runAllTimersAsync();
  await done;
  store.endBattle();
});

it('ends a battle even if its record is missing or invalid, or if `onSettle` fails', async () => {
  const store = new BattleStore();
  const onSettle = vi.fn(async () => {});
  // This is the first of the two `onSettle` calls counted below. The invalid record causes the
  // second, before its error is passed on.
  await store.run(null, { ...onOwnPage, onSettle });
  expect(store.state).toBe(BattleState.idle);
  const invalid = fightOf(1, 10);
  // A null fighter makes the constructor of the playback throw.
  invalid.roles = [null!];
  await expect(store.run(invalid, { ...onOwnPage, onSettle })).rejects.toThrow();
  expect(onSettle).toHaveBeenCalledTimes(2);

  const failing = store.run(fightOf(1, 10), {
    ...onOwnPage,
    onSettle: () => Promise.reject(new Error('no')),
  });
  // The handler must be attached before the clock moves. Otherwise, the promise would reject while
  // nothing listens to it.
  const outcome = expect(failing).rejects.toThrow('no');
  await vi.runAllTimersAsync();
  await outcome;
  expect(store.state).toBe(BattleState.finished);
  store.endBattle();
  expect([store.state, store.pb, store.roles]).toEqual([BattleState.idle, null, []]);
});

// The bonus is 2 to the power of the rounds since berserk began: round 10 gives 2 ** 0 = 1, and
// round 12 gives 2 ** 2 = 4. A first round of 0 turns berserk off.
it.each([
  [0, 12, 0],
  [10, 9, 0],
  [10, 10, 1],
  [10, 12, 4],
])('with berserk from round %i, the attack bonus in round %i is %i', async (berserkRound, round, bonus) => {
  const store = new BattleStore();
  const record = fightOf(0, 0);
  record.meta!.berserkRound = berserkRound;
  const done = store.run(record, onOwnPage);
  // The bonus depends only on the record and the current round, so the rounds before it needn't be
  // played.
  store.playback!.setRound(round);
  expect([store.isBerserk, store.berserkAttackBonus]).toEqual([bonus > 0, bonus]);
  await vi.runAllTimersAsync();
  await done;
  store.endBattle();
});
