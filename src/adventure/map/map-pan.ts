export interface MapPosition {
  x: number;
  y: number;
}

/** Moves the drawn map past the observed state, at the pace of the screen. */
export interface MapPanLayer {
  applyPosition(position: MapPosition): void;
  getPosition(): MapPosition;
}

/** Of the maps that are shown, the uppermost last. */
let layers: readonly MapPanLayer[] = [];

/** Returns what takes the layer away again. */
export function pushMapPanLayer(layer: MapPanLayer) {
  layers = [...layers, layer];
  return () => {
    layers = layers.filter((other) => other !== layer);
  };
}

export const applyMapPanPosition = (position: MapPosition) => layers.at(-1)?.applyPosition(position);
