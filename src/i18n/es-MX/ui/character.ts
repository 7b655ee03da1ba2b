/*
 * Mexican Spanish texts for the player's character: assigning attribute points and inheriting
 * skills from a hero.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/character';

/**
 * attrMappingPercent adds the % sign itself, so it needs a number already scaled to percent: 2 and
 * Ataque give "Por punto +2% Ataque". The inherit confirmation must keep saying that the consumed
 * hero disappears.
 */
export const character: typeof english.character = {
  attrAllocate: 'Asignar',
  attrMappingFlat: createTemplate('Por punto +{1} {2}'),
  attrMappingPercent: createTemplate('Por punto +{1}% {2}'),
  character: 'Personaje',
  inheritSkill: 'Heredar habilidades',
  inheritSkillConfirm:
    'El héroe consumido desaparecerá y tu personaje heredará sus habilidades y sus niveles.',
  inheritSkillStarTooHigh: createTemplate(
    'Las habilidades de este héroe ya llegan al nivel máximo con {1} estrellas. Usar un héroe con más estrellas desperdicia recursos.',
  ),
};
