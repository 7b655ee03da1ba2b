/** Raises what the campaign yields while the player is away, for some time. */
export interface IdleBonus {
  /** The boss whose defeat has brought it. */
  cfgId: number;
  idleBonusType: 'gold' | 'heroExp';
  /** 5 is 5 %. */
  idleBonusPct: number;
  expireAt: number;
}

let reader: () => readonly IdleBonus[] = () => [];

/** Those that hold now; observable when the reader is. */
export const activeIdleBonuses = () => reader();

/** The world boss tells what its defeat has brought. */
export const registerIdleBonuses = (read: typeof reader) => {
  reader = read;
};
