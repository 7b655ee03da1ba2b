import type { Translator } from '@/i18n-shared';

/** For example, map 9 has the region id 1009 and the tiles 90001, 90002 and so on. */
const REGION_ID_BASE = 1000;
const TILES_PER_MAP = 10_000;
const LAST_MAP = 58;

export const toRegionId = (mapIndex: number) => REGION_ID_BASE + mapIndex;
export const fromRegionId = (regionId: number) => regionId - REGION_ID_BASE;

/** The world map. It has no tiles and shows the regions as places. */
export const WORLD_REGION_ID = toRegionId(1);
export const REGION_MAP_IDS: readonly number[] = Array.from({ length: LAST_MAP - 1 }, (_, i) =>
  toRegionId(i + 2),
);

/** Whether the id belongs to a region. Returns false for the world map. */
export const isWorldRegionMapId = (id: number) => id > WORLD_REGION_ID && id <= toRegionId(LAST_MAP);
/** Whether a map cell with this id is a place (a tile or a region), not empty ground or a link between places. */
export const isGraphPlaceId = (id: number) => id >= TILES_PER_MAP || isWorldRegionMapId(id);

/** Tiles without a name show their number. */
const getTileName = (t: Translator, tileId: number): string =>
  t.cfg.tile[tileId]?.name || String(tileId % TILES_PER_MAP);
const getMapName = (t: Translator, regionId: number): string => t.cfg.map[regionId]?.name ?? '';

export const MapIds = {
  toRegionCfgId: (tileId: number) => toRegionId(Math.floor(tileId / TILES_PER_MAP)),
  regionEntryTileId: (regionId: number) => fromRegionId(regionId) * TILES_PER_MAP + 1,
  isWorldRegionMapId,

  getMapName,
  getTileName,
  getTileDesc: (t: Translator, tileId: number): string => t.cfg.tile[tileId]?.desc ?? '',
  getGraphPlaceName: (t: Translator, placeId: number, mapId: number) =>
    mapId === WORLD_REGION_ID && isWorldRegionMapId(placeId)
      ? getMapName(t, placeId)
      : getTileName(t, placeId),
};
