/*
 * Texts for attribute points and inherited skills.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/character';

/**
 * The percent template already holds the % sign: 0.5 and 暴擊 give 每點+0.5%暴擊.
 */
export const character: typeof english.character = {
  attrAllocate: '分配',
  attrMappingFlat: createTemplate('每點+{1} {2}'),
  attrMappingPercent: createTemplate('每點+{1}%{2}'),
  character: '角色',
  inheritSkill: '繼承技能',
  inheritSkillConfirm: '消耗的英雄將消失，角色將繼承其技能及技能等級。',
  inheritSkillStarTooHigh: createTemplate('該英雄技能已在{1}星達到上限，使用更高星英雄將浪費額外資源。'),
};
