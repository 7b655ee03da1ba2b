/*
 * Lays out the cells of the current map as a CSS grid, with the ground first and the player marker
 * last. Each cell becomes a link, a place button or nothing. What a tap does and which marker
 * appears come from the surrounding `MapViewProvider`, so the grid itself isn't tied to one store.
 */
import { observer } from 'mobx-react-lite';
import type { CSSProperties, FocusEvent } from 'react';
import { displayWidth } from '@/core/texts';
import { useTranslation } from '@/i18n-shared';
import { hyphenateName } from '@/i18n-shared/hyphenate-name';
import { mergeClassNames } from '@/kit/class-names';
import { GRID_KEY_HANDLERS } from '@/kit/grid-keys';
import { type MapGridCell, gridCellStyle, gridColumnOffset } from '../map-grid';
import { MapIds, isGraphPlaceId } from '../map-ids';
import { regionCodexStore } from '../region-codex-store';
import { HORIZONTAL_LINK, VERTICAL_LINK } from '../tables/map-graphs';
import { MapGround } from './map-ground';
import { useMapView } from './map-view';
import { RegionPicture } from './region-picture';
import { TileMarks } from './tile-marks';

/** Longer names get a smaller font size, so that they fit into their tile. */
function nameSize(name: string) {
  // Widths up to 4 get the largest size, 5 to 8 the middle one, and 9 or more the smallest.
  const width = displayWidth(name);
  if (width <= 4) return 'text-sm';
  return width <= 8 ? 'text-xs' : 'text-2xs';
}

const PlaceLink = observer(function PlaceLink({ cell, vertical }: { cell: MapGridCell; vertical: boolean }) {
  return (
    <span
      className={mergeClassNames(
        'map-link',
        vertical && 'map-link--vertical',
        cell.focus && 'map-link--focused',
      )}
    />
  );
});

/**
 * Only the focused place reads `store.moving`, because `focus &&` stops the others first. So the
 * other places don't have to render again when a walk starts or ends.
 */
const Place = observer(function Place({ cell }: { cell: MapGridCell }) {
  const { t } = useTranslation();
  const { store, tapPlace } = useMapView();
  const { gid, focus } = cell;
  const isRegion = MapIds.isWorldRegionMapId(gid);
  // Off the world map this is true for every place, so the unvisited style can only appear on the
  // world map.
  const isVisited = regionCodexStore.isWorldRegionVisited(gid, store.mapId!);
  const name = MapIds.getGraphPlaceName(t, gid, store.mapId!);
  // Looks at the rows directly above and below the place. For a place at row 3 that is 2 rows
  // high, these are rows 2 and 5. Only the column `cell.x` is checked, and a missing cell counts
  // as id 0.
  const hasNeighbor = [cell.y - 1, cell.y + cell.height].some((row) =>
    isGraphPlaceId(store.calcTileData(cell.x, row)?.gid ?? 0),
  );
  const centerFocused = ({ currentTarget: place }: FocusEvent) =>
    // When Tab leaves the map, `GRID_KEY_HANDLERS` briefly focuses another place. Wait a frame to avoid centering it.
    requestAnimationFrame(() => {
      // A button focused by mouse or touch normally doesn't match `:focus-visible`, so a tap
      // doesn't also center the map.
      if (place.matches(':focus-visible')) void store.focusOnTile(gid, 0, false);
    });
  return (
    <button
      type="button"
      data-testid={`place-${gid}`}
      aria-current={focus || undefined}
      className={mergeClassNames(
        'map-tile',
        isRegion ? 'map-tile--region' : 'map-tile--place',
        hasNeighbor && 'map-tile--crowded',
        !isVisited && 'map-tile--region-unvisited',
        focus && 'map-tile--focused',
        focus && store.moving && 'opacity-80',
      )}
      onFocus={centerFocused}
      onClick={({ detail }) => {
        // After a drag, `tapPlace` ignores clicks until the next press. Keyboard clicks (`detail` is 0) must still work.
        if (!detail) store.setMapPanDragged(false);
        // Must come after the reset above, because `tapPlace` returns early while the drag flag is
        // set.
        tapPlace(cell);
      }}
    >
      {isRegion && <RegionPicture regionId={gid} className="map-tile-picture" />}
      <span className={mergeClassNames('map-tile-name', nameSize(name))}>{hyphenateName(name)}</span>
      {!isRegion && <TileMarks tileId={gid} />}
    </button>
  );
});

function Cell({ cell }: { cell: MapGridCell }) {
  const { gid } = cell;
  // Links have their own ids in the grid, so they are recognized before the check for places.
  const isLink = gid === HORIZONTAL_LINK || gid === VERTICAL_LINK;
  // Don't render empty ground, because it would cover places that are several rows high.
  if (!isLink && !isGraphPlaceId(gid)) return null;
  return (
    <div className="map-cell" style={gridCellStyle(cell)}>
      {isLink ? <PlaceLink cell={cell} vertical={gid === VERTICAL_LINK} /> : <Place cell={cell} />}
    </div>
  );
}

export const MapGridView = observer(function MapGridView() {
  const { store, PlayerMarker } = useMapView();
  const { tiles, width, baseSize } = store;
  // Without rows or a unit size there is nothing to lay out yet.
  if (!tiles.length || !baseSize) return null;
  // `--map-unit` is the common measure of the map: the ground and the player token calculate their
  // sizes and positions from it. With a `baseSize` of 40, one row is 40px high. The column count
  // goes through `gridColumnOffset`, as do the positions of the ground and the token; all of them
  // must use the same conversion to stay aligned.
  const style = {
    '--map-unit': `${baseSize}px`,
    gridTemplateColumns: `repeat(${gridColumnOffset(width)}, var(--map-unit))`,
    gridTemplateRows: `repeat(${tiles.length}, var(--map-unit))`,
  } as CSSProperties;
  return (
    <div className="relative grid w-max" style={style} {...GRID_KEY_HANDLERS}>
      <MapGround />
      {tiles.flatMap((row) => row.map((cell) => cell && <Cell key={`${cell.x}-${cell.y}`} cell={cell} />))}
      {PlayerMarker && <PlayerMarker />}
    </div>
  );
});
