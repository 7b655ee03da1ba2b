import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/character';

export const character: typeof english.character = {
  attrAllocate: 'Distribuir',
  attrMappingFlat: createTemplate('Por ponto +{1} {2}'),
  attrMappingPercent: createTemplate('Por ponto +{1}% {2}'),
  character: 'Personagem',
  inheritSkill: 'Herdar habilidades',
  inheritSkillConfirm:
    'O herói consumido desaparece, e o personagem herda suas habilidades com os níveis delas.',
  inheritSkillStarTooHigh: createTemplate(
    'As habilidades deste herói atingem o nível máximo com {1} estrelas. Usar um herói com mais estrelas desperdiça recursos.',
  ),
};
