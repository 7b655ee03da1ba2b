/*
 * Each test builds its own world with one player, sends real requests to it and compares the bags,
 * currencies and worn ids that result. Starting stock is written straight into the player's bags,
 * so a test needs no earlier gameplay to reach the case it checks. Refusals are compared by the
 * name of their error code. Within a test the order of steps matters, because later expectations
 * count what earlier requests consumed or left behind. Exact equality on a bag also shows that a
 * refused request changed nothing.
 */
import { expect, test } from 'vitest';
import type { CmdResultsPb } from '@/alias/cmd-results';
import { GearEquipRequest, GearForgeRequest, GearIdentifyRequest } from '@/inventory/gear/messages';
import { IdentifiedGearRules } from '@/inventory/identified-gear/identified-gear-rules';
import {
  GearIdentifiedEquipRequest,
  GearIdentifiedLockRequest,
  GearIdentifiedPb,
  GearIdentifiedSellRequest,
  GearIdentifiedUnbindRequest,
} from '@/inventory/identified-gear/messages';
import { ItemUseRequest, type UseCommonPb } from '@/inventory/item/messages';
import {
  MountDeleteRequest,
  MountDeselectRequest,
  MountSelectRequest,
  MountSellRequest,
} from '@/inventory/mount/messages';
import {
  TrinketDisassembleRequest,
  TrinketRevertRequest,
  TrinketStarUpRequest,
  TrinketTierUpRequest,
} from '@/inventory/trinket/messages';
import { ErrorCode, Quality, UseResultType } from '@/proto-enums';
import { gears, heroes, items, mounts, trinkets } from '../../rules/owned';
import { createWorldWithPlayer } from '../../testing';
import { character } from '../player/character';
import { identifiedGears } from './identified-gear';

interface AnyResponse {
  results?: CmdResultsPb | null;
  result?: UseCommonPb | null;
}
/**
 * Merges the given stacks into the live bag objects of a new player. The `owned.profile` values
 * are assigned last, so they override the generous defaults: the chest test lowers the level to
 * 10, and the forging test limits the gold.
 */
async function playerWith(owned: { gears?: object; items?: object; trinkets?: object; profile?: object }) {
  const made = await createWorldWithPlayer();
  const { player } = made;
  Object.assign(player.profile, { gold: 1_000_000, diamond: 1000, level: 205 }, owned.profile);
  Object.assign(gears(player), owned.gears);
  Object.assign(items(player), owned.items);
  Object.assign(trinkets(player), owned.trinkets);
  // Resolves to the name of the error code, or to null if the request succeeds. An unexpected
  // success therefore fails the comparison with a code name instead of passing unnoticed.
  const refusal = (request: object) =>
    made.send(request).then(
      () => null,
      ({ code }) => ErrorCode[code as number],
    );
  return { ...made, send: (request: object) => made.send<AnyResponse>(request), refusal };
}

test('forging combines three pieces of gear and costs gold', async () => {
  const { player, send, refusal } = await playerWith({ gears: { 1033: 9 }, profile: { gold: 170_000 } });
  // Nine pieces are enough for three forgings, so gold is the only obstacle here. One forging
  // costs 83,830 gold, and three would cost 251,490, more than the 170,000 available.
  expect(await refusal(GearForgeRequest.create({ cfgId: 1033, count: 3 }))).toBe('PLAYER_GOLD_INSUFFICIENT');
  await send(GearForgeRequest.create({ cfgId: 1033, count: 2 }));
  // Two forgings use 2 × 3 = 6 of the 9 pieces and leave 3. This also shows that the refused
  // request before them took no gear and no gold.
  expect([gears(player), player.profile.gold]).toEqual([{ 1033: 3, 1041: 2 }, 170_000 - 167_660]);
  expect(await refusal(GearForgeRequest.create({ cfgId: 1001, count: 1 }))).toBe('GEAR_CANNOT_BE_FORGED');
});

test('sigils guarantee a minimum quality of identified gear', async () => {
  const { player, send, refusal } = await playerWith({ gears: { 1033: 40 }, items: { 10_026: 60 } });
  const identify = (count: number, sigils?: number, floor?: Quality) =>
    GearIdentifyRequest.create({
      cfgId: 1033,
      count,
      identifySigilCount: sigils,
      identifySigilMinQuality: floor,
    });
  expect(await refusal(identify(1, 1, Quality.epic))).toBe('BAD_REQUEST');
  // Both turns together identify 20 pieces with 3 sigils each, which uses exactly the 60 sigils.
  // The stack is then removed instead of staying at 0, so the bag entry is expected to be
  // undefined.
  for (let turn = 0; turn < 2; turn++) await send(identify(10, 3, Quality.epic));
  const owned = Object.values(identifiedGears(player));
  expect([owned.length, items(player)[10_026], player.profile.gold]).toEqual([
    20,
    undefined,
    1_000_000 - 167_660,
  ]);
  for (const gear of owned) {
    expect(IdentifiedGearRules.checkQualityFromPb(GearIdentifiedPb.create(gear))).toBeGreaterThanOrEqual(3);
    // The player is at level 205, and identified gear may be at most 6 levels lower but never
    // higher.
    expect(gear.level).toBeGreaterThanOrEqual(199);
    expect(gear.level).toBeLessThanOrEqual(205);
    const attrs = gear.attrs!.map(({ attr }) => attr);
    // The first attribute must be 0, and the set has the same size as the list only if no
    // attribute occurs twice.
    expect([attrs[0], new Set(attrs).size]).toEqual([0, attrs.length]);
  }
  // Without sigils, two more batches use the remaining 20 of the 40 unidentified pieces. The next
  // batch then fails on the gear count, and the total stays at 40.
  await send(identify(10));
  await send(identify(10));
  expect(await refusal(identify(10))).toBe('GEAR_COUNT_INSUFFICIENT');
  expect(Object.keys(identifiedGears(player))).toHaveLength(40);
});

