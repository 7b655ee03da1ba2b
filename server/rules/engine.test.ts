/*
 * Checks how commands change a player's data, how conditions choose their error codes, and how a
 * world is saved and opened again. Most tests apply commands directly to a fresh player and
 * compare the returned results, which hold new values rather than differences. The test of costs
 * goes through real requests, because it also checks that a refused request leaves the player
 * untouched.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { CmdAddItemPb, CmdChangePlayerPb, CmdProbPb, CmdWeightGroupPb, CmdWeightPb } from '@/alias/commands';
import { DAY_MS } from '@/core/time-units';
import {
  PlayerConvertCrystalRequest,
  type PlayerConvertCrystalResponse,
  PlayerChangeNameRequest,
} from '@/player/messages';
import { CmdSource, CmdType, CompareOp, CondType, ErrorCode } from '@/proto-enums';
import { condAnd, condJoinedDays } from '@/rules/conditions';
import { createWorldWithPlayer } from '../testing';
import { openWorld, world } from '../world/world';
import { requireCond } from './conditions';
import { apply } from './engine';
import { counters, heroes, items } from './owned';

const gold = (amount: number) => ({ type: CmdType.changePlayer, gold: amount });
const item = (count: number) => ({ type: CmdType.addItem, cfgId: 10006, count });

test('results contain the new values, and for items also the added number', async () => {
  const { player } = await createWorldWithPlayer();
  player.profile.gold = 100;
  items(player)[10006] = 7;
  // Mixes a list and a single command, which `apply` flattens and runs in order: 100 + 50 gives
  // 150, then 150 - 30 gives 120. The items go from 7 to 12, so `delta` is 5.
  const { results } = apply(player, CmdSource.GM, [gold(50), gold(-30)], item(5));
  expect(results).toMatchObject([
    { type: CmdType.changePlayer, gold: 150 },
    { gold: 120 },
    { type: CmdType.addItem, item: { cfgId: 10006, count: 12 }, delta: 5 },
  ]);
});

test('refuses to add a hero that does not exist', async () => {
  const { player } = await createWorldWithPlayer();
  // A shallow copy is enough to notice an added hero. Without a copy, the comparison would hold
  // the same object on both sides.
  const owned = { ...heroes(player) };
  const hero = { type: CmdType.addHero, cfgId: 990_001 };
  expect(() => apply(player, CmdSource.GM, hero)).toThrow('BAD_REQUEST');
  expect(heroes(player)).toEqual(owned);
});

test('refuses a cost that the player cannot pay, and changes nothing', async () => {
  const { player, send } = await createWorldWithPlayer();
  player.profile.diamond = 199;
  // A deep copy, because the player's data is changed in place. It covers both refused requests
  // below.
  const before = structuredClone(player);
  await expect(send(PlayerChangeNameRequest.create({ name: 'Bonnie' }))).rejects.toMatchObject({
    code: ErrorCode.PLAYER_DIAMOND_INSUFFICIENT,
  });
  await expect(send(PlayerConvertCrystalRequest.create({ count: 10_000 }))).rejects.toMatchObject({
    code: ErrorCode.PLAYER_CRYSTAL_INSUFFICIENT,
  });
  expect(player).toEqual(before);
  // Converting 2 crystals raises the diamonds from 199 to 219, which also shows that the earlier
  // refusals took nothing.
  const response = await send<PlayerConvertCrystalResponse>(PlayerConvertCrystalRequest.create({ count: 2 }));
  expect(response.results?.results).toMatchObject([{ diamond: 219 }]);
});

test('experience raises the level, and every level gives diamonds', async () => {
  const { player } = await createWorldWithPlayer();
  const { diamond } = player.profile;
  // 1700 experience lifts the player from level 1 to 3, so two gains of 10 diamonds follow, each
  // reported with its own new total.
  const { results } = apply(player, CmdSource.GM, { type: CmdType.changePlayer, exp: 1700 });
  expect(results).toMatchObject([
    { exp: 1700, level: 3 },
    { diamond: diamond + 10 },
    { diamond: diamond + 20 },
  ]);
});

test('random commands follow their probabilities', async () => {
  const { player } = await createWorldWithPlayer();
  const add = CmdAddItemPb.create({ type: CmdType.addItem, cfgId: 1, count: 1 });
  const coin = CmdChangePlayerPb.create({ type: CmdType.changePlayer, gold: 1 });
  const group = CmdWeightGroupPb.create({
    type: CmdType.weightGroup,
    count: 1,
    cmds: [CmdWeightPb.create({ weight: 3, cmds: [add] }), CmdWeightPb.create({ weight: 1, cmds: [coin] })],
  });
  const prob = CmdProbPb.create({ type: CmdType.prob, prob: 0.25, cmds: [add] });
  // The share of 2000 runs that add an item. A missed `prob` command returns no results, and the
  // gold from the group is filtered out by its type.
  const count = (command: object) =>
    Array.from({ length: 2000 }, () => apply(player, CmdSource.GM, command).results!)
      .flat()
      .filter((result) => result.type === CmdType.addItem).length / 2000;
  // Weights 3 and 1 give 3 / 4 = 0.75. One digit of precision allows a deviation of 0.05, about
  // five standard deviations for 2000 runs, so random failures are very rare.
  expect(count(group)).toBeCloseTo(0.75, 1);
  expect(count(prob)).toBeCloseTo(0.25, 1);
});

test('the error code of a condition says what is missing', async () => {
  const { player } = await createWorldWithPlayer();
  const level = { type: CondType.level, op: CompareOp.ge, target: 18 };
  expect(() => requireCond(player, level)).toThrow('LEVEL_BELOW_REQUIREMENT');
  player.profile.level = 18;
  requireCond(player, level);
  // Here a low number is required. The missing counter reads as 0 and passes; at 3, `3 < 3` fails,
  // and since 3 isn't below the target, the code says ABOVE.
  const tries = { type: CondType.arenaTimes, valueId: '6:', op: CompareOp.lt, target: 3 };
  requireCond(player, tries);
  apply(player, CmdSource.GM, {
    type: CmdType.condValue,
    condType: CondType.arenaTimes,
    valueId: '6:',
    value: 3,
  });
  expect(() => requireCond(player, tries)).toThrow('ARENA_TIMES_ABOVE_REQUIREMENT');
  // A counter that expired a millisecond ago reads as 0 again, although its value is still 3.
  counters(player)['6:']!.expiresAt = Date.now() - 1;
  requireCond(player, tries);
  // The first unmet part decides the code: a new player fails the lower limit. Two days later,
  // that part is met and the upper limit fails.
  const secondDay = condAnd(condJoinedDays('>=', 1), condJoinedDays('<', 2));
  expect(() => requireCond(player, secondDay)).toThrow('TIME_BELOW_REQUIREMENT');
  player.profile.createdAt -= 2 * DAY_MS;
  expect(() => requireCond(player, secondDay)).toThrow('TIME_ABOVE_REQUIREMENT');
});

test('a restart restores the saved world', async () => {
  const { player } = await createWorldWithPlayer('Cleo');
  const folder = mkdtempSync(join(tmpdir(), 'quarnveil-'));
  // The player is added to the newly opened world, so the item below is saved there. Opening the
  // folder again must then read the player back from disk.
  openWorld({ folder }).addPlayer(player);
  apply(player, CmdSource.GM, item(3));
  world().save();
  expect(openWorld({ folder }).players[player.id]).toEqual(player);
  // With `fresh`, the world starts empty even though the folder contains a save.
  expect(openWorld({ folder, fresh: true }).players).toEqual({});
  rmSync(folder, { recursive: true });
});
