/*
 * Contains the Korean campaign texts.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/campaign';

/**
 * fastReward.desc counts hours and idleGain counts seconds: 2 gives "2시간 방치 보상을 즉시 수령" in the
 * first and "2초마다 보상" in the second.
 */
export const campaign: typeof english.campaign = {
  challenge: '도전',
  clearGain: '클리어 보상',
  fastReward: {
    desc: createTemplate('{1, plural, one {#시간} other {#시간}} 방치 보상을 즉시 수령'),
    label: '빠른 보상',
    remaining: '오늘 남은 횟수',
  },
  helpTips: [
    '캠페인 스테이지에서는 시간이 지나면 방치 보상이 쌓여요.',
    '지금 난이도를 클리어하면 다음 난이도가 열려요.',
  ],
  idleGain: createTemplate('{1, plural, one {#초} other {#초}}마다 보상'),
  progress: '진행도',
  stageGain: '스테이지 보상',
  status: {
    inProgress: '진행 중',
    notStarted: '시작 전',
  },
};
