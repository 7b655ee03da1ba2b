import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/character';

export const character: typeof english.character = {
  attrAllocate: 'Assegna',
  attrMappingFlat: createTemplate('Per punto +{1} {2}'),
  attrMappingPercent: createTemplate('Per punto +{1}% {2}'),
  character: 'Personaggio',
  inheritSkill: 'Eredita abilità',
  inheritSkillConfirm:
    "L'eroe consumato sparisce, e il personaggio ne eredita le abilità con i loro livelli.",
  inheritSkillStarTooHigh: createTemplate(
    'Le abilità di questo eroe raggiungono il massimo a {1} stelle. Usare un eroe con più stelle spreca risorse.',
  ),
};
