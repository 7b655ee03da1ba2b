import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/wheel';

export const wheel: typeof english.wheel = {
  button: createTemplate('I-spin ×{1}'),
  buyLuckySilver: 'Bumili ng Lucky Silver Coin',
  helpTips: [
    'Gumamit ng Lucky Silver Coin o Diamante para mag-spin ng reward.',
    'Mas maganda ang reward ng premium wheel pero mas mahal bawat spin.',
    'May dagdag na reward ang lingguhang bilang ng spin.',
  ],
  refreshTitle: 'Kumpirmahin ang Refresh',
  skipAnim: 'Laktawan ang Animasyon',
  weeklySpins: 'Spin Ngayong Linggo',
  wheelBasic: 'Basic',
  wheelPremium: 'Premium',
};
