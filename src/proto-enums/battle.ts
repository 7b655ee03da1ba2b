/** Types of battles. The type selects the subtype of `BattleMetaPb`. */
export enum BattleType {
  arena = 0,
  campaign = 1,
  expedition = 2,
  friendBoss = 3,
  guildBoss = 4,
  tower = 5,
  trial = 6,
  solitary = 7,
  adventure = 8,
  drill = 9,
  teamArena = 10,
  worldBoss = 11,
  travel = 12,
}

export enum BattleParty {
  ATK = 0,
  DEF = 1,
}

/** Types of fighters. The type selects the subtype of `BattleRolePb`. */
export enum BattleRoleType {
  artifact = 0,
  hero = 1,
  mob = 2,
  character = 3,
}

/** Types of effects in skills and battle records. The type selects the subtype of `EffectResultPb`. */
export enum EffectType {
  act = 0,
  addBuff = 1,
  addHealth = 2,
  anim = 3,
  artifactEnergy = 4,
  artifactSkill = 5,
  attr = 6,
  buffImmunity = 7,
  buffScript = 8,
  catalyze = 9,
  changeBuff = 10,
  clearBuff = 11,
  clearEnergy = 12,
  clearThisBuff = 13,
  copyBuff = 14,
  copyThisBuff = 15,
  damage = 16,
  decHealth = 17,
  dmgCopy = 18,
  dmgImmunity = 19,
  energy = 20,
  group = 21,
  heal = 22,
  lockActive = 23,
  lockBasic = 24,
  lockEnergy = 25,
  lockPassive = 26,
  moveBuff = 27,
  prob = 28,
  repeat = 29,
  replaceBasic = 30,
  revive = 31,
  round = 32,
  skill = 33,
  stealAttr = 34,
  swapAttr = 35,
  swapHp = 36,
  ternary = 37,
  trigger = 38,
  turn = 39,
}
