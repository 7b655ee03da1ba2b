import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/campaign';

export const campaign: typeof english.campaign = {
  challenge: '挑戦',
  clearGain: 'クリア報酬',
  fastReward: {
    desc: createTemplate('{1}時間分の放置報酬を即座に受け取る'),
    label: '高速報酬',
    remaining: '本日の残り',
  },
  helpTips: [
    'キャンペーンのステージでは、時間とともに放置報酬がたまります。',
    '今の難易度をクリアすると、次の難易度が開放されます。',
  ],
  idleGain: createTemplate('{1}秒ごとに報酬を獲得'),
  progress: '進行度',
  stageGain: 'ステージ報酬',
  status: {
    inProgress: '進行中',
    notStarted: '未開始',
  },
};
