/*
 * Supplies the Arabic texts for the player's character.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/character';

/**
 * In the `attrMapping*` pair {1} is the amount and {2} the attribute name; the percent variant
 * adds the sign itself, so pass 5, not "5٪". Inheriting a skill consumes the hero, as the
 * confirmation says.
 */
export const character: typeof english.character = {
  attrAllocate: 'توزيع',
  attrMappingFlat: createTemplate('لكل نقطة +{1} {2}'),
  attrMappingPercent: createTemplate('لكل نقطة +{1}٪ {2}'),
  character: 'الشخصية',
  inheritSkill: 'وراثة المهارات',
  inheritSkillConfirm: 'سيختفي البطل المستهلك، وترث شخصيتك مهاراته ومستوياتها.',
  inheritSkillStarTooHigh: createTemplate(
    'بلغت مهارات هذا البطل أعلى مستوى عند {1} نجوم. استخدام بطل بنجوم أكثر يهدر موارد إضافية.',
  ),
};
