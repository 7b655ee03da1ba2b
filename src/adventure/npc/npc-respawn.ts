import { CondType } from '@/proto-enums';
import { type Cond, condAnd, condKilledAt } from '@/rules/conditions';

/**
 * A placeholder for the condition that an NPC was never defeated, or was defeated at least `ms` ago.
 * `resolveNpcRespawnCond` replaces the placeholder as soon as the id of the NPC is known.
 */
interface NpcRespawn extends Cond {
  kind: 'npcRespawn';
  ms: number;
  when?: Cond;
}

export const npcRespawn = (ms: number, when?: Cond): NpcRespawn => ({ kind: 'npcRespawn', ms, when });
export const isNpcRespawn = (cond: Cond | null | undefined): cond is NpcRespawn =>
  (cond as NpcRespawn | undefined)?.kind === 'npcRespawn';

/**
 * Replaces each `npcRespawn` placeholder in a condition with a `condKilledAt` condition. `subject` is the id of an NPC
 * or of one of its instances.
 */
export function resolveNpcRespawnCond(cond: Cond, subject: number): Cond {
  if (isNpcRespawn(cond)) {
    const respawnCond = condKilledAt(subject, '<=', cond.ms);
    return cond.when ? condAnd(cond.when, respawnCond) : respawnCond;
  }
  if (cond.type !== CondType.and && cond.type !== CondType.or) return cond;
  return { ...cond, conds: cond.conds?.map((part) => part && resolveNpcRespawnCond(part, subject)) };
}
