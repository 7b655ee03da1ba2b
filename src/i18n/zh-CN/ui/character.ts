/*
 * Chinese texts for the player's character: attribute points and skill inheritance.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/character';

/**
 * The percent sign in attrMappingPercent is literal, so pass 5 rather than 0.05 to show 5%.
 */
export const character: typeof english.character = {
  attrAllocate: '分配',
  attrMappingFlat: createTemplate('每点+{1} {2}'),
  attrMappingPercent: createTemplate('每点+{1}%{2}'),
  character: '角色',
  inheritSkill: '继承技能',
  inheritSkillConfirm: '消耗的英雄将消失，角色将继承其技能及技能等级。',
  inheritSkillStarTooHigh: createTemplate('该英雄技能已在{1}星达到上限，使用更高星英雄将浪费额外资源。'),
};
