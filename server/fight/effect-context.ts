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
   * Most effects apply to this fighter. Initially, it is the owner of the running skill or trigger. An `act` effect
   * runs its inner effects once for each target, with the target as `subject`.
   */
  subject: Fighter;
  /** Conditions such as "is an ally" are relative to this party. Default: the party of `subject`. */
  party?: BattleParty;
  /** The owner of the running trigger or, if the trigger reacts to a new buff, the fighter who gets this buff. */
  holder?: Fighter;
  source?: Fighter;
  buff?: Buff;
  /** Position of the target in the list of targets, from 0. */
  index: number;
  skill?: SkillCfg;
  hit?: Hit;
  newBuff?: BuffCfg;
  /** Set for effects that run before `newBuff` is added. They can still give the buff to another fighter. */
  incoming?: {
    /** The fighter who adds the buff. */
    source: Fighter;
    /** Whether an effect has redirected the buff from its original target to another fighter. */
    redirected: boolean;
  };
}
