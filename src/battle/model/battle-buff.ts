import type { EffectAddBuffResultPb } from '@/alias/effect-results';
import { resolve } from '@/core/container';
import type { BuffCfg } from '@/skills/effect-nodes';
import { SkillService } from '@/skills/skill-service';

export interface BattleBuff {
  readonly id: number;
  readonly cfgId: number;
  readonly cfg: BuffCfg;
  /** The number of the fighter's turn with which the buff ends. */
  readonly endTurn: number;
}

export const toBattleBuff = ({ id, cfgId, endTurn }: EffectAddBuffResultPb): BattleBuff => ({
  id: id!,
  cfgId: cfgId!,
  cfg: resolve(SkillService).findBuff(cfgId!),
  endTurn: endTurn ?? 0,
});
