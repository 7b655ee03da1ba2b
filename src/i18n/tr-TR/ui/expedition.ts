import type * as english from '@/i18n/en-US/ui/expedition';

export const expedition: typeof english.expedition = {
  helpTips: [
    'Bir zorluk seçin, sonra ödül için keşif noktalarını temizleyin.',
    'Enerji ve can yenilemek veya düşen kahramanları diriltmek için erzak kullanın.',
  ],
  skipBattle: 'Savaşı Atla',
  supply: {
    6: 'Enerji Yenile',
    7: 'Can Yenile',
    8: 'Kahramanı Dirilt',
  },
};
