/*
 * Contains the arena's Korean texts.
 */
import type * as english from '@/i18n/en-US/ui/arena';

/**
 * helpTips covers the solo arena, while hubHelpTips explains the choice between solo and team play
 * and what the two modes share.
 */
export const arena: typeof english.arena = {
  attack: '공격',
  buyTickets: '도전권 구매',
  dailyRewards: '일일',
  defend: '방어',
  freeTimes: '무료',
  helpTips: [
    '시즌에 참여하기 전에 방어 진형을 설정해 주세요.',
    '공격에서 이기면 점수와 보상을 얻어요. 일일 순위와 시즌 순위에도 보상이 있어요.',
    '매일 무료 도전 횟수가 정해져 있어요. 추가 횟수는 다이아몬드로 구매할 수 있어요.',
  ],
  hubHelpTips: [
    '자유 아레나에서 혼자 순위를 겨루거나, 팀 아레나에서 세 명이 한 팀으로 싸우세요.',
    '두 모드는 시즌 기간, 도전권, 아레나 상점을 함께 써요.',
  ],
  replays: '다시보기',
  resultTitle: '결과',
  score: '점수',
  seasonRewards: '시즌',
  skipBattle: '전투 건너뛰기',
  soloName: '자유 아레나',
};
