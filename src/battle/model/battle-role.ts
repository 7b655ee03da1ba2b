import type { BattleRolePb } from '@/alias/battle';
import type { EffectAddBuffResultPb } from '@/alias/effect-results';
import { observed } from '@/core/observed';
import { BattleParty, BattleRoleType, type BuffType, ClassType, FactionType, LineupPos } from '@/proto-enums';
import { AnimLayer } from './anim-layer';
import { type BattleBuff, battleBuffOf } from './battle-buff';
import type { AnimateCard, CardHandles } from './card-animation';

/** One figure of a fight, as the screen shows it at this moment. */
export class BattleRole implements CardHandles {
  id = 0;
  type = BattleRoleType.hero;
  cfgId = 0;
  playerId = '';
  heroId = '';
  /** The character of the map that fights here; 0 or less when it is none of them. */
  npcId = 0;
  /** How large a mob is drawn. */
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
  /** Falls below 0 with a blow that is more than enough. */
  health = 0;
  maxEnergy = 0;
  initEnergy = 0;
  energy = 0;
  /** Of the whole fight. */
  statDmg = 0;
  statHeal = 0;
  /** Stands on the upper half: not of the player's party. */
  top = false;
  /** Drawn mirrored. */
  flip = false;
  buffs: readonly BattleBuff[] = [];
  /** Set by the card while it is shown. */
  element?: HTMLElement;
  animate?: AnimateCard;
  readonly anim = new AnimLayer();

  constructor(fields: Partial<BattleRole> = {}) {
    Object.assign(this, fields);
    observed(this, 'cfgId', 'level', 'pos', 'top', 'flip', 'turn', 'health', 'energy', 'buffs');
  }

  /** The record tells the end of the fight as well; the role begins at its beginning. */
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

  get fallen() {
    return this.health <= 0;
  }

  addBuff(result: EffectAddBuffResultPb) {
    const held = this.buffs.find(({ id }) => id === result.id);
    this.buffs = held
      ? this.buffs.map((buff) => (buff === held ? { ...buff, endTurn: result.endTurn ?? 0 } : buff))
      : [...this.buffs, battleBuffOf(result)];
  }

  removeBuff(id: number) {
    this.buffs = this.buffs.filter((buff) => buff.id !== id);
  }

  clearBuffs() {
    this.buffs = [];
  }

  hasBuff(type: BuffType) {
    return this.buffs.some(({ cfg }) => cfg.type === type);
  }
}
