import type * as english from '@/i18n/en-US/ui/solitary';

export const solitary: typeof english.solitary = {
  dailyStage: 'Bugünkü Katlar',
  helpTips: [
    'Zindan, eşyaları ve mağaza stoku her gün sıfırlanır.',
    'En yüksek katınız hatırlanır: her gün onun 15 kat altından başlarsınız.',
  ],
  lineup: 'Kahramanlarınızı Seçin',
  lineupTip: 'Bugünkü mücadele için altıya kadar kahraman seçin.',
  shopTip: 'Rastgele bir ürünü yenilemek için Yalnızlık Parasına dokunun.',
  supply: {
    16: 'Stok Yenile',
    17: 'Enerji Yenile',
    18: 'Can Yenile',
    19: 'Patronu Zehirle',
  },
};
