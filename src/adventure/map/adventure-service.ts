import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { sendRequest, perform } from '@/core/requests';
import { ROUTES } from '@/core/routes';
import { ignoreError } from '@/net/ignore-error';
import { characterStore } from '@/player/character/character-store';
import { playerStore } from '@/player/player-store';
import { ErrorCode } from '@/proto-enums';
import { conditionStore } from '@/rules/condition-store';
import { playerCache } from '@/social/player/player-cache';
import { NpcConfigService } from '../npc/npc-table';
import { adventureMapStore } from './adventure-map-store';
import { ensureAdventureUnlocked } from './adventure-unlocked';
import { MapIds } from './map-ids';
import { MapMoveRequest, MapMoveResponse, MapPlayersRequest, MapPlayersResponse } from './messages';
import { MapOpenConfig } from './tables/open-regions';

const presentTiles = (npcCfgId: number) =>
  resolve(NpcConfigService)
    .cfgs(npcCfgId)
    .filter(({ cond }) => conditionStore.satisfy(cond))
    .map(({ tileId }) => tileId);

export const AdventureService = {
  canWalkTo: (tileId: number) => adventureMapStore.canWalkTo(tileId),
  /** Resolves when the walk has ended, even if the character didn't reach the tile. */
  walkTo: (tileId: number) => adventureMapStore.walkToTile(tileId),
  stopAutoWalk: () => adventureMapStore.stopAutoWalk(),

  /** Moves one step. Resolves when the map shows the new tile. */
  async move(tileId: number) {
    await perform(MapMoveRequest.create({ tileId }), MapMoveResponse, 'none', {
      repeatable: true,
      errorHandler: ignoreError(ErrorCode.BAD_REQUEST),
      onFailure({ code }) {
        // BAD_REQUEST means that the map shows the character on the wrong tile.
        if (code === ErrorCode.BAD_REQUEST) adventureMapStore.reload();
      },
    });
  },

  /** Returns the ids of the other players on the current tile. */
  async players(): Promise<string[]> {
    const response = await sendRequest(MapPlayersRequest.create({}), MapPlayersResponse);
    const others = (response?.playerIds ?? []).filter((id) => id !== playerStore.id);
    if (others.length) playerCache.getPlayers(others);
    return others;
  },

  resolveNpcTile: (npcCfgId: number) => presentTiles(npcCfgId)[0] ?? null,
  resolveWalkableNpcTile: (npcCfgId: number) =>
    presentTiles(npcCfgId).find((tileId) => adventureMapStore.canWalkTo(tileId)) ?? null,

  /** Resolves when the walk has ended. Returns false if the player can't walk there. */
  async goToNpc(npcCfgId: number): Promise<boolean> {
    if (await ensureAdventureUnlocked()) return false;
    const tileId = AdventureService.resolveWalkableNpcTile(npcCfgId);
    if (tileId !== null) {
      await eventBus.emit('navigateTo', ROUTES.TAB_ADVENTURE);
      await adventureMapStore.walkToTile(tileId);
      return true;
    }
    const npcTileId = AdventureService.resolveNpcTile(npcCfgId);
    if (npcTileId !== null && !resolve(MapOpenConfig).isOpen(MapIds.toRegionCfgId(npcTileId)))
      await eventBus.emit('error', ErrorCode.REGION_NOT_OPEN);
    return false;
  },

  /** Like `goToNpc`, but also returns true if the NPC is on the player's tile. */
  async meetNpc(npcCfgId: number): Promise<boolean> {
    return presentTiles(npcCfgId).includes(characterStore.tileId) || AdventureService.goToNpc(npcCfgId);
  },
};
