import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/character';

export const character: typeof english.character = {
  attrAllocate: '분배',
  attrMappingFlat: createTemplate('포인트당 +{1} {2}'),
  attrMappingPercent: createTemplate('포인트당 +{1}% {2}'),
  character: '캐릭터',
  inheritSkill: '스킬 계승',
  inheritSkillConfirm: '소모한 영웅은 사라지고, 캐릭터가 그 스킬과 스킬 레벨을 이어받아요.',
  inheritSkillStarTooHigh: createTemplate(
    '이 영웅의 스킬은 {1}성에서 최대 레벨에 도달했습니다. 더 높은 성급의 영웅을 사용하면 추가 자원이 낭비됩니다.',
  ),
};
