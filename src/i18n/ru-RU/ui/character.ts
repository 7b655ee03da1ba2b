/*
 * Holds Russian texts for allocating attribute points and inheriting skills from a hero.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/character';

/**
 * attrMappingPercent adds the % sign itself, so pass 5 rather than 0.05 to get "+5%". The
 * confirmation warns that the absorbed hero is lost.
 */
export const character: typeof english.character = {
  attrAllocate: 'Распределить',
  attrMappingFlat: createTemplate('За очко +{1} {2}'),
  attrMappingPercent: createTemplate('За очко +{1}% {2}'),
  character: 'Персонаж',
  inheritSkill: 'Унаследовать навыки',
  inheritSkillConfirm: 'Поглощённый герой исчезнет, а персонаж унаследует его навыки и их уровни.',
  inheritSkillStarTooHigh: createTemplate(
    'Навыки этого героя достигли максимального уровня при {1} зв. Использование героя с большим числом звёзд потратит лишние ресурсы.',
  ),
};
