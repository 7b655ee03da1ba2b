import { CondType } from '@/proto-enums';
import { type Cond, condAnd, condKilledAt } from '@/rules/conditions';

/**
 * Stands in the conditions of a definition for "not beaten, or not for so long". Who must not have been beaten is
 * known only when the instances are made.
 */
interface NpcRespawn extends Cond {
  kind: 'npcRespawn';
  ms: number;
  when?: Cond;
}

export const npcRespawn = (ms: number, when?: Cond): NpcRespawn => ({ kind: 'npcRespawn', ms, when });
export const isNpcRespawn = (cond: Cond | null | undefined): cond is NpcRespawn =>
  (cond as NpcRespawn | undefined)?.kind === 'npcRespawn';

/** `subject` is a character or one of its instances. */
export function resolveNpcRespawnCond(cond: Cond, subject: number): Cond {
  if (isNpcRespawn(cond)) {
    const rested = condKilledAt(subject, '<=', cond.ms);
    return cond.when ? condAnd(cond.when, rested) : rested;
  }
  if (cond.type !== CondType.and && cond.type !== CondType.or) return cond;
  return { ...cond, conds: cond.conds?.map((part) => part && resolveNpcRespawnCond(part, subject)) };
}
