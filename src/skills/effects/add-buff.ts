import { EffectType as E } from '@/proto-enums';
import type { BuffCfg, SkillEffect, SkillEffectOf } from '../effect-nodes';
import { buffTypeTable } from '../tables/buff-type-table';
import { selectActor, selectSubject } from './selectors';

type BuffFields = Pick<BuffCfg, 'type' | 'turn'> & Partial<BuffCfg>;
export type AddBuff = SkillEffectOf<E.addBuff>;

/** If `always` is true, the buff still has an effect after the death of its holder. */
export const addBuffEffect = (
  fields: BuffFields,
  ref = selectActor(),
  target = selectSubject(),
  always = false,
): AddBuff => ({
  type: E.addBuff,
  cfg: { ...buffTypeTable.cfg(fields.type), ...fields, always },
  ref,
  target,
});

export const stackLimit = (count: number) => ({ count, byType: false, global: false });
export const stackLimitByType = (count: number) => ({ count, byType: true, global: false });

export const withDescValues = (buff: AddBuff, ...descValues: number[]): SkillEffect => ({
  ...buff,
  cfg: { ...buff.cfg, descValues },
});

/** Returns the buff without its description, which is otherwise shown below the skill text. */
export const withoutDesc = (buff: AddBuff): SkillEffect => ({
  ...buff,
  cfg: { ...buff.cfg, descValues: null },
});
