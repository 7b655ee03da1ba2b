export interface MapPosition {
  x: number;
  y: number;
}

/** Moves the map on the screen without changing the store, which would be too slow for each frame. */
export interface MapMover {
  /** Moves the map closer to the target. A `share` of 0.5 covers half of the remaining distance. */
  moveTowards(target: MapPosition, share: number): void;
}