test('a chest gives its contents if the bag has room for them', async () => {
  const { player, send, refusal } = await playerWith({
    items: { 20_025: 9, 20_026: 0 },
    profile: { level: 10 },
  });
  const use = (cfgId: number, count: number, selected?: number) =>
    ItemUseRequest.create({ cfgId, count, selected });
  // Six chests would need more gear places than are free, while five still fit. The later count of
  // 4 chests (9 - 5) shows that the refused request consumed none.
  expect(await refusal(use(20_025, 6))).toBe('GEAR_BAG_FULL');
  const { result } = await send(use(20_025, 5));
  expect(result!.type).toBe(UseResultType.gain);
  expect(items(player)).toMatchObject({ 20_025: 4, 20_026: 5, 10_012: 5 });
  const owned = Object.values(identifiedGears(player));
  expect(new Set(owned.map((gear) => gear.cfgId)).size).toBe(10);
  for (const gear of owned)
    expect(IdentifiedGearRules.checkQualityFromPb(GearIdentifiedPb.create(gear))).toBe(Quality.uncommon);
  // The bag holds five of these by now, so the refusal comes from the player's level of 10 and not
  // from a missing item.
  expect(await refusal(use(20_026, 1))).toBe('LEVEL_BELOW_REQUIREMENT');
  // An item without a cost or a gain is refused before its count or the bag is looked at.
  expect(await refusal(use(10_005, 1))).toBe('ITEM_NOT_USABLE');
});

test('a box gives the selected shards, and shards become a hero or a trinket', async () => {
  const { player, send, refusal } = await playerWith({ items: { 30_002: 1, 40_002: 60, 20_003: 30 } });
  const before = Object.keys(heroes(player)).length;
  // `selected` is an index that starts at zero, so 2 picks the third of the possible gains.
  await send(ItemUseRequest.create({ cfgId: 30_002, count: 1, selected: 2 }));
  expect(items(player)).toMatchObject({ 640_205: 50 });
  await send(ItemUseRequest.create({ cfgId: 40_002, count: 2 }));
  // The sum over all stacks is 2 whether both trinkets are of the same kind or not.
  expect(Object.values(trinkets(player)).reduce((sum, count) => sum + count, 0)).toBe(2);
  await send(ItemUseRequest.create({ cfgId: 20_003, count: 1 }));
  expect(Object.keys(heroes(player))).toHaveLength(before + 1);
  // The first use consumed the only box. With a new one in the bag, the refusals below are caused
  // by the request itself.
  items(player)[30_002] = 1;
  const refused = (count: number, selected: number) =>
    refusal(ItemUseRequest.create({ cfgId: 30_002, count, selected }));
  // Index 9 is past the end of the gains, which leaves nothing to give. The count of 4e9 must fail
  // at payment, because otherwise the server would build a list of billions of commands.
  expect([await refused(1, 9), await refused(4e9, 2)]).toEqual(['BAD_REQUEST', 'ITEM_COUNT_INSUFFICIENT']);
});

test('equipping a hero moves gear and trinkets out of the bag, and replaced ones back into the bag', async () => {
  const { player, send, refusal } = await playerWith({
    gears: { 1033: 1, 1041: 1, 2033: 1 },
    trinkets: { 600_101: 1 },
  });
  const hero = Object.values(heroes(player))[0]!;
  const equip = (cfgIds: number[], trinketId: number | null) =>
    GearEquipRequest.create({ heroId: hero.id, cfgIds, trinketId });
  await send(equip([1033, 2033], 600_101));
  expect([gears(player), trinkets(player)]).toEqual([{ 1041: 1 }, {}]);
  // The request describes the complete outfit. Weapon 1041 replaces 1033, while ring 2033 and the
  // trinket return to the bag because the request doesn't list them.
  await send(equip([1041], null));
  expect([gears(player), trinkets(player)]).toEqual([{ 1033: 1, 2033: 1 }, { 600_101: 1 }]);
  expect(hero).toMatchObject({ weapon: 1041, ring: 0, trinket: 0 });
  // Both 1033 and 1041 are weapons, so one request can't contain them together.
  expect(await refusal(equip([1033, 1041], null))).toBe('GEAR_DUPLICATED_TYPE');
  expect(await refusal(equip([4033], null))).toBe('GEAR_COUNT_INSUFFICIENT');
});

