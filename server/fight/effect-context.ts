import type { BattleParty } from '@/proto-enums';
import type { BuffCfg } from '@/skills/effect-nodes';
import type { SkillCfg } from '@/skills/tables/skill-display-table';
import type { Buff } from './buffs';
import type { Fighter } from './fighter';

export interface Hit {
  value: number;
  crit: boolean;
  blocked: boolean;
}

export interface EffectContext {
  actor: Fighter;
  target: Fighter;
  /**
   * Effects apply to this fighter by default. For the inner effects of an `act` effect, it is the target of `act`. For
   * others, it is the fighter whose skill or trigger is running.
   */
  subject: Fighter;
  /** Conditions such as "is an ally" are relative to this party. Default: the party of `subject`. */
  party?: BattleParty;
  /** The fighter whose trigger is running. If the trigger reacts to a new buff: the fighter that receives the buff. */
  holder?: Fighter;
  source?: Fighter;
  buff?: Buff;
  /** Position of the target in the list of targets, from 0. */
  index: number;
  skill?: SkillCfg;
  hit?: Hit;
  newBuff?: BuffCfg;
  /** Only for triggers that run before a fighter receives `newBuff`. */
  incoming?: {
    source: Fighter;
    /** Whether an effect has redirected the buff to another fighter. */
    passedOn: boolean;
  };
}
