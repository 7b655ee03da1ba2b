// @vitest-environment jsdom
import '../register';
import '@/inventory/register-tables';
import '@/player/register';
import { runInAction } from 'mobx';
import { afterEach, beforeEach, describe, expect, it, test, vi } from 'vitest';
import { CmdMoveToResultPb, CmdResultsPb } from '@/alias/cmd-results';
import { provide, resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { LOCAL_CONFIG_KEY, loadLocalConfig, storeLocalConfig } from '@/core/local-config';
import { setTranslation } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';
import { cborCodecFactory } from '@/net/cbor';
import { NetError } from '@/net/net-error';
import { recordMeta } from '@/net/record';
import { type RequestOptions, RsocketClient } from '@/net/rsocket-client';
import { characterStore } from '@/player/character/character-store';
import { playerStore } from '@/player/player-store';
import { ClaimStatus, CmdType, ErrorCode } from '@/proto-enums';
import { npcKillTimeStore } from '../npc/npc-kill-times';
import { QuestPb } from '../quest/messages';
import { storyQuestStore } from '../quest/story-quest-store';
import { adventureMapStore as store } from './adventure-map-store';
import { AdventureService } from './adventure-service';
import { MapConfigService } from './map-config-service';
import { MapPanGesture } from './map-pan-gesture';
import {
  MapDataRequest,
  MapEnterMessage,
  MapMoveRequest,
  MapPlayersRequest,
  type TileDataPb,
} from './messages';
import { WorldMapStore } from './world-map-store';

/**
 * Merged into the tile data of the fake server's answers. It is read when an answer is built, so a
 * test can change it between two steps.
 */
let extraTileData: Partial<TileDataPb>;
/** The error codes of steps that fail, by the id of their target tile. */
let stepErrors: Record<number, ErrorCode>;
/**
 * Target tiles in the order in which the fake server received them, including steps that it then
 * refused.
 */
let steps: number[];
const errors = vi.fn();

const moveTo = (tileId: number) =>
  CmdResultsPb.create({
    results: [CmdMoveToResultPb.create({ type: CmdType.moveTo, data: { tileId, ...extraTileData } })],
  });

/**
 * Plays the server in place of `RsocketClient.request`. Requests that these tests don't care about
 * get an empty answer.
 */
async function respond(request: object, _: unknown, options?: RequestOptions) {
  const { path } = recordMeta(request);
  if (path === MapDataRequest.PATH) return { data: { tileId: characterStore.tileId, ...extraTileData } };
  if (path === MapPlayersRequest.PATH) return { playerIds: [playerStore.id, '2', '3'] };
  if (path !== MapMoveRequest.PATH) return {};
  const { tileId } = request as { tileId: number };
  steps.push(tileId);
  if (!stepErrors[tileId]) return { results: moveTo(tileId) };
  const error = new NetError(stepErrors[tileId]);
  // A failed step ends as `null` instead of an exception, after the request's own error handler
  // has run. `errors` stands in for the default handler, so it counts the failures that reach that
  // one.
  options?.onFailure?.(error, true);
  await (options?.errorHandler ?? errors)(error);
  return null;
}

/**
 * The async variant also lets promises settle, so `wait(0)` is enough to deliver an answer that
 * needs no timer.
 */
const wait = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);
const flags = () => [store.moving, store.autoWalking, store.autoWalkCancelled];
/**
 * `IDLE` has the order of `flags()`: not moving, not walking, not cancelled.
 */
const [DAWN, IDLE] = [90_009, [false, false, false]];

// The order matters: the fake client must be in place before the stores send their first requests,
// and the character must stand on its tile before the map store asks for it, because `respond`
// answers with that tile.
beforeEach(async () => {
  vi.useFakeTimers();
  [extraTileData, stepErrors, steps] = [{ playerCount: 1 }, {}, []];
  errors.mockClear();
  provide(RsocketClient, {
    request: respond,
    connectorId: 'here',
    defaultErrorHandler: errors,
  } as unknown as RsocketClient);
  // The fake server lists id 1 among the players on a tile; the tests expect the store to leave it
  // out as the player's own.
  runInAction(() => Object.assign(playerStore, { level: 40, id: '1' }));
  await characterStore.initialize();
  characterStore.setTileId(DAWN);
  await store.initialize();
  store.updateMapStyle(300, 390);
});
// The stores are shared by all tests, so state or a pending reload of the players would otherwise
// leak into the next one.
afterEach(() => {
  store.dispose();
  characterStore.dispose();
  npcKillTimeStore.clearAll();
  vi.useRealTimers();
});

