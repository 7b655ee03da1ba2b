/*
 * Tests moving, tile notifications, monster fights, menus and the Dawn Box by sending requests to
 * the server code. Each test creates a new world, and a second player can join it. `push` is
 * replaced by a mock, which shows what other players are told. Many tests place the player
 * directly on a tile, which skips the move command and its effects.
 */
import { beforeEach, expect, it, test, vi } from 'vitest';
import {
  MapDataRequest,
  type MapDataResponse,
  MapEnterMessage,
  MapLeaveMessage,
  MapMoveRequest,
  type MapMoveResponse,
  MapNpcUpdateMessage,
  MapPlayersRequest,
  type MapPlayersResponse,
  MapRegionCodexRequest,
  type MapRegionCodexResponse,
  MenuAttackRequest,
  type MenuAttackResponse,
  MenuInteractRequest,
} from '@/adventure/map/messages';
import {
  DawnBoxDeleteRequest,
  DawnBoxPinRequest,
  DawnBoxRecordRequest,
  type DawnBoxRecordResponse,
  DawnBoxTravelRequest,
} from '@/adventure/pinned-tiles/messages';
import { CmdMoveToResultPb } from '@/alias/cmd-results';
import { MINUTE_MS } from '@/core/time-units';
import { BattleParty, ErrorCode } from '@/proto-enums';
import { heroes } from '../../rules/owned';
import { addTestPlayer, createWorldWithPlayer } from '../../testing';
import { push } from '../../wire/main-channel';

// Only `push` is replaced; the module's other exports stay real.
vi.mock(import('../../wire/main-channel'), async (original) => ({ ...(await original()), push: vi.fn() }));

const refused = (code: ErrorCode) => expect.objectContaining({ code });

/**
 * The default argument creates a world only when no promise is passed. To add a player to the
 * existing world, pass the result of `addTestPlayer`.
 */
async function mapPlayer(playerPromise = createWorldWithPlayer('Walker')) {
  const { player, send } = await playerPromise;
  // High enough for the level that the adventure requires. The first test lowers it to 39 to be
  // refused.
  player.profile.level = 60;
  const move = (tileId: number) => send<MapMoveResponse>(MapMoveRequest.create({ tileId }));
  const data = async () => (await send<MapDataResponse>(MapDataRequest.create({}))).data!;
  // The menu id is the NPC id rounded down to a thousand: for NPC 100_012_001, it is 100_012_000.
  const attack = (npcId: number) =>
    send<MenuAttackResponse>(
      MenuAttackRequest.create({ npcId, menu: Math.floor(npcId / 1000) * 1000, skip: false }),
    );
  // Changes the tile without a move command, so nobody is notified and no region is recorded.
  const standOn = (tileId: number) => void (player.profile.tileId = tileId);
  return { player, send, move, data, attack, standOn };
}

beforeEach(() => void vi.mocked(push).mockClear());

/**
 * Any other kind of result becomes `false`, so an unexpected one makes the comparison fail.
 */
const arrivals = ({ results }: MapMoveResponse) =>
  results!.results!.map((result) => result instanceof CmdMoveToResultPb && result.data!.tileId);

test('a new player starts in the hut and can only move to neighboring tiles', async () => {
  const { player, move, data, standOn, send } = await mapPlayer();
  expect(await data()).toMatchObject({ tileId: 90_003, playerCount: 1 });
  // The array is evaluated from left to right, so the tile is read after the move has finished.
  expect([arrivals(await move(90_002)), player.profile.tileId]).toEqual([[90_002], 90_002]);
  // The player is on 90_002 by now, and 90_004 isn't one step away from it.
  await expect(move(90_004)).rejects.toEqual(refused(ErrorCode.BAD_REQUEST));
  // A teleport tile sends the player to another region.
  standOn(100_002);
  expect(arrivals(await move(100_001))).toEqual([20_010]);
  const codex = await send<MapRegionCodexResponse>(MapRegionCodexRequest.create({}));
  // The region of 100_002 is absent because `standOn` doesn't record it. 1002 comes from arriving
  // on 20_010.
  expect(codex.regionIds).toEqual([1009, 1002]);
  player.profile.level = 39;
  await expect(data()).rejects.toEqual(refused(ErrorCode.LEVEL_BELOW_REQUIREMENT));
});

test('players are notified when another player enters or leaves their tile', async () => {
  const first = await mapPlayer();
  const second = await mapPlayer(addTestPlayer('Second'));
  const { id } = second.player;
  expect((await first.data()).playerCount).toBe(2);
  const { playerIds } = await first.send<MapPlayersResponse>(MapPlayersRequest.create({}));
  expect(playerIds).toEqual([first.player.id, id]);
  await second.move(90_002);
  await second.move(90_003);
  // Only the first player gets messages: the second isn't told about its own moves, and nobody
  // else stands on 90_002. The counts show the tile after each move, so 1 after leaving and 2
  // after returning.
  expect(vi.mocked(push).mock.calls).toEqual([
    [first.player, MapLeaveMessage.create({ tileId: 90_003, playerCount: 1, playerId: id })],
    [first.player, MapEnterMessage.create({ tileId: 90_003, playerCount: 2, playerIds: [id] })],
  ]);
});

