import type { ReactNode } from 'react';
import { BuffDescLine, type Translator } from '@/i18n-shared';
import { BuffType } from '@/proto-enums';
import { resolve } from '@/shell/container';
import { splitEffectId } from '@/skills/skill-ids';
import { SkillService } from '@/skills/skill-service';
import { SkillText } from '@/skills/skill-text';

function notesOf(t: Translator, skillId: number) {
  let texts = t.cfg.skill[skillId];
  while (typeof texts === 'number') texts = t.cfg.skill[texts];
  return texts?.buffs ?? [];
}

/** A buff in the words and with the numbers of the skill that gave it. */
export function buffNote(t: Translator, buffCfgId: number): ReactNode {
  const { type } = resolve(SkillService).findBuff(buffCfgId);
  const [skillId] = splitEffectId(buffCfgId);
  const tag = new RegExp(`\\[buffDesc:${BuffType[type]}[:\\]]`);
  const index = notesOf(t, skillId).findIndex(({ tpl }) => tag.test(tpl));
  if (index >= 0) return SkillText.getBuffs(t, skillId)[index];
  // Without the skill's numbers only a text that needs none can be told.
  const { name, desc } = t.cfg.buff[type];
  return desc.tpl.includes('{') || !desc.tpl ? name : <BuffDescLine type={type} />;
}
