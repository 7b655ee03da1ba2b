import { runInAction } from 'mobx';
import { observed } from '@/core/observed';
import { MapIds, WORLD_REGION_ID } from './map-ids';
import { MapViewStore } from './map-view-store';

/** The world, and the maps of the regions in it, to look at. Each opening of the world map has one of its own. */
export class WorldMapStore extends MapViewStore {
  /** The region whose map is looked at; null: the whole world. */
  previewId: number | null = null;
  /** On which region the world is centred. */
  private centreId: number;

  constructor(private readonly playerTileId: number) {
    super({ eager: false });
    observed(this, 'previewId');
    this.centreId = MapIds.toRegionCfgId(playerTileId);
  }

  /** Opens the world. By then the codex has loaded, so regions where the player has not been are dark at once. */
  enter() {
    return this.returnToOverview();
  }

  async enterRegionPreview(regionId: number) {
    runInAction(() => {
      this.previewId = this.centreId = regionId;
      this.tileId = MapIds.regionEntryTileId(regionId);
    });
    await this.loadMapData(regionId);
  }

  async returnToOverview() {
    runInAction(() => (this.previewId = null));
    await this.loadMapData(WORLD_REGION_ID);
  }

  /** What is looked at stands in the middle; what is highlighted is where the player is. */
  override async focusOnCurrent() {
    const placeId = this.resolveFocusTileId();
    if (placeId !== null) await this.focusOnTile(placeId, 0, false);
    this.clearTileFocus();
    const { playerTileId } = this;
    this.updateFocus(this.previewId === null ? MapIds.toRegionCfgId(playerTileId) : playerTileId, true);
  }

  protected override resolveFocusTileId() {
    return this.previewId === null ? this.centreId : super.resolveFocusTileId();
  }
}
