import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { BattlePb } from '@/alias/battle';
import { I18N_EN_US } from '@/i18n/en-US';
import { setTranslation } from '@/i18n-shared';
import { PlayerPb } from '@/player/messages';
import { playerStore } from '@/player/player-store';
import { AudioService } from '@/shell/audio';
import { provide } from '@/shell/container';
import { logger } from '@/shell/logger';
import { DEFAULT_BATTLE_OPTIONS } from './battle-options';
import { BattleStore } from './battle-store';
import type { CardFrames } from './model/card-animation';
import { BattleState } from './model/battle-state';

const sound = { play: vi.fn() };
const warn = vi.spyOn(logger, 'warn').mockImplementation(() => {});

beforeAll(() => {
  setTranslation(I18N_EN_US);
  provide(AudioService, sound as unknown as AudioService);
  playerStore.update(PlayerPb.create({ id: '1001' }));
});
beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
});
afterEach(() => vi.useRealTimers());

/** Role 1 strikes role 2, which loses the rest of its health by itself. */
const smallFight = (meta = {}) =>
  BattlePb.fromAlias({
    a: { a: 1, b: 'b1', d: Date.now(), e: 15, ...meta },
    b: [
      { a: 1, b: 1, c: 110705, g: 0, h: 0, i: 900, j: 100, k: 900, l: 50, o: 900, p: 75, s: '1001' },
      { a: 2, b: 2, c: 120104, g: 1, h: 0, i: 500, j: 100, k: 500, l: 50, o: 0, p: 50 },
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
])('plays a small fight from the wire at speed %i', async (speed, skillMs) => {
  const store = new BattleStore();
  const onSettle = vi.fn(async () => {});
  const done = store.run(smallFight(), { ...DEFAULT_BATTLE_OPTIONS, navigate: () => {}, onSettle });
  store.setSpeed(speed);
  const [attacker, defender] = store.roles;
  const cards = vi.fn(async (_frames: CardFrames) => {});
  defender!.animate = cards;
  expect(store.state).toBe(BattleState.playing);

  await vi.advanceTimersByTimeAsync(1000);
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
  expect(defender!.fallen).toBe(true);
  expect(cards.mock.calls.filter(([frames]) => 'opacity' in frames)).toHaveLength(1);
  expect(store.logs.map((entry) => [entry.type, 'value' in entry && entry.value])).toEqual([
    ['damage', 120],
    ['energy', 25],
    ['decHealth', 380],
  ]);
  expect(warn.mock.calls).toEqual([['Unhandled effect type: 40']]);
  expect(onSettle).toHaveBeenCalledOnce();
  expect(store.state).toBe(BattleState.finished);
  store.endBattle();
});
