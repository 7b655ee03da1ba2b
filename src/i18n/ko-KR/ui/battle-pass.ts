/*
 * Contains the battle pass texts in Korean.
 */
import type * as english from '@/i18n/en-US/ui/battle-pass';

/**
 * The reset conditions, under 30 days left and at least 800 points, are written into the text, not
 * filled in.
 */
export const battlePass: typeof english.battlePass = {
  dailyQuest: '일일',
  helpTips: [
    '임무를 완료해 배틀패스 포인트를 모으고 보상을 받으세요.',
    '프리미엄을 활성화하면 단계마다 추가 보상을 받아요.',
    '시즌이 끝날 무렵 조건을 만족하면 배틀패스를 초기화할 수 있어요.',
  ],
  loginToday: '오늘 로그인하기',
  point: '배틀패스 포인트',
  resetTips: [
    '먼저 받을 수 있는 보상을 모두 받아 주세요.',
    '남은 기간이 30일 미만이고 포인트가 800 이상일 때만 초기화할 수 있어요.',
    '초기화하면 포인트가 모두 사라지고, 추가 보상을 다시 활성화해야 해요.',
  ],
  seasonalQuest: '시즌',
  weeklyQuest: '주간',
};
