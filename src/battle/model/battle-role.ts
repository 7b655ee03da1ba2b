import type { BattleRolePb } from '@/alias/battle';
import type { EffectAddBuffResultPb } from '@/alias/effect-results';
import { makeFieldsObservable } from '@/core/observable-fields';
import { BattleParty, BattleRoleType, type BuffType, ClassType, FactionType, LineupPos } from '@/proto-enums';
import { AnimLayer } from './anim-layer';
import { type BattleBuff, toBattleBuff } from './battle-buff';
import type { AnimateCard, CardHandles } from './card-animation';

/** A fighter in its current state during playback. */
export class BattleRole implements CardHandles {
  id = 0;
  type = BattleRoleType.hero;
  cfgId = 0;
  playerId = '';
  heroId = '';
  /** Id of the NPC that this fighter represents. 0 or less for all other fighters. */
  npcId = 0;
  /** The size factor of a mob. Default: 1. */
  battleScale?: number;
  party = BattleParty.ATK;
  pos = LineupPos.pos0;
  faction = FactionType.light;
  classType = ClassType.warrior;
  level = 1;
  skillIds: readonly number[] = [];
  turn = 1;
  maxHealth = 0;
  initHealth = 0;
  /** Can be below 0 after a strong hit. */
  health = 0;
  maxEnergy = 0;
  initEnergy = 0;
  energy = 0;
  /** The damage that this fighter deals and the health that it restores in the whole battle. */
  statDmg = 0;
  statHeal = 0;
  /** Whether the fighter is in the upper half of the battlefield, like all enemies of the player. */
  top = false;
  flip = false;
  buffs: readonly BattleBuff[] = [];
  element?: HTMLElement;
  animate?: AnimateCard;
  readonly anim = new AnimLayer();

  constructor(fields: Partial<BattleRole> = {}) {
    Object.assign(this, fields);
    makeFieldsObservable(this, 'cfgId', 'level', 'pos', 'top', 'flip', 'turn', 'health', 'energy', 'buffs');
  }

  /** The record contains the health and energy at the end of the battle, so start with the initial values. */
  static fromPb(record: BattleRolePb, top = false) {
    const known = Object.fromEntries(Object.entries(record).filter(([, value]) => value != null));
    const { initHealth = 0, initEnergy = 0 } = known as Partial<BattleRole>;
    return new BattleRole({ ...known, health: initHealth, energy: initEnergy, top });
  }

  get isCharacter() {
    return this.type === BattleRoleType.character;
  }

  get isMob() {
    return this.type === BattleRoleType.mob;
  }

  get isDefeated() {
    return this.health <= 0;
  }

  addBuff(result: EffectAddBuffResultPb) {
    const held = this.buffs.find(({ id }) => id === result.id);
    this.buffs = held
      ? this.buffs.map((buff) => (buff === held ? { ...buff, endTurn: result.endTurn ?? 0 } : buff))
      : this.buffs.concat(toBattleBuff(result) ?? []);
  }

  removeBuff(id: string) {
    this.buffs = this.buffs.filter((buff) => buff.id !== id);
  }

  clearBuffs() {
    this.buffs = [];
  }

  hasBuff(type: BuffType) {
    return this.buffs.some(({ cfg }) => cfg.type === type);
  }
}
