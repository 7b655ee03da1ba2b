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
   * Effects apply to this fighter by default. Usually, its skill or trigger is running. But an `act` effect selects
   * targets, and runs its inner effects with each target as `subject`.
   */
  subject: Fighter;
  /** Conditions such as "is an ally" are relative to this party. Default: the party of `subject`. */
  party?: BattleParty;
  /** The owner of the running trigger, or the receiver of `newBuff` if the trigger reacts to this buff. */
  holder?: Fighter;
  source?: Fighter;
  buff?: Buff;
  /** Position of the target in the list of targets, from 0. */
  index: number;
  skill?: SkillCfg;
  hit?: Hit;
  newBuff?: BuffCfg;
  /** Only set while triggers run before `newBuff` is added. */
  incoming?: {
    source: Fighter;
    redirected: boolean;
  };
}
