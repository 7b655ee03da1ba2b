import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import { isGraphPlaceId } from './map-ids';
import { EMPTY } from './tables/map-graphs';

/** Columns with tiles are 3 units wide, the columns between them 1 unit. */
const gridColumnUnits = (column: number) => (column % 2 ? 1 : 3);
/** Returns the distance of a column from the left edge of the map, in map units. */
export const gridColumnOffset = (column: number) => Math.floor(column / 2) * 4 + (column % 2) * 3;

/** A rectangle on the map: a place, a link between places, or empty ground. */
export class MapGridCell {
  /** Whether the cell is highlighted. */
  focus = false;

  constructor(
    /** The id of a place, or one of the constants `HORIZONTAL_LINK`, `VERTICAL_LINK` and `EMPTY`. */
    readonly gid: number,
    readonly x: number,
    readonly y: number,
    /** In map units. A tile is 3 units wide. */
    public width: number,
    /** In rows. */
    public height = 1,
  ) {
    makeFieldsObservable(this, 'focus');
  }

  setFocus(focus: boolean) {
    if (focus !== this.focus) runInAction(() => (this.focus = focus));
  }
}

type OptionalCell = MapGridCell | undefined;

export interface MapGrid {
  /** The cells by row and column. Empty where a larger cell covers the position. */
  tiles: readonly (readonly OptionalCell[])[];
  /** The cells of all places (tiles or regions), by place id. */
  tileMap: ReadonlyMap<number, MapGridCell>;
}

/** Returns the cell to the left or above if it belongs to the same place, so that a large place gets a single cell. */
function findCellToExtend(rows: readonly (readonly OptionalCell[])[], gid: number, x: number, y: number) {
  const same = (row: number, columns: readonly number[]) =>
    columns.map((column) => rows[row]?.[column]).find((cell) => cell?.gid === gid);
  const beside = same(y, [x - 1, x - 2]);
  if (beside) return beside;
  for (let above = y - 1; above >= 0; above--) {
    const cell = same(above, [x, x - 1, x - 2]);
    if (cell || rows[above]![x]) return cell;
  }
  return undefined;
}

function extendCell(cell: MapGridCell, x: number, y: number) {
  cell.height = Math.max(cell.height, y - cell.y + 1);
  if (x > cell.x) cell.width = gridColumnOffset(x + 1) - gridColumnOffset(cell.x);
}

/** Merges neighboring cells of empty ground, and all cells of the same place, so that the map needs fewer elements. */
export function buildMapGrid(graph: readonly (readonly number[])[]): MapGrid {
  const tiles: OptionalCell[][] = [];
  const tileMap = new Map<number, MapGridCell>();
  graph.forEach((row, y) => {
    const cells: OptionalCell[] = (tiles[y] = []);
    row.forEach((gid, x) => {
      const units = gridColumnUnits(x);
      const isPlace = isGraphPlaceId(gid);
      const previousCell = gid === EMPTY ? cells.findLast((cell) => cell) : undefined;
      const placeCell = isPlace ? findCellToExtend(tiles, gid, x, y) : undefined;
      if (previousCell?.gid === EMPTY) previousCell.width += units;
      else if (placeCell) extendCell(placeCell, x, y);
      else cells[x] = new MapGridCell(gid, x, y, units);
      cells.length = x + 1;
      if (isPlace && cells[x] && !tileMap.has(gid)) tileMap.set(gid, cells[x]);
    });
  });
  return { tiles, tileMap };
}

export const gridCellStyle = ({ x, y, width, height }: MapGridCell) => ({
  gridColumn: `${gridColumnOffset(x) + 1} / span ${width}`,
  gridRow: `${y + 1} / span ${height}`,
});
