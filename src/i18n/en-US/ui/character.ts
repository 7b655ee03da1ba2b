/*
 * Holds wording for the Character's attribute points and skill inheritance.
 */
import { createTemplate } from '@/i18n-shared/template';

/**
 * The two mapping messages differ only in the percent sign after {1}: with 5 and "HP" they read
 * "Per point +5 HP" and "Per point +5% HP".
 */
export const character = {
  attrAllocate: 'Allocate',
  attrMappingFlat: createTemplate('Per point +{1} {2}'),
  attrMappingPercent: createTemplate('Per point +{1}% {2}'),
  character: 'Character',
  inheritSkill: 'Inherit Skills',
  inheritSkillConfirm:
    'The consumed hero will disappear, and the Character will inherit its skills and skill levels.',
  inheritSkillStarTooHigh: createTemplate(
    "This hero's skills have reached the max level at {1} star. Using a higher-star hero will waste extra resources.",
  ),
};
