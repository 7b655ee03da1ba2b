import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/wheel';

export const wheel: typeof english.wheel = {
  button: createTemplate('抽×{1}'),
  buyLuckySilver: '購買幸運銀幣',
  helpTips: [
    '使用幸運銀幣或鑽石轉動轉盤。',
    '高級轉盤獎勵更好，每次花費也更高。',
    '每週抽獎次數達標，另有額外獎勵。',
  ],
  refreshTitle: '確認重新整理',
  skipAnim: '跳過動畫',
  weeklySpins: '每週抽獎',
  wheelBasic: '基礎',
  wheelPremium: '高級',
};
