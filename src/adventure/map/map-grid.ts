import { runInAction } from 'mobx';
import { observed } from '@/core/observed';
import { isGraphPlaceId } from './map-ids';
import { EMPTY } from './tables/map-graphs';

/** Columns of places are three units wide, the columns between them one. */
const gridColumnUnits = (column: number) => (column % 2 ? 1 : 3);
/** The units of all columns before this one. */
export const gridColumnOffset = (column: number) => Math.floor(column / 2) * 4 + (column % 2) * 3;

/** What is drawn in one piece: a place, a link, or a stretch of ground. */
export class MapGridCell {
  /** Highlighted. */
  focus = false;

  constructor(
    /** The place, or which link it is; 0 for ground. */
    readonly gid: number,
    readonly x: number,
    readonly y: number,
    /** In units. */
    public width: number,
    /** In rows. */
    public height = 1,
  ) {
    observed(this, 'focus');
  }

  setFocus(focus: boolean) {
    if (focus !== this.focus) runInAction(() => (this.focus = focus));
  }
}

type Slot = MapGridCell | undefined;

export interface MapGrid {
  /** One slot for each cell of the map; empty where another cell reaches over it. */
  tiles: readonly (readonly Slot[])[];
  /** The first cell of each place. */
  tileMap: ReadonlyMap<number, MapGridCell>;
}

/** The cell of the same place that this one continues: in its row, or above it. */
function findBlock(rows: readonly (readonly Slot[])[], gid: number, x: number, y: number) {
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

function extend(block: MapGridCell, x: number, y: number) {
  block.height = Math.max(block.height, y - block.y + 1);
  if (x > block.x) block.width = gridColumnOffset(x + 1) - gridColumnOffset(block.x);
}

/** How a map is drawn: ground in long stretches, and each region of the world as one block. */
export function buildMapGrid(graph: readonly (readonly number[])[]): MapGrid {
  const tiles: Slot[][] = [];
  const tileMap = new Map<number, MapGridCell>();
  graph.forEach((row, y) => {
    const slots: Slot[] = (tiles[y] = []);
    row.forEach((gid, x) => {
      const units = gridColumnUnits(x);
      const isPlace = isGraphPlaceId(gid);
      const before = gid === EMPTY ? slots.findLast((slot) => slot) : undefined;
      const block = isPlace ? findBlock(tiles, gid, x, y) : undefined;
      if (before?.gid === EMPTY) before.width += units;
      else if (block) extend(block, x, y);
      else slots[x] = new MapGridCell(gid, x, y, units);
      slots.length = x + 1;
      if (isPlace && slots[x] && !tileMap.has(gid)) tileMap.set(gid, slots[x]);
    });
  });
  return { tiles, tileMap };
}

/** Where a cell stands, for a grid of units and rows. */
export const gridCellStyle = ({ x, y, width, height }: MapGridCell) => ({
  gridColumn: `${gridColumnOffset(x) + 1} / span ${width}`,
  gridRow: `${y + 1} / span ${height}`,
});
