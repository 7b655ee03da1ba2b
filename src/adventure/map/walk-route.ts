import { resolve } from '@/core/container';
import { characterStore } from '@/player/character/character-store';
import { MenuType } from '@/proto-enums';
import { conditionStore } from '@/rules/condition-store';
import { NpcConfigService } from '../npc/npc-table';
import { MapConfigService } from './map-config-service';
import { MenuHelper } from './menu-helper';
import { type RouteOptions, type RouteStep, type TravelStep, findTravelRoute } from './travel-graph';

export const canEnterTile = (tileId: number) =>
  conditionStore.satisfy(resolve(MapConfigService).tileCfg(tileId).cond);

function canUseTravel(step: TravelStep, fromTileId: number) {
  const npc = step.type === 'npcTravel' ? resolve(NpcConfigService).tryCfgById(step.npcId) : undefined;
  const owner = npc ?? resolve(MapConfigService).tileCfg(fromTileId);
  const menu = MenuHelper.findMenu(owner.menus, step.menuId);
  return (
    menu?.type === MenuType.travel &&
    [npc?.cond, menu.visible, MenuHelper.getExecCond(menu)].every((cond) => conditionStore.satisfy(cond))
  );
}

const ONLY_OPEN: RouteOptions = { canTraverseStepTile: canEnterTile, canUseTravel };

/** Returns null if the character can't walk there now. */
export function findWalk(tileId: number): RouteStep[] | null {
  const start = characterStore.tileId;
  if (!start || start === tileId || !canEnterTile(tileId)) return null;
  return findTravelRoute(start, tileId, ONLY_OPEN);
}