test('equipped or locked gear cannot be sold', async () => {
  const { player, send, refusal } = await playerWith({ gears: { 1001: 3 } });
  await send(GearIdentifyRequest.create({ cfgId: 1001, count: 3 }));
  const [worn, locked, free] = Object.keys(identifiedGears(player));
  await send(GearIdentifiedEquipRequest.create({ ids: [worn!] }));
  await send(GearIdentifiedLockRequest.create({ id: locked, locked: true }));
  const sell = (...ids: string[]) => GearIdentifiedSellRequest.create({ ids });
  // One unsuitable piece refuses the whole sale: the free piece listed beside the worn one is
  // still there to be sold later. Listing the same id twice is refused too, so that a piece can't
  // be paid for twice.
  expect([
    await refusal(sell(free!, worn!)),
    await refusal(sell(locked!)),
    await refusal(sell(free!, free!)),
  ]).toEqual(['GEAR_ALREADY_EQUIPPED', 'GEAR_IS_LOCKED', 'BAD_REQUEST']);
  // These balances are read after identification, so the differences below cover only unbinding
  // and selling.
  const { gold, diamond } = player.profile;
  const { level } = identifiedGears(player)[free!]!;
  await send(GearIdentifiedUnbindRequest.create({ id: free }));
  // Unbinding costs 2.4 diamonds per gear level, rounded: a piece of level 10 would cost 24.
  expect(player.profile.diamond).toBe(diamond - Math.round(2.4 * level!));
  await send(sell(free!));
  expect([Object.keys(identifiedGears(player)), player.profile.gold - gold]).toEqual([[worn, locked], 1000]);
});

test('trinkets can be upgraded, reverted and disassembled', async () => {
  const { player, send, refusal } = await playerWith({
    trinkets: { 100_001: 600, 600_105: 1, 600_106: 1, 600_107: 1 },
  });
  // The worn trinket is set directly and is separate from the 600_105 in the bag, which stays
  // there until the end of the test.
  character(player).trinket = 600_105;
  const up = (materials: object[]) => ({ character: true, materials });
  expect(await refusal(TrinketStarUpRequest.create(up([{ cfgId: 100_001, count: 519 }])))).toBe(
    'TRINKET_STAR_EXP_INSUFFICIENT',
  );
  await send(TrinketStarUpRequest.create(up([{ cfgId: 100_001, count: 530 }])));
  // The step needs 520 experience and each basic trinket gives 1. Paying 530 leaves 600 - 530 = 70
  // in the bag, and the 10 that were not needed come back, which makes 80.
  expect([character(player).trinket, trinkets(player)[100_001]]).toEqual([600_106, 80]);
  await send(TrinketTierUpRequest.create(up([{ cfgId: 600_106, count: 1 }])));
  expect([character(player).trinket, trinkets(player)[600_106]]).toEqual([600_107, undefined]);
  const revert = TrinketRevertRequest.create({ cfgId: 600_107, count: 1 });
  // Reverting one 600_107 also costs 520 basic trinkets, so 519 is the largest count that must
  // still be refused.
  trinkets(player)[100_001] = 519;
  expect(await refusal(revert)).toBe('TRINKET_COUNT_INSUFFICIENT');
  trinkets(player)[100_001] = 520;
  await send(revert);
  // The revert turns one 600_107 into two 600_106. The 520 basic trinkets are used up, so their
  // stack disappears.
  expect(trinkets(player)).toEqual({ 600_105: 1, 600_106: 2 });
  await send(TrinketDisassembleRequest.create({ cfgId: 600_106, count: 2 }));
  // Each of the two trinkets yields 30 of item 40_004 and 2600 basic trinkets.
  expect([items(player)[40_004], trinkets(player)]).toEqual([60, { 600_105: 1, 100_001: 5200 }]);
  expect(player.profile.diamond).toBe(800);
  trinkets(player)[600_101] = 1;
  // This trinket has nothing to gain from disassembly, so the request is refused instead of
  // destroying it for nothing.
  expect(await refusal(TrinketDisassembleRequest.create({ cfgId: 600_101, count: 1 }))).toBe('BAD_REQUEST');
});

test('a mount cannot be deleted while the character rides it', async () => {
  const { player, send, refusal } = await playerWith({});
  // The mount is stored under its own id, because requests look it up by that key.
  mounts(player)['7'] = { id: '7', cfgId: 10_002, count: 1 };
  await send(MountSelectRequest.create({ id: '7' }));
  expect([character(player).mount, await refusal(MountDeleteRequest.create({ id: '7' }))]).toEqual([
    '7',
    'BAD_REQUEST',
  ]);
  // Selling has the same restriction as deleting, so the character must dismount first.
  await send(MountDeselectRequest.create({ id: '7' }));
  const { gold } = player.profile;
  await send(MountSellRequest.create({ cfgId: 10_002, count: 1 }));
  expect([mounts(player), player.profile.gold - gold]).toEqual([{}, 20_000]);
});
