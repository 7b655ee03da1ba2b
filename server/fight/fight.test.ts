/*
 * Plays simulated battles with the client's own code and checks that server and client agree. The
 * first test feeds records straight into a new `BattleStore`, while the second goes through
 * `ReplayPlayer`, a stubbed network client and the shared `battleStore`. Fake timers and instantly
 * ended animations let a whole battle pass without real waiting.
 */
import { reaction } from 'mobx';
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { BattleMetaCampaignPb, BattlePb } from '@/alias/battle';
import { AudioService } from '@/audio';
import { DEFAULT_BATTLE_OPTIONS } from '@/battle/battle-options';
import { BattleStore, battleStore } from '@/battle/battle-store';
import { globalAnimLayer } from '@/battle/model/anim-layer';
import { ReplayPlayer } from '@/battle/replay-player';
import { provide, resolve } from '@/core/container';
import { logger } from '@/core/logger';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { setTranslation } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';
import { toAlias } from '@/net/record';
import { RsocketClient } from '@/net/rsocket-client';
import { BattleType } from '@/proto-enums';
import { createWorldWithPlayer } from '../testing';
import { world } from '../world/world';
import { mobFighter } from './mob-fighter';
import { toReplayData } from './replay-data';
import { type Side, simulateBattle } from './simulate-battle';

/**
 * Collects warnings from all battles for the final check of the first test, and keeps them out of
 * the log.
 */
const warn = vi.spyOn(logger, 'warn').mockImplementation(() => {});

beforeAll(async () => {
  await createWorldWithPlayer();
  setTranslation(I18N_EN_US);
  provide(AudioService, { play: () => {} } as unknown as AudioService);
});
beforeEach(() => {
  vi.useFakeTimers();
  // No screen plays the animations, so end them immediately.
  const stop = reaction(
    () => globalAnimLayer.animations,
    (animations) => animations.forEach((one) => one.dispose()),
  );
  // Vitest runs the returned function after each test.
  return () => {
    stop();
    vi.useRealTimers();
  };
});

/**
 * Heroes are picked at random and may repeat. The remainder keeps artifact IDs from 1 to 5: five
 * stars give 1, six stars give 2.
 */
const sideOf = (star: number, level: number): Side => {
  const cfgs = resolve(HeroConfigService).cfgs.filter((cfg) => cfg.codex && cfg.star === star);
  return {
    fighters: Array.from({ length: 6 }, (_, pos) =>
      mobFighter({ heroId: world().random.pick(cfgs).id, level, pos }),
    ),
    artifact: { cfgId: 1 + (star % 5), level: 1, tier: star },
  };
};

it('the client plays recorded battles to the same result, without warnings', async () => {
  // Plays 20 battles, at levels 1, 6, 11 and so on up to 96.
  for (let level = 1; level <= 100; level += 5) {
    // Level 1 gives one star and level 51 gives six. The cap matters from level 60, where the
    // formula would give seven.
    const star = Math.min(6, 1 + Math.floor(level / 10));
    const meta = BattleMetaCampaignPb.create({ type: BattleType.campaign, campaignId: level });
    const made = simulateBattle(meta, sideOf(star, level), sideOf(star, level));
    // The round trip through JSON drops class instances and undefined fields, so the client can't
    // profit from anything that exists only in the server's objects.
    const record = BattlePb.fromAlias(JSON.parse(JSON.stringify(toAlias(made))));
    const store = new BattleStore();
    const played = store.run(record, { ...DEFAULT_BATTLE_OPTIONS, navigate: () => {} });
    // Playback waits for fake timers. Awaiting `played` before they run would block forever.
    await vi.runAllTimersAsync();
    await played;
    const ends = record.roles!.map(({ id, health, energy }) => [id, health, energy]);
    expect(store.roles.map(({ id, health, energy }) => [id, health, energy])).toEqual(ends);
    const isDefeated = (party: number) =>
      store.roles.filter((role) => role.party === party).every((role) => role.isDefeated);
    // With winner 0, all of party 1 must be defeated, unless the battle ran past its last round.
    expect(isDefeated(1 - record.winner!) || store.round > store.maxRound).toBe(true);
    store.endBattle();
  }
  // Comparing the calls instead of their number shows the warnings when the test fails.
  expect(warn.mock.calls).toEqual([]);
});

it('the client plays a replay, and ignores a missing one', async () => {
  const made = simulateBattle(BattleMetaCampaignPb.create({ campaignId: 7 }), sideOf(5, 10), sideOf(5, 10));
  // Zero makes the later check meaningful: a positive start time must come from the replay.
  made.meta!.startAt = 0;
  const request = vi
    .fn()
    .mockResolvedValueOnce({ data: toReplayData(made) })
    .mockResolvedValue(null);
  provide(RsocketClient, { request } as unknown as RsocketClient);
  await ReplayPlayer.replay('b7');
  expect(toAlias(request.mock.lastCall![0])).toEqual({ a: 'b7' });
  expect(battleStore.startAt).toBeGreaterThan(0);
  // `meta` is blanked on both sides because its start time differs on purpose.
  expect(toAlias({ ...battleStore.pb, meta: 0 })).toEqual(toAlias({ ...made, meta: 0 }));
  // Ends the first replay so that its data can't be mistaken for a result of the second request,
  // which returns null.
  battleStore.endBattle();
  await ReplayPlayer.replay('b8');
  expect(battleStore.pb).toBeNull();
});
