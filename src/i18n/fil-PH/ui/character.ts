/*
 * Labels attribute allocation and skill inheritance for the player's character in Filipino.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/character';

/**
 * attrMappingPercent adds the percent sign itself, so pass 5, not 5%, to get "+5%". The
 * confirmation warns that the hero used for inheritance is lost.
 */
export const character: typeof english.character = {
  attrAllocate: 'Ilaan',
  attrMappingFlat: createTemplate('Bawat point +{1} {2}'),
  attrMappingPercent: createTemplate('Bawat point +{1}% {2}'),
  character: 'Karakter',
  inheritSkill: 'Magmana ng Skill',
  inheritSkillConfirm:
    'Mawawala ang gagastusing bayani, at mamanahin ng Karakter ang mga skill at skill level nito.',
  inheritSkillStarTooHigh: createTemplate(
    'Naabot na ng skills ng bayaning ito ang max level sa {1} star. Ang paggamit ng mas mataas na star na bayani ay mag-aaksaya ng extra resources.',
  ),
};
