/*
 * Tests the gold, daily, general and hero shops through their requests, with a faked clock that
 * the tests move by hand. Each test starts with a new world and a player without gold or diamonds,
 * so a balance shows exactly what a purchase gave or cost.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { HOUR_MS } from '@/core/time-units';
import { HeroShopBuyRequest, type HeroShopBuyResponse, HeroShopRefreshRequest } from '@/hero/messages';
import { ErrorCode } from '@/proto-enums';
import * as m from '@/shops/store/messages';
import { items } from '../../rules/owned';
import { type TestPlayer, createWorldWithPlayer } from '../../testing';

let game: TestPlayer;
beforeEach(async () => {
  game = await createWorldWithPlayer();
  // Only `Date` is faked, so real timers and promises still run. The clock starts at noon UTC,
  // which puts the next day twelve hours away.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.UTC(2026, 2, 11, 12) });
  Object.assign(game.player.profile, { gold: 0, diamond: 0, level: 11, vipLevel: 4 });
});
afterEach(() => vi.useRealTimers());
const advanceTime = (ms: number) => void vi.setSystemTime(Date.now() + ms);

it('gold offers grow with the level, and the free one returns after eight hours', async () => {
  const { player, send } = game;
  const buy = (cfgId: number) =>
    send<m.GoldShopBuyResponse>(m.GoldShopBuyRequest.create({ cfgId, count: 1 }));
  await buy(1);
  const { shop } = await buy(1);
  // The gold is the sum of both purchases, at level 11 and VIP level 4.
  expect([player.profile.gold, shop!.counts]).toEqual([36_400, { 1: 2 }]);
  await expect(buy(1)).rejects.toMatchObject({ code: ErrorCode.GOLD_SHOP_BUY_TIMES_INSUFFICIENT });
  await expect(buy(2)).rejects.toMatchObject({ code: ErrorCode.PLAYER_DIAMOND_INSUFFICIENT });
  // One millisecond short of the period, the offer must still be sold out.
  advanceTime(8 * HOUR_MS - 1);
  await expect(buy(1)).rejects.toMatchObject({ code: ErrorCode.GOLD_SHOP_BUY_TIMES_INSUFFICIENT });
  advanceTime(1);
  const next = (await buy(1)).shop!;
  // The reset time moves by exactly one period, and the count starts again at 1 instead of going
  // to 3.
  expect([next.counts, next.resetAt! - shop!.resetAt!]).toEqual([{ 1: 1 }, 8 * HOUR_MS]);
});

it('daily goods require a VIP level and are restocked the next day', async () => {
  const buy = (cfgId: number, count: number) => game.send(m.DailyShopBuyRequest.create({ cfgId, count }));
  game.player.profile.diamond = 1000;
  // Six pieces at 14 diamonds each cost 84, which leaves 916 and uses up the day's stock.
  await buy(2, 6);
  expect(game.player.profile.diamond).toBe(1000 - 6 * 14);
  await expect(buy(2, 1)).rejects.toMatchObject({ code: ErrorCode.DAILY_SHOP_BUY_TIMES_INSUFFICIENT });
  // A negative count must fail, as it would otherwise turn the cost into a gain.
  await expect(buy(3, -1)).rejects.toMatchObject({ code: ErrorCode.BAD_REQUEST });
  game.player.profile.vipLevel = 3;
  await expect(buy(13, 1)).rejects.toMatchObject({ code: ErrorCode.VIP_LEVEL_BELOW_REQUIREMENT });
  // Reaches midnight, so the goods that were sold out can be bought again.
  advanceTime(12 * HOUR_MS);
  await buy(2, 1);
});

it('the general shop only sells its current goods and can be refreshed five times for free', async () => {
  const { player, send } = game;
  const refresh = async (diamond: boolean) =>
    (await send<m.GeneralShopRefreshResponse>(m.GeneralShopRefreshRequest.create({ diamond }))).shop!;
  const shop = async () => (await send<m.GeneralShopDataResponse>(m.GeneralShopDataRequest.create({}))).shop!;
  const first = (await shop()).cfgIds!;
  player.profile.gold = 1e6;
  const buy = (cfgId: number) => send(m.GeneralShopBuyRequest.create({ cfgId, count: 1 }));
  // Goods 1017 are in the initial set and 1001 are not, so the two refusals below have different
  // reasons.
  await buy(1017);
  await expect(buy(1017)).rejects.toMatchObject({ code: ErrorCode.GENERAL_SHOP_BUY_TIMES_INSUFFICIENT });
  await expect(buy(1001)).rejects.toMatchObject({ code: ErrorCode.GENERAL_SHOP_ITEM_NOT_FOUND });
  const { cfgIds, counts } = await refresh(false);
  // A set of size six shows that no goods were drawn twice.
  expect([new Set(cfgIds).size, counts]).toEqual([6, {}]);
  expect(cfgIds).not.toEqual(first);
  // Together with the refresh above, these four use up the five free attempts.
  for (let times = 4; times > 0; times--) await refresh(false);
  await expect(refresh(false)).rejects.toMatchObject({
    code: ErrorCode.GENERAL_SHOP_REFRESH_TIMES_INSUFFICIENT,
  });
  // A paid refresh needs no attempt, so the missing diamonds are what stops it.
  await expect(refresh(true)).rejects.toMatchObject({ code: ErrorCode.PLAYER_DIAMOND_INSUFFICIENT });
  advanceTime(5 * HOUR_MS);
  // Five hours give back two attempts, and the fifth hour already counts towards the next one.
  // That fits one attempt every two hours: 2 × 2 hours are used, 1 hour is left over.
  expect(await shop()).toMatchObject({ times: 2, regenAt: Date.now() - HOUR_MS });
  advanceTime(24 * HOUR_MS);
  // With all attempts back, nothing is regenerating, so no time is sent.
  expect(await shop()).toMatchObject({ times: 5, regenAt: undefined });
});

it('a refresh restocks the hero shop', async () => {
  const { player, send } = game;
  const buy = (cfgId: number) => send<HeroShopBuyResponse>(HeroShopBuyRequest.create({ cfgId, count: 1 }));
  items(player)[10_002] = 10_000;
  await buy(15);
  await expect(buy(15)).rejects.toMatchObject({ code: ErrorCode.HERO_SHOP_BUY_TIMES_INSUFFICIENT });
  await send(HeroShopRefreshRequest.create({}));
  // A count of 1 instead of 2 shows that the refresh started new counts.
  expect((await buy(15)).shop!.counts).toEqual({ 15: 1 });
});
