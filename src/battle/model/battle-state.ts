export enum BattleState {
  /** There is no battle on the screen. */
  idle = 0,
  /** The battle is playing, or its rewards are being shown. */
  playing = 1,
  /** The player has skipped the rest of the battle. Effects that have already started still play. */
  abort = 2,
  finished = 3,
}
