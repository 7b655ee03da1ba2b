export interface MapPosition {
  x: number;
  y: number;
}

/** Moves the drawn map past the observed state, at the pace of the screen. */
export interface MapPanLayer {
  /** Goes a share of the way that is left. */
  approach(target: MapPosition, share: number): void;
}
