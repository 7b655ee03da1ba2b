import type * as english from '@/i18n/en-US/ui/solitary';

export const solitary: typeof english.solitary = {
  dailyStage: 'Palapag Ngayon',
  helpTips: [
    'Nagre-reset araw-araw ang dungeon, mga item, at paninda nito.',
    'Natatandaan ang pinakamataas mong palapag: bawat araw ay nagsisimula nang 15 palapag na mas mababa.',
  ],
  lineup: 'Piliin ang mga Bayani Mo',
  lineupTip: 'Pumili ng hanggang anim na bayani para sa hamon ngayon.',
  shopTip: 'I-tap ang Coin ng Solitary para punan ang random na paninda.',
  supply: {
    16: 'Punan',
    17: 'Ibalik ang Energy',
    18: 'Ibalik ang HP',
    19: 'Lasunin ang Boss',
  },
};
