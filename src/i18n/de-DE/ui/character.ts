import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/character';

export const character: typeof english.character = {
  attrAllocate: 'Verteilen',
  attrMappingFlat: createTemplate('Pro Punkt +{1} {2}'),
  attrMappingPercent: createTemplate('Pro Punkt +{1} % {2}'),
  character: 'Charakter',
  inheritSkill: 'Fähigkeiten erben',
  inheritSkillConfirm:
    'Der eingesetzte Held verschwindet, und der Charakter übernimmt seine Fähigkeiten samt Stufen.',
  inheritSkillStarTooHigh: createTemplate(
    'Die Fähigkeiten dieses Helden haben bei {1} Sternen die höchste Stufe erreicht. Ein Held mit mehr Sternen würde zusätzliche Ressourcen verschwenden.',
  ),
};
