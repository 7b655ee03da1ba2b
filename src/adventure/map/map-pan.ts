export interface MapPosition {
  x: number;
  y: number;
}

/** Moves the drawn map past the observed state, at the pace of the screen. */
export interface MapPanLayer {
  applyPosition(position: MapPosition): void;
}
