import { skillNameOf } from '@/i18n-shared/generated-names';
import { type SkillWords, skillTexts } from '@/skills/texts/skill-texts';
import { buff } from './buff';
import { phrases } from './phrases';
import { clauses } from './skill-clauses';
import { customTexts } from './skill-custom-texts';
import { skillNames } from './skill-names';

export const skillWords: SkillWords = {
  phrases,
  clauses,
  nameOf: (id) => skillNameOf(skillNames, id),
  customTexts,
  isExplained: (type) => !!buff[type].desc.tpl,
};

let made: ReturnType<typeof skillTexts> | undefined;
/** Returns the texts of all skills by id. An entry can also be the id of another skill with the same texts. */
export const skill = () => (made ??= skillTexts(skillWords));
