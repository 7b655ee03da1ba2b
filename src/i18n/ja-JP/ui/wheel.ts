import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/wheel';

export const wheel: typeof english.wheel = {
  button: createTemplate('回す×{1}'),
  buyLuckySilver: 'ラッキーシルバーコインを購入',
  helpTips: [
    'ラッキーシルバーコインかダイヤで回して、報酬を獲得しましょう。',
    'プレミアムは報酬が豪華なぶん、1回の消費も多くなります。',
    '1週間に回した回数に応じて、追加報酬がもらえます。',
  ],
  refreshTitle: '更新の確認',
  skipAnim: '演出スキップ',
  weeklySpins: '今週の回数',
  wheelBasic: 'ノーマル',
  wheelPremium: 'プレミアム',
};
