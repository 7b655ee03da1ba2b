/*
 * Passes one map's store, tap handler and optional marker to the components below the provider, so
 * that they don't need to import a particular store.
 */
import { type ComponentType, createContext, useContext } from 'react';
import type { MapGridCell } from '../map-grid';
import type { MapViewStore } from '../map-view-store';

interface MapView {
  store: MapViewStore;
  tapPlace(cell: MapGridCell): void;
  PlayerMarker?: ComponentType;
}

const MapViewContext = createContext<MapView | null>(null);
export const MapViewProvider = MapViewContext.Provider;

export function useMapView() {
  // The default is null, so a forgotten provider fails here with a clear message.
  const view = useContext(MapViewContext);
  if (!view) throw new Error('useMapView must be used inside a MapViewProvider');
  return view;
}
