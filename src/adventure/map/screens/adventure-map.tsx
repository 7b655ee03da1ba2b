/*
 * Connects the shared map view to the player's own adventure: its store, its tap behavior and the
 * player token. A tap walks to a place if the store allows it, and otherwise opens the place's
 * dialog.
 */
import { adventureMapStore } from '../adventure-map-store';
import type { MapGridCell } from '../map-grid';
import { MapPane } from './map-pane';
import { MapViewProvider } from './map-view';
import { PlayerToken } from './player-token';
import { openTileInfoDialog } from './tile-info-dialog';

function tapPlace(cell: MapGridCell) {
  if (adventureMapStore.mapPanDragged || adventureMapStore.moving) return;
  if (adventureMapStore.canMoveTo(cell)) void adventureMapStore.move(cell.gid);
  else openTileInfoDialog(cell.gid);
}

/**
 * Created once, so the context value stays the same object across renders.
 */
const VIEW = { store: adventureMapStore, tapPlace, PlayerMarker: PlayerToken };

export const AdventureMap = () => (
  <MapViewProvider value={VIEW}>
    <MapPane />
  </MapViewProvider>
);
