import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { sleep } from '@/core/timing';
import { MapConfigService } from './map-config-service';
import { type MapGrid, type MapGridCell, buildMapGrid } from './map-grid';
import { MapIds, WORLD_REGION_ID, isGraphPlaceId } from './map-ids';
import type { MapMover, MapPosition } from './map-pan';

const NO_GRID: MapGrid = { tiles: [], tileMap: new Map() };

/**
 * The height of a map row in px, before zooming, is between these limits. Maps with many rows have higher ones, but all
 * current maps use the minimum.
 */
const MIN_UNIT = 28;
const MAX_UNIT = 56;
/** Enlarges the world map, so that the long names of the regions fit. */
const WORLD_ZOOM = 1.25;
const mapBaseSize = (rows: number) => Math.min(MAX_UNIT, Math.max(MIN_UNIT, rows / 8.2));

/** Space around a map, as a share of its pane. */
const MARGIN = 0.4;
/** About one frame. */
const MAP_PAN_STEP_MS = 16;

interface Pane {
  height: number;
  width: number;
  /** The size of the user interface that the player has chosen. 1 is the default. */
  scale: number;
}

/** A map on the screen: its grid, its position and what is highlighted. */
export abstract class MapViewStore extends FeatureModule {
  /** The region whose map is shown. */
  mapId: number | null = null;
  /** The tile of the player's character. In `WorldMapStore`: the entry tile of the region that the player looks at. */
  tileId: number | null = null;
  /** Size of the map in rows and columns. */
  height = 0;
  width = 0;
  private grid = NO_GRID;
  private pane: Pane = { height: 0, width: 0, scale: 1 };
  /** The offset of the map on the screen, in px. Updated only at the end of a drag or an animation. */
  focus: MapPosition | null = null;
  /** The last touch has dragged the map, so its click must be ignored. */
  mapPanDragged = false;
  /** Whether the character is moving to another tile. */
  moving = false;
  private mapMover?: MapMover;

  constructor(...options: ConstructorParameters<typeof FeatureModule>) {
    super(...options);
    makeFieldsObservable(
      this,
      'mapId',
      'tileId',
      'height',
      'width',
      'focus',
      'mapPanDragged',
      'moving',
      'grid',
      'pane',
    );
  }

  protected override onDispose() {
    this.mapId = this.tileId = this.focus = null;
    this.height = this.width = 0;
    this.grid = NO_GRID;
    this.pane = { height: 0, width: 0, scale: 1 };
    this.mapPanDragged = this.moving = false;
  }

  get tiles() {
    return this.grid.tiles;
  }
  get tileMap() {
    return this.grid.tileMap;
  }

  /** The length of a map unit in px. A tile is 3 units wide and 1 unit high. */
  get baseSize() {
    if (this.mapId === null) return 0;
    const zoom = this.mapId === WORLD_REGION_ID ? WORLD_ZOOM : 1;
    return mapBaseSize(this.height) * this.pane.scale * zoom;
  }

  /** The size of the layer that contains the map. Null until the map and the size of its pane are known. */
  get mapStyle() {
    const { height, width } = this.pane;
    if (!this.baseSize || !height || !width) return null;
    const [paddingTop, paddingLeft] = [height * MARGIN, width * MARGIN];
    return {
      height: this.baseSize * this.height + 2 * paddingTop,
      width: this.baseSize * (2 * this.width + 1) + 2 * paddingLeft,
      paddingTop,
      paddingBottom: paddingTop,
      paddingLeft,
      paddingRight: paddingLeft,
    };
  }

  /** Limits for the position of the layer. A layer that is smaller than its pane can't move. */
  get dragBounds() {
    const { mapStyle, pane } = this;
    if (!mapStyle) return null;
    return {
      left: Math.min(0, pane.width - mapStyle.width),
      right: 0,
      top: Math.min(0, pane.height - mapStyle.height),
      bottom: 0,
    };
  }

  /** Call this when the size of the map's pane changes. */
  updateMapStyle(height: number, width: number, scale = 1) {
    if (height > 0 && width > 0) runInAction(() => (this.pane = { height, width, scale }));
  }
  setFocus(focus: MapPosition) {
    runInAction(() => (this.focus = focus));
  }
  setMapPanDragged(dragged: boolean) {
    runInAction(() => (this.mapPanDragged = dragged));
  }

