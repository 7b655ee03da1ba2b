/** Actions in the menu of an NPC. */
export enum MenuType {
  attack = 0,
  buy = 1,
  interact = 2,
  pick = 3,
  quest = 4,
  talk = 5,
  travel = 6,
}

/** Objects and monsters on the map are NPCs, too. */
export enum NpcType {
  menu = 0,
  mob = 1,
  npc = 2,
  obj = 3,
}

export enum TravelEventType {
  flavor = 0,
  loot = 1,
  battle = 2,
  trap = 3,
  rest = 4,
  encounter = 5,
}

export enum TravelRollStatus {
  /** The traveler has no health left and hasn't moved. */
  hpBlocked = 0,
  success = 1,
}

/** Status of a greeting from another traveler. */
export enum WaveStatus {
  pending = 0,
  wavedBack = 1,
}
