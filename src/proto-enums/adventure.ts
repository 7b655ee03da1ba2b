/** What an entry in the menu of a map character does. */
export enum MenuType {
  attack = 0,
  buy = 1,
  interact = 2,
  pick = 3,
  quest = 4,
  talk = 5,
  travel = 6,
}

/** The kind of an object on the map. */
export enum NpcType {
  menu = 0,
  mob = 1,
  npc = 2,
  obj = 3,
}

/** What a roll of the traveller leads to; the tag of travel events. */
export enum TravelEventType {
  flavor = 0,
  loot = 1,
  battle = 2,
  trap = 3,
  rest = 4,
  encounter = 5,
}

export enum TravelRollStatus {
  /** The traveller has no health left and did not move. */
  hpBlocked = 0,
  success = 1,
}

/** The state of a greeting received while travelling. */
export enum WaveStatus {
  pending = 0,
  wavedBack = 1,
}
