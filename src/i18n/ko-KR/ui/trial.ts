import type * as english from '@/i18n/en-US/ui/trial';

export const trial: typeof english.trial = {
  claimDirect: '즉시 수령',
  claimHint: '전투를 건너뛰고 보상을 1회 받아요. 도전 횟수를 1회 소모해요.',
  matchHint: '이기면 보상이 두 배, 져도 횟수는 줄지 않아요. 전투력이 비슷한 상대와 겨뤄요.',
  skipBattle: '전투 건너뛰기',
  trialExp: '경험치 시련',
  trialGold: '골드 시련',
  trialHero: '영웅 시련',
};
