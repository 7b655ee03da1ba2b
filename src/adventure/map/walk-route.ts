/*
 * Finds a route that the player's character can take right now. The search itself is in
 * `findTravelRoute`; this code supplies the checks that reject closed tiles and unavailable
 * journeys.
 */
import { resolve } from '@/core/container';
import { characterStore } from '@/player/character/character-store';
import { MenuType } from '@/proto-enums';
import { conditionStore } from '@/rules/condition-store';
import { NpcConfigService } from '../npc/npc-table';
import { MapConfigService } from './map-config-service';
import { MenuHelper } from './menu-helper';
import { type Journey, type RouteOptions, type RouteStep, findTravelRoute } from './travel-graph';

export const canEnterTile = (tileId: number) =>
  conditionStore.satisfy(resolve(MapConfigService).tileCfg(tileId).cond);

/**
 * The travel graph also contains journeys that are unavailable now, so the NPC's presence, the
 * menu's visibility and its execution condition are all checked here.
 */
function canUseTravel(journey: Journey, fromTileId: number) {
  const npc = journey.type === 'npcTravel' ? resolve(NpcConfigService).tryCfgById(journey.npcId) : undefined;
  const owner = npc ?? resolve(MapConfigService).tileCfg(fromTileId);
  const menu = MenuHelper.findMenu(owner.menus, journey.menuId);
  return (
    menu?.type === MenuType.travel &&
    [npc?.cond, menu.visible, MenuHelper.getExecCond(menu)].every((cond) => conditionStore.satisfy(cond))
  );
}

const ONLY_OPEN: RouteOptions = { canTraverseStepTile: canEnterTile, canUseTravel };

/** Returns null if the character can't walk there now. */
export function findWalk(tileId: number): RouteStep[] | null {
  const start = characterStore.tileId;
  // The target needs its own check, because the search only tests the neighboring tile of a grid
  // step, not the tile where a teleport or journey ends.
  if (!start || start === tileId || !canEnterTile(tileId)) return null;
  return findTravelRoute(start, tileId, ONLY_OPEN);
}
