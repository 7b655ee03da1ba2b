import type { EffectAddBuffResultPb } from '@/alias/effect-results';
import { resolve } from '@/core/container';
import type { BuffCfg } from '@/skills/effect-nodes';
import { SkillService } from '@/skills/skill-service';

export interface BattleBuff {
  readonly id: string;
  readonly cfgId: number;
  readonly cfg: BuffCfg;
  /** The buff ends after this turn of the fighter. */
  readonly endTurn: number;
}

/** Returns null for an unknown buff: opponents can have a newer client. */
export function toBattleBuff({ id, cfgId, endTurn }: EffectAddBuffResultPb): BattleBuff | null {
  const cfg = resolve(SkillService).tryFindBuff(cfgId!);
  return cfg && { id: id!, cfgId: cfgId!, cfg, endTurn: endTurn ?? 0 };
}