test('a step pans the map frame by frame, and continues from where the player has dragged it', async () => {
  const pan = new MapPanGesture(store, document.createElement('div'));
  const seen: number[] = [];
  const remove = store.setMapMover({
    moveTowards(...way) {
      pan.moveTowards(...way);
      seen.push(Math.round(pan.getPosition().x));
    },
  });
  const worldMapMoved = vi.fn();
  // A second store with its own mover shows that a step on the adventure map doesn't pan the world
  // map.
  new WorldMapStore(DAWN).setMapMover({ moveTowards: worldMapMoved });
  pan.show(store.focus!);
  // Not awaited, because the move resolves after the animation, which advances only while the test
  // waits.
  void store.move(90_008);
  await wait(0);
  // The tile changes as soon as the answer arrives, long before the map has finished panning.
  expect([store.tileId, store.moving]).toEqual([90_008, true]);
  await wait(592);
  // The way from about -560 to -448 is covered at roughly 1.5 per frame, so 38 frames lead to
  // -503.
  expect([seen.length, seen[0], seen.at(-1)]).toEqual([38, -559, -503]);
  // Imitates a drag in the middle of the step. From -300, 148 remain to -448, and the pan now
  // takes 4 per frame: the next frame shows -304, and the 36th shows -444.
  pan.show({ x: -300, y: -56 });
  await wait(592);
  expect([seen.length, seen[38], seen.at(-1)]).toEqual([74, -304, -444]);
  expect([store.focus!.x, store.moving]).toEqual([-448, false]);
  expect(worldMapMoved).not.toHaveBeenCalled();
  remove();
});

describe('a walk', () => {
  // The tiles entered on the way from 90009 to 90028, without the start.
  const ROUTE = [90_008, 90_007, 90_016, 90_017, 90_026, 90_027, 90_028];

  it('sends each step after the map has shown the previous one', async () => {
    const walk = AdventureService.walkTo(90_028);
    for (let step = 1; step <= ROUTE.length; step++) {
      // One step takes 1184 ms on the map. The first request is sent at once, and each later one
      // follows when the previous animation is over.
      await wait(step === 1 ? 0 : 1184);
      expect(steps).toEqual(ROUTE.slice(0, step));
    }
    // `canWalkTo` refuses a new target as long as the character is moving.
    expect([flags(), AdventureService.canWalkTo(90_001)]).toEqual([[true, true, false], false]);
    await wait(1184);
    await walk;
    expect([characterStore.tileId, flags()]).toEqual([90_028, IDLE]);
  });

  it('ends after the current step if the player stops it', async () => {
    void AdventureService.walkTo(90_028);
    // Two steps are complete and the third has been sent, so the walk still finishes that one and
    // ends with three.
    await wait(2 * 1184 + 500);
    AdventureService.stopAutoWalk();
    await wait(10_000);
    expect([steps, flags()]).toEqual([ROUTE.slice(0, 3), IDLE]);
  });

  it.each([
    [ErrorCode.BAD_REQUEST, 0],
    [ErrorCode.REQUEST_TIMEOUT, 1],
  ])('ends if a step fails with error %i', async (code, reported) => {
    // Tile 90016 is the third step: the server receives the request, but the character stays on
    // 90007. The walk notices this by comparing the character's tile with the step's target.
    stepErrors[90_016] = code;
    void AdventureService.walkTo(90_028);
    await wait(10_000);
    expect([steps, characterStore.tileId, flags()]).toEqual([ROUTE.slice(0, 3), 90_007, IDLE]);
    expect(errors).toHaveBeenCalledTimes(reported);
  });

  it.each([
    [false, 90_002, 1],
    [true, 90_007, 0],
  ])(
    'stops at an NPC that offers a quest, unless the player has disabled this (%s)',
    async (ignored, end, reported) => {
      const adventure = { ignoreAutoWalkAcceptableQuest: ignored };
      storeLocalConfig(LOCAL_CONFIG_KEY, { ...loadLocalConfig(), adventure });
      setTranslation(I18N_EN_US);
      const notices = vi.fn();
      const off = eventBus.on('notifier', notices);
      // With this quest claimed, the walk from 90001 meets an offered quest on 90002, its first
      // stop. The player gets one notice there, or none if the setting lets the walk continue.
      storyQuestStore.addOrUpdate([
        QuestPb.create({ id: '1', cfgId: 1_001_003, status: ClaimStatus.claimed }),
      ]);
      characterStore.setTileId(90_001);
      void AdventureService.walkTo(90_007);
      await wait(10_000);
      expect([characterStore.tileId, flags(), notices.mock.calls.length]).toEqual([end, IDLE, reported]);
      off();
      storyQuestStore.dispose();
    },
  );

  it.each([
    ['is the current tile', 90_009],
    ['is not on the map', 90_025],
    ['is in a closed region', 40_038],
  ])('does not start if the target %s', async (_, tileId) => {
    // Can be awaited without advancing the clock, because the walk returns before it sends a step.
    await AdventureService.walkTo(tileId);
    expect([steps, AdventureService.canWalkTo(tileId)]).toEqual([[], false]);
  });
});

