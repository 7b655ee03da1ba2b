import type { BattleParty } from '@/proto-enums';
import type { BuffCfg } from '@/skills/effect-nodes';
import type { SkillCfg } from '@/skills/tables/skill-display-table';
import type { Buff } from './buffs';
import type { Fighter } from './fighter';

/** A blow that has just been dealt. */
export interface Hit {
  value: number;
  crit: boolean;
  blocked: boolean;
}

/** The parts that fighters have while an effect runs. */
export interface EffectContext {
  actor: Fighter;
  target: Fighter;
  /**
   * The fighter that the effect is about: the one that an act has reached, or the holder of what was
   * triggered.
   */
  subject: Fighter;
  /** The party of whoever answers what has happened; its friends and foes are those that conditions mean. */
  party?: BattleParty;
  /** The holder of the buff whose effect runs. */
  holder?: Fighter;
  source?: Fighter;
  buff?: Buff;
  /** Place of the target among those of its act. */
  index: number;
  /** The skill that is cast. */
  skill?: SkillCfg;
  hit?: Hit;
  /** The buff that is being added. */
  newBuff?: BuffCfg;
  /** Whom the new buff comes from, until it has arrived; answers may pass it on before. */
  incoming?: { source: Fighter; passedOn: boolean };
}
