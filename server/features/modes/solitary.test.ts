/*
 * Checks the solitary mode through its request handlers: single fights with lasting wounds, the
 * daily rollback of the stage, and the shop that is stocked with coins. `createPlayer` returns one
 * helper per request, plus `set` to write directly into the stored progress. Fake dates let a test
 * move to the next day.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DAY_MS } from '@/core/time-units';
import * as m from '@/modes/solitary/messages';
import { AssetType, BattleParty, ErrorCode } from '@/proto-enums';
import { heroes } from '../../rules/owned';
import { createWorldWithPlayer } from '../../testing';

// Only `Date` is faked, so promises and real timers that the requests may need go on as usual.
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());

const refused = (code: ErrorCode) => expect.objectContaining({ code });

async function createPlayer() {
  const { player, send } = await createWorldWithPlayer('Loner');
  player.profile.level = 30;
  for (const hero of Object.values(heroes(player))) hero.level = 60;
  const ids = Object.keys(heroes(player));
  const data = async () => (await send<m.SolitaryDataResponse>(m.SolitaryDataRequest.create({}))).solitary!;
  const start = (...heroIds: string[]) =>
    send<m.SolitaryStartResponse>(m.SolitaryStartRequest.create({ heroIds }));
  const challenge = (heroId: string) =>
    send<m.SolitaryChallengeResponse>(m.SolitaryChallengeRequest.create({ heroId }));
  const supply = (type: AssetType, heroId?: string) =>
    send<m.SolitarySupplyResponse>(m.SolitarySupplyRequest.create({ heroId, type }));
  const claim = (id: number) => send<m.SolitaryClaimResponse>(m.SolitaryClaimRequest.create({ id }));
  // The first read performs the reset for today. Without it, the reset would run at the next
  // request and overwrite the values that a test wrote with `set`.
  await data();
  const set = (fields: object) => void Object.assign(player.parts.solitary!, fields);
  return { player, send, ids, data, start, challenge, supply, claim, set };
}

test('heroes and the enemy keep their health between battles', async () => {
  const { player, ids, start, challenge, set, supply } = await createPlayer();
  const [first, second] = ids as [string, string];
  // '0' stands for the player's own character, which can be selected although it isn't among the
  // owned heroes. The response has to keep the order of the selection.
  const { solitary } = await start('0', first, second);
  expect(solitary!.heroes!.map(({ heroId }) => heroId)).toEqual(['0', first, second]);
  const won = await challenge(first);
  expect([won.battle!.winner, won.solitary!.stage, won.solitary!.dailyStage]).toEqual([
    BattleParty.ATK,
    1,
    1,
  ]);
  // The next enemy is now that of stage 901, which is far too strong for a level 60 hero. This
  // gives a certain defeat without many battles.
  set({ stage: 900 });
  const lost = await challenge(first);
  // After a defeat the stage stays the same and the response has no `results` at all, not an empty
  // list.
  expect([lost.battle!.winner, lost.solitary!.stage, lost.results]).toEqual([
    BattleParty.DEF,
    900,
    undefined,
  ]);
  await expect(challenge(first)).rejects.toEqual(refused(ErrorCode.SOLITARY_HERO_IS_DEAD));
  const next = await challenge(second);
  // Each side has one fighter, so index 1 is the enemy. It has to begin against the second hero
  // with the health that the first one left it.
  const boss = next.battle!.roles![1]!;
  expect(boss.initHealth! / boss.maxHealth!).toBeCloseTo(lost.solitary!.mobHealthRatio!, 2);
  await expect(start(first)).rejects.toEqual(refused(ErrorCode.SOLITARY_IS_STARTED));
  // Kills the remaining members directly. A supply without a hero id then has to be refused
  // because the heroes are dead, not because a hero wasn't found.
  for (const member of (player.parts.solitary as { members: { healthRatio: number }[] }).members)
    member.healthRatio = 0;
  await expect(supply(AssetType.solitaryHeal)).rejects.toEqual(refused(ErrorCode.SOLITARY_HERO_IS_DEAD));
});

test('players start each day 15 stages below their highest one', async () => {
  const { ids, data, start, claim, set } = await createPlayer();
  await start(ids[0]!);
  // A `dailyStage` of 5 satisfies the first milestone but not the second, as the two claims below
  // show.
  set({ stage: 40, maxStage: 40, dailyStage: 5 });
  await claim(1);
  await expect(claim(1)).rejects.toEqual(refused(ErrorCode.SOLITARY_QUEST_CLAIMED));
  await expect(claim(2)).rejects.toEqual(refused(ErrorCode.SOLITARY_STAGE_BELOW_REQUIREMENT));
  vi.setSystemTime(Date.now() + DAY_MS);
  // The new stage is 40 - 15 = 25. The highest stage stays at 40, while today's count, the claims
  // and the selected heroes are cleared.
  expect(await data()).toMatchObject({ stage: 25, dailyStage: 0, maxStage: 40, claimed: [], heroes: [] });
});

test('each coin restocks one item of the shop, and the shop sells only what is in stock', async () => {
  const { player, send, data, supply, set } = await createPlayer();
  player.profile.diamond = 1e6;
  player.profile.gold = 1e9;
  // Empties the shop first, because the daily reset has already put random goods into it. After
  // that, three coins must give exactly three units in total, however they spread over the goods.
  set({ solitaryCoin: 3, limits: {}, sold: {} });
  const { solitary } = await supply(AssetType.solitaryCoin);
  const limits = solitary!.items!.map(({ limit }) => limit!);
  expect([limits.reduce((sum, limit) => sum + limit, 0), solitary!.solitaryCoin]).toEqual([3, 0]);
  await expect(supply(AssetType.solitaryCoin)).rejects.toEqual(refused(ErrorCode.SOLITARY_COIN_INSUFFICIENT));

  // The draw is random, so the test looks for any item that is in stock.
  const { id, limit } = (await data()).items!.find((item) => item.limit)!;
  const buy = (count: number) =>
    send<m.SolitaryShopBuyResponse>(m.SolitaryShopBuyRequest.create({ cfgId: id, count }));
  // Buying the full stock at once is allowed. `limit` stays as it was and `count` rises to meet
  // it, so one more unit is refused.
  expect((await buy(limit!)).item).toMatchObject({ id, limit, count: limit });
  await expect(buy(1)).rejects.toEqual(refused(ErrorCode.SOLITARY_SHOP_BUY_TIMES_INSUFFICIENT));
});
