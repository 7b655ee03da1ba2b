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

/** Brings the player's character to places and people. */
export const AdventureService = {
  canWalkTo: (tileId: number) => adventureMapStore.canWalkTo(tileId),
  /** Returns when the walk has ended, wherever that is. */
  walkTo: (tileId: number) => adventureMapStore.walkToTile(tileId),
  stopAutoWalk: () => adventureMapStore.stopAutoWalk(),

  /** One step. Once it returns, the map shows the new tile. */
  async move(tileId: number) {
    await perform(MapMoveRequest.create({ tileId }), MapMoveResponse, 'none', {
      repeatable: true,
      errorHandler: ignoreError(ErrorCode.BAD_REQUEST),
      onFailure({ code }) {
        // The character stands elsewhere than the map shows.
        if (code === ErrorCode.BAD_REQUEST) adventureMapStore.reload();
      },
    });
  },

  /** The ids of the others on the player's tile. */
  async players(): Promise<string[]> {
    const response = await sendRequest(MapPlayersRequest.create({}), MapPlayersResponse);
    const others = (response?.playerIds ?? []).filter((id) => id !== playerStore.id);
    if (others.length) playerCache.getPlayers(others);
    return others;
  },

  /** Where a character stands just now; null when it is nowhere to be seen. */
  resolveNpcTile: (npcCfgId: number) => presentTiles(npcCfgId)[0] ?? null,
  resolveWalkableNpcTile: (npcCfgId: number) =>
    presentTiles(npcCfgId).find((tileId) => adventureMapStore.canWalkTo(tileId)) ?? null,

  /** From anywhere in the game. True when the character has set out; it has arrived by then. */
  async goToNpc(npcCfgId: number): Promise<boolean> {
    if (await ensureAdventureUnlocked()) return false;
    const tileId = AdventureService.resolveWalkableNpcTile(npcCfgId);
    if (tileId !== null) {
      await eventBus.emit('navigateTo', ROUTES.TAB_ADVENTURE);
      await adventureMapStore.walkToTile(tileId);
      return true;
    }
    const seenOn = AdventureService.resolveNpcTile(npcCfgId);
    if (seenOn !== null && !resolve(MapOpenConfig).isOpen(MapIds.toRegionCfgId(seenOn)))
      await eventBus.emit('error', ErrorCode.REGION_NOT_OPEN);
    return false;
  },

  /** Also true for a character before whom the player stands already. */
  async meetNpc(npcCfgId: number): Promise<boolean> {
    return presentTiles(npcCfgId).includes(characterStore.tileId) || AdventureService.goToNpc(npcCfgId);
  },
};
