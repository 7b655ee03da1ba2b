import type { EffectAddBuffResultPb } from '@/alias/effect-results';
import { resolve } from '@/core/container';
import type { BuffCfg } from '@/skills/effect-nodes';
import { SkillService } from '@/skills/skill-service';

export interface BattleBuff {
  readonly id: number;
  readonly cfgId: number;
  readonly cfg: BuffCfg;
  /** The buff ends after this turn of the fighter. */
  readonly endTurn: number;
}

export const toBattleBuff = ({ id, cfgId, endTurn }: EffectAddBuffResultPb): BattleBuff => ({
  id: id!,
  cfgId: cfgId!,
  cfg: resolve(SkillService).findBuff(cfgId!),
  endTurn: endTurn ?? 0,
});
