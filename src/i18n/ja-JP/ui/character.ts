import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/character';

export const character: typeof english.character = {
  attrAllocate: '割り振り',
  attrMappingFlat: createTemplate('1ポイントにつき+{1} {2}'),
  attrMappingPercent: createTemplate('1ポイントにつき+{1}% {2}'),
  character: 'キャラクター',
  inheritSkill: 'スキルを継承',
  inheritSkillConfirm: '消費した英雄は消え、キャラクターがそのスキルとスキルレベルを継承します。',
  inheritSkillStarTooHigh: createTemplate(
    'この英雄のスキルは星{1}で最大レベルに達しています。より高い星の英雄を使うと余分な資源が無駄になります。',
  ),
};
