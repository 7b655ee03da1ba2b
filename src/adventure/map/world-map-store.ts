import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import { MapIds, WORLD_REGION_ID } from './map-ids';
import { MapViewStore } from './map-view-store';

/** The world map while it's open. Each time it opens, it gets a new store. */
export class WorldMapStore extends MapViewStore {
  /** The region whose map is shown, or null for the world map. */
  previewId: number | null = null;
  /** The region on which the world map is centered. */
  private centerId: number;

  constructor(private readonly playerTileId: number) {
    super({ eager: false });
    makeFieldsObservable(this, 'previewId');
    this.centerId = MapIds.toRegionCfgId(playerTileId);
  }

  enter() {
    return this.returnToOverview();
  }

  async enterRegionPreview(regionId: number) {
    runInAction(() => {
      this.previewId = this.centerId = regionId;
      this.tileId = MapIds.regionEntryTileId(regionId);
    });
    await this.loadMapData(regionId);
  }

  async returnToOverview() {
    runInAction(() => (this.previewId = null));
    await this.loadMapData(WORLD_REGION_ID);
  }

  override async focusOnCurrent() {
    const placeId = this.resolveFocusTileId();
    if (placeId !== null) await this.focusOnTile(placeId, 0, false);
    this.clearTileFocus();
    // Highlight the place of the player's character, even if another place is centered.
    const { playerTileId } = this;
    this.updateFocus(this.previewId === null ? MapIds.toRegionCfgId(playerTileId) : playerTileId, true);
  }

  protected override resolveFocusTileId() {
    return this.previewId === null ? this.centerId : super.resolveFocusTileId();
  }
}
