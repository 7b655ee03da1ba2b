/** Raises what the campaign yields while the player is away, for some time. */
export interface IdleBonus {
  /** The boss whose defeat has brought it. */
  cfgId: number;
  idleBonusType: 'gold' | 'heroExp';
  /** 5 is 5 %. */
  idleBonusPct: number;
  expireAt: number;
}
