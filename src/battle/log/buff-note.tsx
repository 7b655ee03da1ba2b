/*
 * Returns the description of a buff with its values filled in, or just the translated name if the
 * buff has no values or its description has no template.
 */
import type { ReactNode } from 'react';
import { resolve } from '@/core/container';
import { BuffDescLine, type Translator } from '@/i18n-shared';
import { SkillService } from '@/skills/skill-service';

export function buffNote(t: Translator, buffCfgId: number): ReactNode {
  const { type, descValues } = resolve(SkillService).findBuff(buffCfgId);
  const { name, desc } = t.cfg.buff[type];
  return descValues === null || !desc.tpl ? name : <BuffDescLine type={type} values={descValues} />;
}
