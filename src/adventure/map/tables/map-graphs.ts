import { ConfigTable } from '@/core/config-table';
import { REGION_MAP_IDS, fromRegionId, toRegionId } from '../map-ids';
import { REGION_DRAWINGS } from './region-drawings';
import { WORLD_DRAWING } from './world-drawing';

export const EMPTY = 0;
/** A cell that connects the places on its left and right. */
export const HORIZONTAL_LINK = 1;
/** A cell that connects the places above and below. */
export const VERTICAL_LINK = 2;

/** Each cell of `graph` is the id of a place, `HORIZONTAL_LINK`, `VERTICAL_LINK` or `EMPTY`. */
export interface MapGraphCfg {
  graph: readonly (readonly number[])[];
  /** Size in rows and columns. The world map is larger than its `graph`, to leave space around the regions. */
  height: number;
  width: number;
  /** The index of the map, such as 9 for region 1009. */
  mapId: number;
}

const LINKS: Readonly<Record<string, number>> = { '-': HORIZONTAL_LINK, '|': VERTICAL_LINK };

function readCell(letters: string, toPlace: (number: number) => number) {
  const drawn = letters.trim().at(-1) ?? '';
  return LINKS[drawn] ?? (Number(letters) ? toPlace(Number(letters)) : EMPTY);
}

const linesOf = (drawing: string) => drawing.split('\n').slice(1);

/** Tiles have two characters, the links between them have one: " 3- 5" contains " 3", "-" and " 5". */
function readRegion(mapIndex: number, drawing: string): MapGraphCfg {
  const lines = linesOf(drawing);
  const longest = Math.max(...lines.map(({ length }) => length));
  const width = Math.floor(longest / 3) * 2 + 1;
  const graph = lines.map((line) =>
    Array.from({ length: width }, (_, x) => {
      const start = Math.ceil(x * 1.5);
      return readCell(line.slice(start, start + 2 - (x % 2)), (tile) => mapIndex * 10_000 + tile);
    }),
  );
  return { graph, height: graph.length, mapId: mapIndex, width };
}

export class MapGraphConfigTable extends ConfigTable<number, MapGraphCfg | undefined> {
  protected createKeys() {
    return REGION_MAP_IDS.map(fromRegionId);
  }
  protected createConfig(mapIndex: number) {
    const drawing = REGION_DRAWINGS[mapIndex];
    return drawing === undefined ? undefined : readRegion(mapIndex, drawing);
  }
}

const WORLD_WIDTH = 25;

export const createWorldGrid = (): MapGraphCfg => ({
  graph: linesOf(WORLD_DRAWING).map((line) =>
    Array.from({ length: WORLD_WIDTH }, (_, x) => readCell(line.slice(x * 2, x * 2 + 2), toRegionId)),
  ),
  height: 47,
  width: 49,
  mapId: 1,
});
