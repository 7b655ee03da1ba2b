/*
 * Tests the normal summons and the themed season that counts them. The requests run against a new
 * world for each test, with a faked clock to pass cooldowns, days and seasons. Heroes, items and
 * diamonds are written straight into the player's state, so that each case fails or succeeds for
 * one known reason.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { CmdAddHeroResultPb } from '@/alias/cmd-results';
import { resolve } from '@/core/container';
import { DAY_MS, HOUR_MS } from '@/core/time-units';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { CmdType, ErrorCode, SummonType } from '@/proto-enums';
import { SummonHeroRequest, type SummonHeroResponse } from '@/shops/summon/messages';
import * as themed from '@/shops/themed-summon/messages';
import { heroes, items, newHero } from '../../rules/owned';
import { type TestPlayer, createWorldWithPlayer } from '../../testing';
import { world } from '../../world/world';

const { basic, premium, premium10, point, seerUndead10 } = SummonType;
/**
 * The item that pays for premium summons in place of diamonds.
 */
const SCROLL = 10_011;

let game: TestPlayer;
beforeEach(async () => {
  game = await createWorldWithPlayer();
  vi.useFakeTimers({ toFake: ['Date'], now: Date.UTC(2026, 2, 11, 12) });
  Object.assign(game.player.profile, { diamond: 0, level: 60 });
});
afterEach(() => vi.useRealTimers());

/**
 * `count1` is how many of the summons are paid with tokens. Diamonds cover the others where the
 * type allows it.
 */
const summon = (type: SummonType, count1: number, free = false) =>
  game.send<SummonHeroResponse>(SummonHeroRequest.create({ type, count1, free }));
/**
 * Reads the stars from the last two digits of the hero's config id, so 110101 has one star.
 */
const starsOf = ({ results }: SummonHeroResponse) =>
  results!
    .results!.filter((result) => result instanceof CmdAddHeroResultPb)
    .map(({ hero }) => hero!.cfgId! % 100);

it.each([
  [basic, 8],
  [premium, 24],
])('summon type %i is free once every %i hours', async (type, hours) => {
  const period = hours * HOUR_MS;
  // The token count is checked even for a free summon. Basic summons can't be paid in any other
  // way and need 1, while premium ones accept 0.
  expect(starsOf(await summon(type, type === basic ? 1 : 0, true))).toHaveLength(1);
  // One millisecond before the end of the cooldown, the summon must still be refused.
  vi.setSystemTime(Date.now() + period - 1);
  await expect(summon(type, 1, true)).rejects.toMatchObject({ code: ErrorCode.SUMMON_FREE_COOLDOWN });
  vi.setSystemTime(Date.now() + 1);
  const { summon: state } = await summon(type, 1, true);
  expect(type === basic ? state!.freeBasicAt : state!.freePremiumAt).toBe(Date.now());
});

it('ten premium summons cost scrolls and diamonds, and guarantee a hero with five stars', async () => {
  const { player } = game;
  items(player)[SCROLL] = 3;
  // Three scrolls pay for three summons, and the other seven cost 200 diamonds each. That makes
  // 1400, so the player is one diamond short.
  player.profile.diamond = 1399;
  await expect(summon(premium10, 3)).rejects.toMatchObject({
    code: ErrorCode.PLAYER_DIAMOND_INSUFFICIENT,
  });
  // The scrolls must still be there: a price is paid in full or not at all.
  expect(items(player)[SCROLL]).toBe(3);
  player.profile.diamond = 1400;
  const stars = starsOf(await summon(premium10, 3));
  expect(stars).toHaveLength(10);
  // The tenth draw brings the guaranteed hero, and the other nine must not have five stars.
  expect(stars.filter((star) => star === 5)).toHaveLength(1);
  // The entry may be gone once no scrolls are left, so a missing one counts as 0.
  expect([items(player)[SCROLL] ?? 0, player.profile.diamond]).toEqual([0, 0]);
});

// Each row breaks one rule. The free summon passes 10 tokens to get past the count check and reach
// the cooldown check.
it.each([
  ['more tokens than summons', premium10, 11, false, 'SUMMON_COUNT_INVALID'],
  ['half a token', premium10, 0.5, false, 'SUMMON_COUNT_INVALID'],
  ['diamonds for a type that costs only tokens', basic, 0, false, 'SUMMON_COUNT_INVALID'],
  ['a free summon of a type that is never free', seerUndead10, 10, true, 'SUMMON_FREE_COOLDOWN'],
  ['a VIP level that is too low', point, 1, false, 'VIP_LEVEL_BELOW_REQUIREMENT'],
  ['an unknown type', 99, 1, false, 'SUMMON_TYPE_INVALID'],
])('refuses %s', async (_, type, count1, free, code) => {
  // Compares the message, which is the name of the error code, so the table can use plain strings.
  await expect(summon(type, count1, free)).rejects.toMatchObject({ message: code });
});

it('refuses a summon if the hero bag is full', async () => {
  // Fills the bag up to 100 heroes. The summon is free, so its cost can't be the reason for the
  // refusal.
  for (let hero = Object.keys(heroes(game.player)).length; hero < 100; hero++) {
    const added = newHero(110_101);
    heroes(game.player)[added.id] = added;
  }
  await expect(summon(basic, 1, true)).rejects.toMatchObject({ code: ErrorCode.HERO_COUNT_MAX });
});