  /** Returns a function that removes the mover. */
  setMapMover(mapMover: MapMover) {
    this.mapMover = mapMover;
    return () => {
      if (this.mapMover === mapMover) this.mapMover = undefined;
    };
  }

  currentTile() {
    return this.tileId === null ? undefined : this.tileMap.get(this.tileId);
  }
  calcTileData(column: number, row: number): MapGridCell | undefined {
    return this.tiles[row]?.[column];
  }

  /** Does nothing for a region without a map. */
  async loadMapData(regionId: number) {
    const cfg = resolve(MapConfigService).graphCfg(regionId);
    if (!cfg) return;
    runInAction(() => {
      this.mapId = regionId;
      this.width = cfg.width;
      this.height = cfg.height;
      this.grid = buildMapGrid(cfg.graph);
    });
    await this.focusOnCurrent();
  }

  /** Sets `tileId`, and loads the map of its region if necessary. */
  async moveToTile(tileId: number, highlight = true) {
    if (tileId > 0 && tileId === this.tileId) return;
    if (this.tileId !== null) this.updateFocus(this.tileId, false);
    runInAction(() => (this.tileId = tileId));
    const regionId = MapIds.toRegionCfgId(tileId);
    if (regionId !== this.mapId) await this.loadMapData(regionId);
    if (highlight) this.updateFocus(tileId, true);
  }

  async focusOnCurrent() {
    const tileId = this.resolveFocusTileId();
    if (tileId !== null) await this.focusOnTile(tileId);
  }

  /** The current tile, or the first tile if the map doesn't contain the current one. */
  protected resolveFocusTileId(): number | null {
    if (this.tileId === null) return null;
    if (this.tileMap.has(this.tileId)) return this.tileId;
    const places = [...this.tileMap.keys()].filter(isGraphPlaceId);
    return places.length ? Math.min(...places) : null;
  }

  /** Centers a tile. If the character is moving to the tile, `duration` is how long the move takes, in ms. */
  async focusOnTile(tileId: number, duration = 0, highlight = true) {
    const cell = this.tileMap.get(tileId);
    if (!cell) return;
    const from = this.currentTile();
    const target = this.panPosition(cell);
    if (!from || duration < MAP_PAN_STEP_MS) {
      this.setFocus(target);
      if (!highlight) return;
      this.clearTileFocus();
    } else {
      await this.moveToTile(tileId, false);
      cell.setFocus(true);
      await this.pan(target, duration);
      this.setFocus(target);
    }
    this.updateFocus(tileId, true);
  }

  private panPosition({ x, y }: MapGridCell): MapPosition {
    return { x: -x * this.baseSize * 2, y: -y * this.baseSize };
  }

  /**
   * Moves the map gradually. Each step starts from the current position, because the player can drag the map during the
   * animation. Slow devices skip steps. The caller does the last step.
   */
  private async pan(target: MapPosition, duration: number) {
    const steps = Math.floor(duration / MAP_PAN_STEP_MS);
    const startedAt = performance.now();
    for (let step = 1, done = 0; step < steps;) {
      this.mapMover?.moveTowards(target, (step - done) / (steps - done));
      done = step;
      await sleep(MAP_PAN_STEP_MS);
      step = Math.max(step, Math.floor((performance.now() - startedAt) / MAP_PAN_STEP_MS)) + 1;
    }
  }

  /** Highlights a place and its connections to the neighboring places, or removes the highlight. */
  updateFocus(placeId: number, focus: boolean) {
    const cell = this.tileMap.get(placeId);
    if (!cell) return;
    const { x, y } = cell;
    cell.setFocus(focus);
    for (const [column, row] of [
      [x, y + 1],
      [x + 1, y],
      [x, y - 1],
      [x - 1, y],
    ] as const)
      this.calcTileData(column, row)?.setFocus(focus);
  }
  clearTileFocus() {
    for (const [placeId, cell] of this.tileMap) if (cell.focus) this.updateFocus(placeId, false);
  }
}
