/*
 * Checks the configured maps, the ids and merged grids derived from them, and the routes found
 * across them. The import without bindings stands first, so it runs before the container resolves
 * a service. Region graphs are examined as rows of codes, then as merged cells, and last as a
 * travel graph with routes. The expected counts and ids describe the game data, so a change to the
 * tables can fail a test even if the code still works.
 */
import '@/inventory/register-tables';
import { describe, expect, it, test } from 'vitest';
import { resolve } from '@/core/container';
import { MenuType } from '@/proto-enums';
import { cmdMoveTo } from '@/rules/commands';
import { NpcConfigService } from '../npc/npc-table';
import { MapConfigService } from './map-config-service';
import { buildMapGrid, gridCellStyle, gridColumnOffset } from './map-grid';
import { MapIds, REGION_MAP_IDS, isGraphPlaceId, isWorldRegionMapId } from './map-ids';
import { MenuHelper } from './menu-helper';
import { EMPTY } from './tables/map-graphs';
import { MapOpenConfig } from './tables/open-regions';
import { type RouteStep, findTravelRoute, getTravelGraph } from './travel-graph';

const maps = resolve(MapConfigService);
const [WORLD, DAWN_ISLE] = [1001, 1009];

test('the id of a tile contains its region', () => {
  expect([90_003, 20_001, 580_006].map(MapIds.toRegionCfgId)).toEqual([1009, 1002, 1058]);
  expect(MapIds.regionEntryTileId(1058)).toBe(580_001);
  expect([1001, 1002, 1058, 1059].map(isWorldRegionMapId)).toEqual([false, true, true, false]);
  expect([1001, 9999, 1002, 10_000].map(isGraphPlaceId)).toEqual([false, false, true, true]);
  const { isOpen } = MapOpenConfig.prototype;
  // The ids 1000 and 1059 lie just outside the range of maps and must stay closed. The filter
  // keeps the input order, so 1009 comes before 1001, which is added after the regions.
  const open = [1000, ...REGION_MAP_IDS, WORLD, 1059].filter((id) => isOpen.call(resolve(MapOpenConfig), id));
  expect(open).toEqual([DAWN_ISLE, WORLD]);
});

test('parses the map of Dawn Isle, which is drawn with text characters', () => {
  const { graph, height, width } = maps.graphCfg(DAWN_ISLE)!;
  // A set with the single value 13 proves that all rows are equally long.
  expect([height, width, graph.length, new Set(graph.map((row) => row.length))]).toEqual([
    11,
    13,
    11,
    new Set([13]),
  ]);
  // Code 1 links the tiles to its left and right, 2 those above and below, and 0 is no link: 90009
  // and 90014 are neighbors but not connected.
  expect(graph.slice(2, 5)).toEqual([
    [90_005, 1, 90_002, 1, 90_006, 1, 90_007, 1, 90_008, 1, 90_009, 0, 90_014],
    [0, 0, 2, 0, 2, 0, 2, 0, 0, 0, 0, 0, 0],
    [0, 0, 90_003, 0, 90_015, 1, 90_016, 1, 90_017, 1, 90_026, 1, 90_027],
  ]);
  const cells = graph.flat();
  expect([1, 2].map((link) => cells.filter((cell) => cell === link).length)).toEqual([18, 19]);
});

/**
 * Flood fill over all cells that aren't 0, links included. The loop also visits positions added to
 * the set while it runs, and the set drops repeated ones, so it ends. The graph must contain
 * `start`.
 */
function connectedPlaces(graph: readonly (readonly number[])[], start: number) {
  const y = graph.findIndex((row) => row.includes(start));
  const found = new Set([`${graph[y]!.indexOf(start)},${y}`]);
  const codes: number[] = [];
  for (const place of found) {
    const [x, row] = place.split(',').map(Number) as [number, number];
    codes.push(graph[row]![x]!);
    for (const [nextX, nextY] of [
      [x - 1, row],
      [x + 1, row],
      [x, row - 1],
      [x, row + 1],
    ] as const)
      if (graph[nextY]?.[nextX]) found.add(`${nextX},${nextY}`);
  }
  return codes.filter(isGraphPlaceId);
}

