import { runInAction } from 'mobx';
import { CmdMoveToResultPb } from '@/alias/cmd-results';
import { resolve } from '@/core/container';
import { logger } from '@/core/logger';
import { observed } from '@/core/observed';
import { registerStore } from '@/core/store-tiers';
import { ignoreError } from '@/net/ignore-error';
import { listenPush } from '@/net/listen-push';
import { characterStore } from '@/player/character/character-store';
import { ErrorCode, FeatureType } from '@/proto-enums';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { npcKillTimeStore } from '../npc/npc-kill-times';
import { stopAutoWalkForAcceptableQuest } from '../quest/passing-quests';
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
import { presentNpcs } from './present-npcs';
import { HORIZONTAL_LINK, VERTICAL_LINK } from './tables/map-graphs';
import type { RouteStep } from './travel-graph';
import { canEnterTile, findWalk } from './walk-route';

/** The player's character on the map, and those who are where it is. */
export class AdventureMapStore extends MapViewStore {
  /** The character walks a route by itself. */
  autoWalking = false;
  /** The player wants it to stop. */
  autoWalkCancelled = false;
  /** On the current tile, the player included. */
  playerCount = 0;
  /** The ids of the others on the current tile. */
  players: readonly string[] = [];

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.adventure), optional: true });
    observed(this, 'autoWalking', 'autoWalkCancelled', 'playerCount', 'players');
  }

  /** The characters on the current tile. */
  get npcList() {
    return this.tileId === null ? [] : presentNpcs(this.tileId);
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
        void this.syncTilePlayers();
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
    this.autoWalking = this.autoWalkCancelled = false;
    this.playerCount = 0;
    this.players = [];
  }

  private async onMoveTo(data: TileDataPb) {
    const tileId = data.tileId!;
    const leavesMap = this.tileId !== null && MapIds.toRegionCfgId(tileId) !== this.mapId;
    if (!leavesMap) await this.focusOnTile(tileId, characterStore.getMoveDelay());
    // The player may have signed out on the way.
    if (!this.initialized) return;
    await this.moveToTile(tileId);
    this.initData(data);
  }

  async moveAndInitData(data: TileDataPb) {
    characterStore.setTileId(data.tileId!);
    await this.moveToTile(data.tileId!);
    this.initData(data);
    await this.focusOnCurrent();
  }

  /** Takes over who is on the tile. */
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
      // The character may have gone on meanwhile.
      if (tileId === this.tileId) this.setPlayers(players);
    } catch (error) {
      // The game starts without them.
      logger.warn('The players of a place did not come', error);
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

  /** Whether a cell is one step away. */
  canMoveTo({ gid, x, y }: MapGridCell) {
    const current = this.currentTile();
    if (!current || MapIds.toRegionCfgId(gid) !== this.mapId) return false;
    const [right, down] = [x - current.x, y - current.y];
    const link = this.calcTileData(current.x + right / 2, current.y + down / 2)?.gid;
    if (Math.abs(right) === 2 && !down) return link === HORIZONTAL_LINK;
    return Math.abs(down) === 2 && !right && link === VERTICAL_LINK;
  }

  /** One step; when it returns, the view has arrived. */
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
        // A step that was refused, or led elsewhere, leaves the route.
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

  /** The step under way is still finished. */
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
