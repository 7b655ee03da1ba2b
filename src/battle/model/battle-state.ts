/** What the player of battles is doing. */
export enum BattleState {
  /** Nothing has been played since the last end. */
  idle = 0,
  /** A record is played back or settled. */
  playing = 1,
  /** Skipped to the end by the user; what runs winds down. */
  abort = 2,
  finished = 3,
}