test('a defeated monster disappears for all players and returns after a minute', async () => {
  // Only `Date` is faked, so promises and timers work as usual while the clock stands still.
  vi.useFakeTimers({ toFake: ['Date'] });
  const { player, attack, standOn, data } = await mapPlayer();
  const other = await mapPlayer(addTestPlayer('Other'));
  standOn(90_007);
  other.standOn(90_007);
  const { gold } = player.profile;
  // Strong heroes make sure that the fight is won.
  for (const hero of Object.values(heroes(player))) hero.level = 200;
  const { battle, results, npcs } = await attack(100_012_001);
  expect([battle!.winner, battle!.roles!.filter(({ party }) => party === BattleParty.DEF).length]).toEqual([
    BattleParty.ATK,
    1,
  ]);
  expect([player.profile.gold - gold, results!.results!.length > 0]).toEqual([40, true]);
  // The attack reply and the map data must hold the same record. The frozen clock allows an exact
  // comparison of `killedAt`.
  expect([npcs, (await data()).npcs]).toEqual(Array(2).fill([{ id: 100_012_001, killedAt: Date.now() }]));
  expect(push).toHaveBeenCalledWith(other.player, MapNpcUpdateMessage.create({ npcs }));
  // Defeats are shared by the world, so the NPC is absent for this player too.
  await expect(other.attack(100_012_001)).rejects.toEqual(refused(ErrorCode.MENU_NOT_FOUND));
  // Moves the clock by exactly one minute, which tests the limit itself.
  vi.setSystemTime(Date.now() + MINUTE_MS);
  // This player's heroes weren't strengthened, so the test checks that a fight takes place and not
  // who wins it.
  expect((await other.attack(100_012_001)).battle).toBeDefined();
  vi.useRealTimers();
});

// The same error has different causes here. The first two cases ask for the same NPC, once from
// the wrong tile and once from its own tile before its condition holds. In the third, the NPC is
// present but its menu is for attacks. In the last, `npcId` 0 selects the menus of the tile, which
// has none with that id.
it.each([
  ['an NPC on another tile', 90_003, 100_007_000, 100_007_000, ErrorCode.MENU_NOT_FOUND],
  ['a ship that has not arrived yet', 90_029, 100_007_000, 100_007_000, ErrorCode.MENU_NOT_FOUND],
  ['a battle menu in a conversation', 90_007, 100_012_000, 100_012_000, ErrorCode.MENU_NOT_FOUND],
  ['a tile without a menu', 90_003, 0, 0, ErrorCode.MENU_NOT_FOUND],
])('refuses %s', async (_, tileId, npcId, menu, code) => {
  const { send, standOn } = await mapPlayer();
  standOn(tileId);
  await expect(send(MenuInteractRequest.create({ npcId, menu }))).rejects.toEqual(refused(code));
});

test('the Dawn Box holds as many tiles as the VIP level allows', async () => {
  const { player, send, standOn } = await mapPlayer();
  const record = async (tileId: number) => {
    standOn(tileId);
    return (await send<DawnBoxRecordResponse>(DawnBoxRecordRequest.create({}))).dawnBox!.data;
  };
  // Fills five places, so the next record takes the sixth and last one.
  for (let n = 1; n < 6; n++) await record(90_000 + n);
  expect(await record(90_006)).toHaveLength(6);
  // The box is full at this point, so this also shows that the duplicate check comes first.
  await expect(record(90_006)).rejects.toEqual(refused(ErrorCode.DAWN_BOX_ALREADY_RECORDED));
  await expect(record(90_007)).rejects.toEqual(refused(ErrorCode.DAWN_BOX_IS_FULL));
  expect(await send(DawnBoxPinRequest.create({ tileId: 90_003 }))).toMatchObject({
    dawnBox: { data: [90_003, 90_001, 90_002, 90_004, 90_005, 90_006] },
  });
  await send(DawnBoxTravelRequest.create({ tileId: 90_001 }));
  expect(player.profile.tileId).toBe(90_001);
  await send(DawnBoxDeleteRequest.create({ tileId: 90_001 }));
  // The tile can't be reached through the Dawn Box once it is deleted, even though the player is
  // standing on it.
  await expect(send(DawnBoxTravelRequest.create({ tileId: 90_001 }))).rejects.toEqual(
    refused(ErrorCode.DAWN_BOX_NOT_RECORDED),
  );
});
