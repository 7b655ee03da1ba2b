import { runInAction } from 'mobx';
import { CmdMoveToResultPb } from '@/alias/cmd-results';
import { resolve } from '@/core/container';
import { logger } from '@/core/logger';
import { makeFieldsObservable } from '@/core/observable-fields';
import { registerStore } from '@/core/store-tiers';
import { SECOND_MS } from '@/core/time-units';
import { ignoreError } from '@/net/ignore-error';
import { listenPush } from '@/net/listen-push';
import { characterStore } from '@/player/character/character-store';
import { ErrorCode, FeatureType } from '@/proto-enums';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { npcKillTimeStore } from '../npc/npc-kill-times';
import { stopAutoWalkForAcceptableQuest } from '../quest/stop-auto-walk';
import { AdventureService } from './adventure-service';
import { MapConfigService } from './map-config-service';
import type { MapGridCell } from './map-grid';
import { MapIds } from './map-ids';
import { MapViewStore } from './map-view-store';
import { MenuService } from './menu-service';
import {
  MapDataRequest,
  MapDataResponse,
  MapEnterMessage,
  MapLeaveMessage,
  MapNpcUpdateMessage,
  type TileDataPb,
  type TileNpcPb,
} from './messages';
import { npcsOnTile } from './npcs-on-tile';
import { HORIZONTAL_LINK, VERTICAL_LINK } from './tables/map-graphs';
import type { RouteStep } from './travel-graph';
import { canEnterTile, findWalk } from './walk-route';

/** On a crowded tile, several players can enter every second, and the list contains all of them. */
const PLAYERS_RELOAD_DELAY_MS = 2 * SECOND_MS;

