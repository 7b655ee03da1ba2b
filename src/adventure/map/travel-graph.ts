import { resolve } from '@/core/container';
import { MenuType } from '@/proto-enums';
import { NpcConfigService } from '../npc/npc-table';
import { MapConfigService } from './map-config-service';
import { REGION_MAP_IDS, isGraphPlaceId } from './map-ids';
import type { MenuCfg } from './menu-cfg';
import { MenuHelper } from './menu-helper';
import { EMPTY, type MapGraphCfg } from './tables/map-graphs';

/** A trip to a distant tile. The player starts it in the menu of a tile or an NPC. */
export type Journey =
  | { type: 'tileTravel'; menuId: number }
  | { type: 'npcTravel'; menuId: number; npcId: number };
/**
 * Either a step to a neighboring tile (`stepTileId`) or a journey, for example by ship. If the neighboring tile is a
 * teleport, the step ends on another tile.
 */
type Step = { type: 'graph'; stepTileId: number } | Journey;

/** `to` is the tile where the step ends. */
export type RouteStep = Step & { to: number };

/** All steps. The first key is the tile where a step starts, the second key the tile where it ends. */
type TravelGraph = ReadonlyMap<number, ReadonlyMap<number, RouteStep>>;

/** Up, right, down, left. */
const GRID_STEP_DIRECTIONS = [
  [0, -1],
  [1, 0],
  [0, 1],
  [-1, 0],
] as const;

function createTravelGraph(): TravelGraph {
  const maps = resolve(MapConfigService);
  const nodes = new Map<number, Map<number, RouteStep>>();
  const getOrCreateLinks = (tileId: number) => {
    const links = nodes.get(tileId) ?? new Map<number, RouteStep>();
    nodes.set(tileId, links);
    return links;
  };
  /** Adds a step between two tiles. If several steps connect the same tiles, the first one is used. */
  const link = (from: number, to: number, step: Step) => {
    getOrCreateLinks(to);
    const links = getOrCreateLinks(from);
    if (!links.has(to)) links.set(to, { ...step, to });
  };

  const linkGrid = ({ graph }: MapGraphCfg) =>
    graph.forEach((row, y) =>
      row.forEach((tileId, x) => {
        if (!isGraphPlaceId(tileId)) return;
        getOrCreateLinks(tileId);
        for (const [dx, dy] of GRID_STEP_DIRECTIONS) {
          const between = graph[y + dy]?.[x + dx] ?? EMPTY;
          const stepTileId = graph[y + 2 * dy]?.[x + 2 * dx] ?? EMPTY;
          if (between === EMPTY || !isGraphPlaceId(stepTileId)) continue;
          const target = MenuHelper.findMoveToTileId(maps.tileCfg(stepTileId)) ?? stepTileId;
          link(tileId, target, { type: 'graph', stepTileId });
        }
      }),
    );
  const linkMenus = (tileId: number, menus: readonly MenuCfg[], toJourney: (menuId: number) => Journey) => {
    getOrCreateLinks(tileId);
    for (const menu of menus) {
      const target = menu.type === MenuType.travel ? MenuHelper.findMoveToTileId(menu) : null;
      if (target !== null) link(tileId, target, toJourney(menu.id));
    }
  };

  for (const regionId of REGION_MAP_IDS) {
    const grid = maps.graphCfg(regionId);
    if (grid) linkGrid(grid);
  }
  for (const { id, menus } of maps.allTileCfgs())
    linkMenus(id, menus, (menuId) => ({ type: 'tileTravel', menuId }));
  for (const { tileId, menus, npcId } of resolve(NpcConfigService).allNpcCfgs())
    linkMenus(tileId, menus, (menuId) => ({ type: 'npcTravel', menuId, npcId }));
  return nodes;
}

let travelGraph: TravelGraph | undefined;
/** Contains all steps between tiles, including those that the player can't take now. */
export const getTravelGraph = () => (travelGraph ??= createTravelGraph());

type Reached = Map<number, { from: number; step: RouteStep } | null>;

export interface RouteOptions {
  canTraverseStepTile?: (tileId: number) => boolean;
  canUseTravel?: (journey: Journey, fromTileId: number) => boolean;
}

/** Returns the route with the fewest steps, or null. */
export function findTravelRoute(from: number, to: number, options: RouteOptions = {}): RouteStep[] | null {
  const { canTraverseStepTile = () => true, canUseTravel = () => true } = options;
  if (from === to) return [];
  const graph = getTravelGraph();
  if (!graph.has(to)) return null;

  /** How each tile was reached. The loop also visits the tiles that are added while it runs. */
  const reached: Reached = new Map([[from, null]]);
  for (const tileId of reached.keys()) {
    for (const [next, step] of graph.get(tileId) ?? []) {
      if (reached.has(next)) continue;
      const open = step.type === 'graph' ? canTraverseStepTile(step.stepTileId) : canUseTravel(step, tileId);
      if (!open) continue;
      reached.set(next, { from: tileId, step });
      if (next === to) return trace(reached, to);
    }
  }
  return null;
}

function trace(reached: Reached, to: number) {
  const route: RouteStep[] = [];
  for (let last = reached.get(to); last; last = reached.get(last.from)) route.unshift(last.step);
  return route;
}
