/*
 * Holds the Vietnamese text for allocating attribute points and for inheriting a hero's skill.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/character';

/**
 * Both mapping templates take the amount as {1} and the attribute as {2}. The percent sign is
 * already in the second text, so 5 yields '+5%' and the value must come without a sign.
 */
export const character: typeof english.character = {
  attrAllocate: 'Phân điểm',
  attrMappingFlat: createTemplate('Mỗi điểm +{1} {2}'),
  attrMappingPercent: createTemplate('Mỗi điểm +{1}% {2}'),
  character: 'Nhân vật',
  inheritSkill: 'Kế thừa kỹ năng',
  inheritSkillConfirm:
    'Anh hùng bị tiêu hao sẽ biến mất, Nhân vật kế thừa kỹ năng và cấp kỹ năng của anh hùng đó.',
  inheritSkillStarTooHigh: createTemplate(
    'Kỹ năng anh hùng này đã đạt cấp tối đa ở {1} sao. Dùng anh hùng sao cao hơn sẽ lãng phí tài nguyên.',
  ),
};
