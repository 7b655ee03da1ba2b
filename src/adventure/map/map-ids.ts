import type { Translator } from '@/i18n-shared';

/**
 * Maps have an index from 1 on, under which they are numbered as regions. Tiles carry the index of their map and a
 * number from 1 on: tile 90003 lies in region 1009.
 */
const REGION_ID_BASE = 1000;
const TILES_PER_MAP = 10_000;
const LAST_MAP = 58;

export const toRegionId = (mapIndex: number) => REGION_ID_BASE + mapIndex;
export const fromRegionId = (regionId: number) => regionId - REGION_ID_BASE;

/** The map that shows the regions as places; it has no tiles. */
export const WORLD_REGION_ID = toRegionId(1);
export const REGION_MAP_IDS: readonly number[] = Array.from({ length: LAST_MAP - 1 }, (_, i) =>
  toRegionId(i + 2),
);

export const isWorldRegionMapId = (id: number) => id > WORLD_REGION_ID && id <= toRegionId(LAST_MAP);
/** Whether a cell of a grid is a place. Others are ground or links. */
export const isGraphPlaceId = (id: number) => id >= TILES_PER_MAP || isWorldRegionMapId(id);

/** Most tiles of the wider world have no name and go by their number. */
const getTileName = (t: Translator, tileId: number): string =>
  t.cfg.tile[tileId]?.name || String(tileId % TILES_PER_MAP);
const getMapName = (t: Translator, regionId: number): string => t.cfg.map[regionId]?.name ?? '';

export const MapIds = {
  /** The region in which a tile lies. */
  toRegionCfgId: (tileId: number) => toRegionId(Math.floor(tileId / TILES_PER_MAP)),
  regionEntryTileId: (regionId: number) => fromRegionId(regionId) * TILES_PER_MAP + 1,
  isWorldRegionMapId,

  getMapName,
  getTileName,
  getTileDesc: (t: Translator, tileId: number): string => t.cfg.tile[tileId]?.desc ?? '',
  /** The name of a place on the map that shows it. */
  getGraphPlaceName: (t: Translator, placeId: number, mapId: number) =>
    mapId === WORLD_REGION_ID && isWorldRegionMapId(placeId)
      ? getMapName(t, placeId)
      : getTileName(t, placeId),
};
