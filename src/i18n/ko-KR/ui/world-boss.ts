import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/world-boss';

export const worldBoss: typeof english.worldBoss = {
  battleGain: '전투 보상',
  challenge: '도전',
  challengeTimes: '도전 횟수',
  damages: '피해 순위',
  detailHint: '눌러서 자세히 보기',
  helpTips: [
    '월드 보스는 정해진 시간에 나타나요. 달아나기 전에 도전하세요.',
    '최근 기록 10개만 남아요. 보상은 제때 받아 주세요.',
    '월드 보스를 처치하면 일정 시간 동안 캠페인 방치 보상이 늘어나요.',
  ],
  history: '최근 기록',
  historyEmpty: '최근 기록이 없어요',
  historyHint: '월드 보스 기록은 최근 10개만 남아요. 보상은 제때 받아 주세요.',
  idleBonus: '처치의 축복',
  idleBonusActive: createTemplate('방치 {2} +{1}'),
  idleBonusClaimHint: '방치 보상을 받는 순간의 축복 상태가 적용돼요. 보스가 달아나면 축복을 받을 수 없어요.',
  idleBonusDesc: createTemplate('이 월드 보스를 처치하면 캠페인 방치 {2} +{1}가 {3} 동안 적용됩니다.'),
  killGain: '처치 보상',
  killNotice: createTemplate('세계 군주가 {1}에게 처치당했습니다'),
  myDamage: '내 피해',
  notParticipated: '불참',
  outcomeEscaped: '달아남',
  outcomeKilled: '처치됨',
  rankGainPct: createTemplate('보상 {1}'),
  skipBattle: '전투 건너뛰기',
};
