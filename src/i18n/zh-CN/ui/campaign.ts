/*
 * Chinese texts for campaign stages, idle income and quick rewards.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/campaign';

/**
 * Both plural branches of idleGain read the same, as Chinese does not inflect the unit: 5 gives
 * 每5秒获得奖励.
 */
export const campaign: typeof english.campaign = {
  challenge: '挑战',
  clearGain: '通关奖励',
  fastReward: {
    desc: createTemplate('立即领取{1}小时挂机收益'),
    label: '快速奖励',
    remaining: '今日剩余次数',
  },
  helpTips: ['战役关卡会随时间产出挂机奖励。', '通关当前难度后，即可解锁下一难度。'],
  idleGain: createTemplate('每{1, plural, one {#秒} other {#秒}}获得奖励'),
  progress: '进度',
  stageGain: '关卡奖励',
  status: {
    inProgress: '进行中',
    notStarted: '未开始',
  },
};