// Tile 90007 is false because the walk above reaches it through 90008. Being near isn't enough:
// the grid cell between two tiles must hold a link of the right direction.
it.each([
  [90_008, true],
  [90_014, false],
  [90_012, true],
  [90_007, false],
])('tile %i is one step away from tile 90009: %s', (tileId, expected) =>
  expect(store.canMoveTo(store.tileMap.get(tileId)!)).toBe(expected),
);

test('shows another region without an animation, and centers its first tile if the character is not on the map', async () => {
  // The tile is in another region, so `onMoveTo` skips the animation and no time has to pass.
  const arrival = eventBus.emit('cmds', moveTo(100_002), 'none');
  await wait(0);
  await arrival;
  expect([store.mapId, store.tileId, store.tileMap.get(100_002)!.focus]).toEqual([1010, 100_002, true]);
  // Tile 90025 leads back to the first region but isn't on its map, and the character is
  // elsewhere, so the map falls back to its first tile.
  await store.moveToTile(90_025);
  expect(store.focus!.x).toBe(-2 * 56);
});

test('shows the other region if the server moves the character there during a step', async () => {
  void store.move(90_008);
  // About half of the step's animation is over when the newer result arrives. When the older one
  // resumes, it finds the character on another tile and must not bring the old region back.
  await wait(600);
  void eventBus.emit('cmds', moveTo(100_002), 'none');
  await wait(2000);
  const { focus } = store;
  // Focusing again must change nothing, which proves that the map was already centered on the new
  // tile.
  await store.focusOnCurrent();
  expect([store.mapId, store.tileId, store.focus]).toEqual([1010, 100_002, focus]);
});

test('the map can only be dragged to its edges, and not at all if it fits on the screen', async () => {
  const { height, width } = resolve(MapConfigService).graphCfg(1009)!;
  // A cell measures 28. A height of 11 gives 28 × 11 + 240 = 548, and a width of 13 gives 28 × 27
  // + 312 = 1068. The drag bounds are the screen size minus these.
  expect(store.mapStyle).toMatchObject({ height: 28 * height + 240, width: 28 * (2 * width + 1) + 312 });
  expect(store.dragBounds).toEqual({ left: 390 - 1068, right: 0, top: 300 - 548, bottom: 0 });
  await store.loadMapData(1014);
  // This screen is wider than the map, so the left bound stays at 0 instead of becoming positive.
  store.updateMapStyle(300, 1400);
  expect(store.dragBounds!.left).toBe(0);
  // The third argument scales the cells: 28 × 1.25 = 35.
  store.updateMapStyle(300, 390, 1.25);
  expect(store.baseSize).toBe(35);
});

test('requests the list of players on a tile only if other players are there', async () => {
  // The count includes the player's own character, so 1 means that nobody else is there and no
  // list is requested.
  expect([store.playerCount, store.players]).toEqual([1, []]);
  extraTileData = { playerCount: 3 };
  void store.move(90_008);
  await wait(2000);
  expect([store.playerCount, store.players]).toEqual([3, ['2', '3']]);
  store.removePlayer('2');
  expect(store.players).toEqual(['3']);
});

test('loads the players only once if many enter the tile within two seconds', async () => {
  const load = vi.spyOn(AdventureService, 'players');
  const message = MapEnterMessage.create({ tileId: DAWN, playerCount: 100 });
  const payload = cborCodecFactory.createCodec(MapEnterMessage).encode(message);
  // The first message starts the reload timer, and the other 99 find it running. The count is
  // still updated by each message, without waiting for the list.
  for (let player = 0; player < 100; player++)
    await eventBus.emit('request', MapEnterMessage.PATH, payload, 'here');
  await wait(2000);
  expect([load.mock.calls.length, store.playerCount, store.players]).toEqual([1, 100, ['2', '3']]);
});

test('a defeated pirate disappears, and defeats on other tiles are ignored', async () => {
  const pirates = () => store.npcList.filter(({ id }) => id === 100_012).length;
  expect(pirates()).toBe(5);
  // The first pirate is on the current tile and the second isn't. The store records a kill time
  // just for NPCs of its own tile, so the other one keeps 0.
  store.updateNpcs([
    { id: 100_012_007, killedAt: Date.now() },
    { id: 100_012_000, killedAt: Date.now() },
  ]);
  expect([pirates(), npcKillTimeStore.getKillTime(100_012_000)]).toEqual([4, 0]);
});

test('the character does not walk to an NPC in a closed region', async () => {
  const [ship, captain, kane] = [90_029, 100_007, 100_020];
  characterStore.setTileId(ship);
  const reported = vi.fn();
  const stop = eventBus.on('error', reported);
  // The walk is refused before its first step, and the reason goes to the event bus instead of the
  // request's error handler.
  expect(await AdventureService.goToNpc(kane)).toBe(false);
  expect([reported.mock.calls, steps, flags()]).toEqual([[[ErrorCode.REGION_NOT_OPEN]], [], IDLE]);
  stop();
  // The captain is on the player's tile, so no step is needed.
  expect([await AdventureService.meetNpc(captain), steps]).toEqual([true, []]);
});
