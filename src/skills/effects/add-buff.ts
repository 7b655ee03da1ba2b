import { EffectType as E } from '@/proto-enums';
import type { BuffCfg, SkillEffect, SkillEffectOf } from '../effect-nodes';
import { buffTypeTable } from '../tables/buff-type-table';
import { selectActor, selectSubject } from './selectors';

type BuffFields = Pick<BuffCfg, 'type' | 'turn'> & Partial<BuffCfg>;
export type AddBuff = SkillEffectOf<E.addBuff>;

/** `always`: works after its holder's death as well. */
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

/** For buffs whose description tells more than the buff itself knows. */
export const telling = (buff: AddBuff, ...told: number[]): SkillEffect => ({
  ...buff,
  cfg: { ...buff.cfg, told },
});

/** For buffs that a skill names without a note on them. */
export const untold = (buff: AddBuff): SkillEffect => ({ ...buff, cfg: { ...buff.cfg, told: null } });
