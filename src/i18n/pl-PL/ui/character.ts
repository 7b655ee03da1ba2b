/*
 * Provides the Polish text for the player's own character: attribute points and skills inherited
 * from a consumed hero.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/character';

/**
 * The two mapping templates differ only in the percent sign: 2 and "Atak" give "+2 Atak" or "+2%
 * Atak".
 */
export const character: typeof english.character = {
  attrAllocate: 'Rozdziel',
  attrMappingFlat: createTemplate('Za punkt +{1} {2}'),
  attrMappingPercent: createTemplate('Za punkt +{1}% {2}'),
  character: 'Postać',
  inheritSkill: 'Przejmij umiejętności',
  inheritSkillConfirm: 'Zużyty bohater zniknie, a Postać przejmie jego umiejętności wraz z ich poziomami.',
  inheritSkillStarTooHigh: createTemplate(
    'Umiejętności tego bohatera osiągnęły maksymalny poziom przy {1} gwiazdkach. Użycie bohatera z większą liczbą gwiazdek zmarnuje dodatkowe zasoby.',
  ),
};