describe('the regions', () => {
  // Computed while the tests are being collected, because `it.each` needs its rows before any test
  // runs.
  const regions = REGION_MAP_IDS.map((regionId) => ({ regionId, ...maps.graphCfg(regionId)! }));
  // Keeps duplicates, so that comparing its length with the size of a set reveals a tile that is
  // placed twice.
  const placed = regions.flatMap(({ graph }) => graph.flat().filter(isGraphPlaceId));

  it.each(regions)('region $regionId has tiles in even rows and columns and links between them', (region) => {
    const { graph, height, width, regionId } = region;
    // Both sizes are odd because tiles sit at even indexes, including the first and last: 13
    // columns hold tiles at 0, 2 and so on up to 12.
    expect([height % 2, width % 2, graph.length]).toEqual([1, 1, height]);
    // Positions outside the graph count as 0, so a link that leads over the edge is reported as
    // misplaced.
    const isTile = (x: number, y: number) => isGraphPlaceId(graph[y]?.[x] ?? 0);
    const misplaced = graph.flatMap((row, y) =>
      row.filter((code, x) => {
        if (code === 1) return !isTile(x - 1, y) || !isTile(x + 1, y);
        if (code === 2) return !isTile(x, y - 1) || !isTile(x, y + 1);
        return code !== 0 && (x % 2 || y % 2 || MapIds.toRegionCfgId(code) !== regionId);
      }),
    );
    expect(misplaced).toEqual([]);
  });

  it('the regions contain each tile once, and players can walk to all tiles except three', () => {
    expect([placed.length, new Set(placed).size]).toEqual([1674, 1674]);
    // Each region is searched from its own entry tile, so exits to other regions don't help to
    // reach a tile.
    const reached = new Set(
      regions.flatMap(({ graph, regionId }) => connectedPlaces(graph, MapIds.regionEntryTileId(regionId))),
    );
    expect(placed.filter((tileId) => !reached.has(tileId)).toSorted()).toEqual([210_005, 210_012, 210_030]);
  });

  it('all exits are at dead ends, except on tile 50012', () => {
    // Counts the neighboring cells that aren't 0 or outside the graph. A dead end has exactly one.
    const waysFrom = (tileId: number) => {
      const { graph } = regions.find(({ regionId }) => regionId === MapIds.toRegionCfgId(tileId))!;
      const y = graph.findIndex((row) => row.includes(tileId));
      const x = graph[y]!.indexOf(tileId);
      return [graph[y]![x - 1], graph[y]![x + 1], graph[y - 1]?.[x], graph[y + 1]?.[x]].filter(Boolean)
        .length;
    };
    const exits = maps.allTileCfgs().filter(({ cmds, menus }) => cmds ?? menus[0]);
    expect(exits.filter(({ id }) => waysFrom(id) !== 1).map(({ id }) => id)).toEqual([50_012]);
    const targets = exits.map(({ cmds, menus }) =>
      MenuHelper.findMoveToTileId({ cmds: cmds ?? menus[0]!.cmds }),
    );
    // An exit without a move command fails too, because its missing target isn't among the placed
    // tiles.
    expect(targets.filter((tileId) => !placed.includes(tileId!))).toEqual([]);
  });
});

test('the world map shows 54 regions, each as one block', () => {
  const { graph, height, width } = maps.graphCfg(WORLD)!;
  // Here `height` isn't the number of graph rows, unlike in the regions: it is 47 for 15 rows.
  expect([height, width, graph.length]).toEqual([47, 49, 15]);
  const { tileMap } = buildMapGrid(graph);
  expect(tileMap.size).toBe(54);
  const block = (id: number) => {
    const { x, y, width: units, height: rows } = tileMap.get(id)!;
    return [x, y, units, rows];
  };
  // Widths are in map units, not columns. Region 1004 covers columns 20 to 22, which makes 3 + 1 +
  // 3 = 7, and region 1013 covers columns 23 and 24, which makes 1 + 3 = 4.
  expect([1004, 1002, 1005, 1034, 1013].map(block)).toEqual([
    [20, 8, 7, 5],
    [20, 4, 4, 2],
    [18, 4, 3, 3],
    [8, 4, 7, 1],
    [23, 4, 4, 1],
  ]);
});

test('combines empty ground on both sides of a region that starts in an earlier row', () => {
  const { graph } = maps.graphCfg(WORLD)!;
  // Region 1005 starts in row 4, so its position in row 6 holds no cell. The search for the
  // previous cell skips it, and columns 17 and 19 merge to 1 + 1 = 2 units.
  expect(graph[6]!.slice(17, 20)).toEqual([EMPTY, 1005, EMPTY]);
  // The combined cell overlaps the region. That's harmless: cells of empty ground aren't rendered.
  expect(buildMapGrid(graph).tiles[6]![17]!.width).toBe(2);
});