/** The map around the player's character, and who else is on its tile. */
export class AdventureMapStore extends MapViewStore {
  /** Whether the character is walking a route of several steps. */
  autoWalking = false;
  /** Whether the player has stopped the walk. The walk then ends after the current step. */
  autoWalkCancelled = false;
  /** Number of players on the current tile. Includes the player's own character. */
  playerCount = 0;
  /** Ids of the other players on the current tile. */
  players: readonly string[] = [];
  private playersTimer?: ReturnType<typeof setTimeout>;

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.adventure), optional: true });
    makeFieldsObservable(this, 'autoWalking', 'autoWalkCancelled', 'playerCount', 'players');
  }

  get npcList() {
    return this.tileId === null ? [] : npcsOnTile(this.tileId);
  }

  protected override onInitialize() {
    return [
      this.onResults(async (results) => {
        for (const result of results)
          if (result instanceof CmdMoveToResultPb && result.data) await this.onMoveTo(result.data);
      }),
      listenPush(MapEnterMessage, ({ tileId, playerCount }) => {
        if (tileId !== this.tileId) return;
        this.setPlayerCount(playerCount ?? 0);
        this.playersTimer ??= setTimeout(() => {
          this.playersTimer = undefined;
          void this.syncTilePlayers();
        }, PLAYERS_RELOAD_DELAY_MS);
      }),
      listenPush(MapLeaveMessage, ({ tileId, playerCount, playerId }) => {
        if (tileId !== this.tileId) return;
        this.setPlayerCount(playerCount ?? 0);
        this.removePlayer(playerId ?? '');
      }),
      listenPush(MapNpcUpdateMessage, ({ npcs }) => this.updateNpcs(npcs ?? [])),
    ];
  }

  protected override async onFetchData() {
    const { data } = await this.sendRequest(MapDataRequest.create({}), MapDataResponse, {
      errorHandler: ignoreError(ErrorCode.LEVEL_BELOW_REQUIREMENT),
    });
    if (data) await this.moveAndInitData(data);
  }

  protected override onDispose() {
    super.onDispose();
    clearTimeout(this.playersTimer);
    this.playersTimer = undefined;
    this.autoWalking = this.autoWalkCancelled = false;
    this.playerCount = 0;
    this.players = [];
  }

  private async onMoveTo(data: TileDataPb) {
    const tileId = data.tileId!;
    const leavesMap = this.tileId !== null && MapIds.toRegionCfgId(tileId) !== this.mapId;
    if (!leavesMap) await this.focusOnTile(tileId, characterStore.getMoveDelay());
    // The player might have signed out during the animation.
    if (!this.initialized) return;
    // During the animation, a newer result might have moved the character to another tile, which the map already shows.
    if (tileId !== characterStore.tileId) return this.focusOnCurrent();
    await this.moveToTile(tileId);
    this.initData(data);
  }

  async moveAndInitData(data: TileDataPb) {
    characterStore.setTileId(data.tileId!);
    await this.moveToTile(data.tileId!);
    this.initData(data);
    await this.focusOnCurrent();
  }

  /** Updates who is on the current tile. */
  initData({ playerCount, npcs }: TileDataPb) {
    this.setPlayerCount(playerCount ?? 0);
    if (this.playerCount > 1) void this.syncTilePlayers();
    else this.setPlayers([]);
    this.updateNpcs(npcs ?? []);
  }

  updateNpcs(npcs: readonly TileNpcPb[]) {
    const { npcIds } = resolve(MapConfigService).tileCfg(this.tileId ?? 0);
    for (const { id, killedAt } of npcs)
      if (killedAt && npcIds.includes(id!)) npcKillTimeStore.setKillTime(id!, killedAt);
  }

  async syncTilePlayers() {
    const { tileId } = this;
    try {
      const players = await AdventureService.players();
      // The character might have moved to another tile during the request.
      if (tileId === this.tileId) this.setPlayers(players);
    } catch (error) {
      // The map works without the other players.
      logger.warn('Could not load the players on a tile', error);
    }
  }
  private setPlayers(players: readonly string[]) {
    runInAction(() => (this.players = players));
  }
  removePlayer(playerId: string) {
    if (this.players.includes(playerId)) this.setPlayers(this.players.filter((id) => id !== playerId));
  }
  setPlayerCount(count: number) {
    runInAction(() => (this.playerCount = count));
  }
  setMoving(moving: boolean) {
    runInAction(() => (this.moving = moving));
  }

  /** Whether a link connects the tile with the current one. The link is the grid cell between the two tiles. */
  canMoveTo({ gid, x, y }: MapGridCell) {
    const current = this.currentTile();
    if (!current || MapIds.toRegionCfgId(gid) !== this.mapId) return false;
    const [right, down] = [x - current.x, y - current.y];
    const link = this.calcTileData(current.x + right / 2, current.y + down / 2)?.gid;
    if (Math.abs(right) === 2 && !down) return link === HORIZONTAL_LINK;
    return Math.abs(down) === 2 && !right && link === VERTICAL_LINK;
  }

  /** Moves one step. Resolves when the map shows the new tile. */
  async move(tileId: number) {
    if (this.mapPanDragged || this.moving || this.mapId === null || !canEnterTile(tileId)) return;
    this.setMoving(true);
    try {
      await AdventureService.move(tileId);
    } finally {
      this.setMoving(false);
    }
  }

  canWalkTo(tileId: number) {
    return !this.moving && !!findWalk(tileId)?.length;
  }

  async walkToTile(tileId: number) {
    const route = this.moving ? null : findWalk(tileId);
    if (!route?.length) return;
    this.setWalking(true);
    try {
      for (const step of route) {
        await takeStep(step);
        // The character is still on the previous tile if the server has refused the step.
        if (this.autoWalkCancelled || characterStore.tileId !== step.to) return;
        if (step.to !== tileId && stopAutoWalkForAcceptableQuest(step.to)) return;
      }
    } finally {
      this.setWalking(false);
    }
  }

  private setWalking(walking: boolean) {
    runInAction(() => {
      this.autoWalking = this.moving = walking;
      this.autoWalkCancelled = false;
    });
  }

  /** The walk ends after the current step. */
  stopAutoWalk() {
    runInAction(() => (this.autoWalkCancelled = true));
  }
}

function takeStep(step: RouteStep): Promise<unknown> {
  if (step.type === 'graph') return AdventureService.move(step.stepTileId);
  if (step.type === 'tileTravel') return MenuService.tileInteract(step.menuId);
  return MenuService.npcInteract(step.npcId, step.menuId);
}

export const adventureMapStore = registerStore('adventureMapStore', new AdventureMapStore());
