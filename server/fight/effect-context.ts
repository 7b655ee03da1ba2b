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
   * Effects apply to this fighter by default: the owner of the running skill or trigger. An `act` effect selects
   * targets and runs its inner effects with each of them as `subject`.
   */
  subject: Fighter;
  /** Conditions such as "is an ally" are relative to this party. Default: the party of `subject`. */
  party?: BattleParty;
  /**
   * Normally the owner of the running trigger. Exception: if the trigger reacts to a new buff, the fighter who gets this
   * buff.
   */
  holder?: Fighter;
  source?: Fighter;
  buff?: Buff;
  /** Position of the target in the list of targets, from 0. */
  index: number;
  skill?: SkillCfg;
  hit?: Hit;
  newBuff?: BuffCfg;
  /**
   * Where `newBuff` comes from. Only set for triggers that run before the buff is added, because they can redirect it.
   */
  incoming?: {
    source: Fighter;
    redirected: boolean;
  };
}
