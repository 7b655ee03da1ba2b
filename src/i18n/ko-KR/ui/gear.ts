import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/gear';

export const gear: typeof english.gear = {
  bound: '귀속됨',
  capacitySubject: '장비 가방',
  equip: '장착',
  equipAll: '모두 장착',
  forge: '합성',
  forgeTitle: '장비 합성',
  identifiedViewAttrsDesc: createTemplate('획득 시 감정된 장비에 1~{1}개의 속성이 무작위로 부여됩니다.'),
  identifiedViewDesc: createTemplate('획득 시 감정된 장비에 1~{1}개의 속성이 무작위 품질로 부여됩니다.'),
  identify: '감정',
  identifyPreviewDesc: createTemplate('1~{1}개의 속성이 무작위 품질로 생성됩니다'),
  identifySigil: {
    label: '최소 품질',
    none: '무작위',
    tier: createTemplate('최소 {1} ({2}개)'),
  },
  identifyTips: '미감정 장비는 영웅이, 감정된 장비는 캐릭터가 장착해요.',
  select: '선택',
  sell: {
    confirm: '영웅 등급 이상의 장비를 판매하시겠습니까?',
  },
  sellBatch: '일괄 판매',
  unbind: '귀속 해제',
  unbindTip: '귀속을 해제하면 [feat:auction]에 등록하여 거래할 수 있어요.',
  unbound: '미귀속',
  unequip: '해제',
  unequipAll: '모두 해제',
  loot: '아무것도 찾지 못했어요',
};
