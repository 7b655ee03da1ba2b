import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/character';

export const character: typeof english.character = {
  attrAllocate: 'Distribuie',
  attrMappingFlat: createTemplate('Pe punct +{1} {2}'),
  attrMappingPercent: createTemplate('Pe punct +{1}% {2}'),
  character: 'Personaj',
  inheritSkill: 'Moștenește abilități',
  inheritSkillConfirm: 'Eroul consumat dispare, iar personajul îi moștenește abilitățile cu nivelurile lor.',
  inheritSkillStarTooHigh: createTemplate(
    'Abilitățile acestui erou ating maximul la {1} stele. Un erou cu mai multe stele ar irosi resurse.',
  ),
};
