import { skillNameOf } from '@/i18n-shared/generated-names';
import { type SkillWords, skillTexts } from '@/skills/texts/skill-texts';
import { buff } from './buff';
import { phrases } from './phrases';
import { clauses } from './skill-clauses';
import { skillNames } from './skill-names';
import { ownTexts } from './skill-own-texts';

export const skillWords: SkillWords = {
  phrases,
  clauses,
  nameOf: (id) => skillNameOf(skillNames, id),
  own: ownTexts,
  isExplained: (type) => !!buff[type].desc.tpl,
};

let made: ReturnType<typeof skillTexts> | undefined;
/**
 * The texts of every skill by its id: name, description and the buffs told below it. A number stands for the
 * id of the skill whose texts are shared.
 */
export const skill = () => (made ??= skillTexts(skillWords));