test('combines neighboring empty ground into one cell', () => {
  const { tiles, tileMap } = buildMapGrid(maps.graphCfg(1010)!.graph);
  const widths = (row: number) => tiles[row]!.flatMap((cell) => cell?.width ?? []);
  // In row 0, columns 0 to 3 merge to 3 + 1 + 3 + 1 = 8 units. The offset of column 49 is 24 * 4 +
  // 3 = 99, the full width of a map with 49 columns.
  expect([widths(0), widths(2), gridColumnOffset(49)]).toEqual([[8, 3], [3, 1, 3, 1, 3], 99]);
  expect(gridCellStyle(tileMap.get(100_002)!)).toEqual({ gridColumn: '5 / span 3', gridRow: '3 / span 1' });
});

test('each tile lists its NPCs and the tiles that players can travel to from there', () => {
  const tiles = maps.allTileCfgs();
  expect([tiles.length, tiles[0]!.id]).toEqual([1767, 20_001]);
  expect(tiles.filter(({ cmds }) => cmds)).toHaveLength(92);
  expect(tiles.filter(({ menus }) => menus.length)).toHaveLength(18);

  expect(maps.tileCfg(90_024).npcIds).toEqual([100_008_000, 100_009_035, 100_009_036]);
  expect(maps.tileCfg(160_006).cmds).toEqual([cmdMoveTo(580_001)]);
  expect(maps.tileCfg(390_010).menus).toMatchObject([
    { id: 0, type: MenuType.travel, cmds: [cmdMoveTo(440_001)] },
  ]);
  // An unknown tile gets an empty configuration instead of an error.
  expect(maps.tileCfg(12_345)).toEqual({ id: 12_345, npcIds: [], menus: [] });
});

test('the travel graph contains all connections between tiles', () => {
  const steps = [...getTravelGraph().values()].flatMap((ways) => [...ways.values()]);
  const count = (type: RouteStep['type']) => steps.filter((step) => step.type === type).length;
  expect([getTravelGraph().size, count('graph'), count('tileTravel')]).toEqual([1767, 3506, 18]);
});

test('players can travel from the village to every NPC', () => {
  const npcs = resolve(NpcConfigService).allNpcCfgs();
  // An NPC on the starting tile counts as reachable, because an empty route is truthy and only
  // null means that there is no way.
  const unreachable = npcs.filter(({ tileId }) => !findTravelRoute(90_001, tileId));
  expect(unreachable.map(({ npcId, tileId }) => ({ npcId, tileId }))).toEqual([]);
});

/**
 * Walking steps become tile ids and other steps their type. Null stays distinct from an empty
 * route.
 */
const tilesOf = (route: RouteStep[] | null) =>
  route?.map((step) => (step.type === 'graph' ? step.stepTileId : step.type)) ?? null;

// Routes leave out the starting tile. A teleport adds no step of its own: walking onto 100001
// already ends the route to 20010.
it.each([
  ['the shortest route', 90_009, 90_028, [90_008, 90_007, 90_016, 90_017, 90_026, 90_027, 90_028]],
  ['a route without a detour', 90_015, 90_028, [90_016, 90_017, 90_026, 90_027, 90_028]],
  ['an empty route from a tile to itself', 12_345, 12_345, []],
  ['no route to an unknown tile', 90_001, 12_345, null],
  ['a route through a teleport', 100_005, 20_010, [100_003, 100_002, 100_001]],
  ['no route that ends on a teleport, because nobody can stay there', 100_005, 100_001, null],
  ['a route by ship', 90_024, 40_038, [90_030, 90_029, 'npcTravel']],
  ['the way back by ship', 40_038, 90_029, ['npcTravel']],
])('finds %s', (_, from, to, route) => expect(tilesOf(findTravelRoute(from, to))).toEqual(route));

test('a route only uses allowed connections', () => {
  const checked: unknown[] = [];
  const route = findTravelRoute(90_024, 40_038, {
    canUseTravel(step, from) {
      checked.push([step, from]);
      return false;
    },
  });
  const captain = resolve(NpcConfigService).cfgById(100_007_000);
  // The callback is asked once, for the ship at 90029, and not for walking steps. Its refusal
  // leaves no other route.
  expect([route, checked]).toEqual([
    null,
    [[{ type: 'npcTravel', menuId: captain.menus[0]!.id, npcId: captain.npcId, to: 40_038 }, 90_029]],
  ]);
  expect(findTravelRoute(90_009, 90_028, { canTraverseStepTile: (tile) => tile !== 90_026 })).toBeNull();
});
