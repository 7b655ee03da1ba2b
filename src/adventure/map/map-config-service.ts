/*
 * Supplies the graphs of maps and the configuration of tiles. The world map comes from
 * `createWorldGrid`, while any other region id first becomes a table key, such as 9 for 1009.
 */
import { WORLD_REGION_ID, fromRegionId } from './map-ids';
import { type MapGraphCfg, MapGraphConfigTable, createWorldGrid } from './tables/map-graphs';
import { TileConfigTable } from './tables/tile-table';

export class MapConfigService {
  private readonly tiles = new TileConfigTable();
  private readonly graphs = new MapGraphConfigTable();

  /** Returns null for regions without a map. */
  graphCfg(regionId: number): MapGraphCfg | null {
    if (regionId === WORLD_REGION_ID) return createWorldGrid();
    return this.graphs.tryCfg(fromRegionId(regionId)) ?? null;
  }
  tileCfg(tileId: number) {
    return this.tiles.cfg(tileId);
  }
  allTileCfgs() {
    return this.tiles.cfgs;
  }
}