const season = async () =>
  (await game.send<themed.SummonThemedDataResponse>(themed.SummonThemedDataRequest.create({}))).data!;
const claim = (id: number, heroId?: string) =>
  game.send<themed.SummonThemedClaimResponse>(themed.SummonThemedClaimRequest.create({ id, heroId }));

it('the summons of a season are counted, and the next season resets the counts only if a reward was claimed', async () => {
  game.player.profile.diamond = 100_000;
  for (let times = 0; times < 5; times++) await summon(premium10, 0);
  await game.send(themed.SummonThemedHeroRequest.create({}));
  // Five times ten premium summons make 50, and the themed summon is counted separately.
  expect(await season()).toMatchObject({ summonPremium: 50, summonDiamond: 1, summonSeer: 0 });
  // Nothing was claimed yet, so the 50 summons are still there three days later.
  vi.setSystemTime(Date.now() + 3 * DAY_MS);
  expect(await season()).toMatchObject({ summonPremium: 50, claimed: [] });
  await claim(1);
  await expect(claim(1)).rejects.toMatchObject({ code: ErrorCode.SUMMON_THEMED_STAGE_CLAIMED });
  // 50 summons are enough for the first stage but not for the second.
  await expect(claim(2)).rejects.toMatchObject({ code: ErrorCode.SUMMON_THEMED_STAGE_NOT_ACHIEVED });
  vi.setSystemTime(Date.now() + 3 * DAY_MS);
  // This time a reward was claimed, so all counts start again from zero.
  expect(await season()).toMatchObject({ summonPremium: 0, summonDiamond: 0, claimed: [] });
});

it('a hero of the same worth can be exchanged for the themed hero', async () => {
  const { player } = game;
  const { heroId } = await season();
  const table = resolve(HeroConfigService);
  const { worth, faction } = table.cfg(heroId!);
  // The stage to claim depends on the worth of the season's hero, which must be one of these three
  // values.
  const stage = { 8000: 3, 10000: 4, 12000: 5 }[worth]!;
  const others = table.cfgs.filter((cfg) => cfg.star === 5 && cfg.id !== heroId);
  // Factions from 4 upwards form one group and the lower ones another. An exchange only works
  // within a group.
  const premiumFaction = faction >= 4;
  // Three heroes to offer: one that fits, one of the same worth from the other group, and one that
  // is worth too little. `>=` binds tighter than `===`, so the groups are compared, not the
  // factions.
  const [twin, stranger, cheap] = [
    others.find((cfg) => cfg.worth === worth && cfg.faction >= 4 === premiumFaction),
    others.find((cfg) => cfg.worth === worth && cfg.faction >= 4 !== premiumFaction),
    others.find((cfg) => cfg.worth === 2000),
  ].map((cfg) => {
    const hero = newHero(cfg!.id);
    heroes(player)[hero.id] = hero;
    return hero.id;
  });
  player.profile.diamond = 100_000;
  // Stage 3 needs 180 summons in this loop, which is 18 rounds of ten.
  while ((await season()).summonPremium! < stage * 60) {
    await summon(premium10, 0);
    player.profile.diamond = 100_000;
    // Removes the heroes just won, because ten more each round would soon fill the bag. The three
    // to be offered stay.
    for (const { id } of Object.values(heroes(player)))
      if (![twin, stranger, cheap].includes(id)) delete heroes(player)[id];
  }
  await expect(claim(stage, cheap)).rejects.toMatchObject({
    code: ErrorCode.SUMMON_THEMED_HERO_WORTH_NOT_MATCH,
  });
  await expect(claim(stage, stranger)).rejects.toMatchObject({
    code: ErrorCode.SUMMON_THEMED_HERO_FACTION_NOT_MATCH,
  });
  const { results } = await claim(stage, twin);
  expect(results!.results!.some(({ type }) => type === CmdType.addHero)).toBe(true);
  // The hero that was offered is used up.
  expect(heroes(player)[twin!]).toBeUndefined();
});

it('players can vote for a hero that was added during the season', async () => {
  const { heroId } = await season();
  const { votes: saved } = world().parts.themedSummon as { votes: Record<number, number> };
  // Makes the hero look like one the saved votes don't know yet. Its first vote must give 1, not
  // NaN.
  delete saved[heroId!];
  const request = themed.SummonThemedVoteRequest.create({ heroId });
  const { votes } = await game.send<themed.SummonThemedVoteResponse>(request);
  expect(votes![heroId!]).toBe(1);
});

it('the first vote of a day is free and adds one point, others cost diamonds and add ten', async () => {
  const { heroId } = await season();
  const vote = async () => {
    const request = themed.SummonThemedVoteRequest.create({ heroId });
    const { votes } = await game.send<themed.SummonThemedVoteResponse>(request);
    return votes![heroId!]!;
  };
  // Takes off the point of the free vote, to get the count before this test.
  const before = (await vote()) - 1;
  await expect(vote()).rejects.toMatchObject({ code: ErrorCode.PLAYER_DIAMOND_INSUFFICIENT });
  game.player.profile.diamond = 100;
  // One point for the free vote and ten for the paid one make 11.
  expect(await vote()).toBe(before + 11);
  vi.setSystemTime(Date.now() + DAY_MS);
  // A day later the vote is free again and adds a single point.
  expect(await vote()).toBe(before + 12);
});
