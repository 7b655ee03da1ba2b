import type * as english from '@/i18n/en-US/ui/battle-pass';

export const battlePass: typeof english.battlePass = {
  dailyQuest: 'Günlük',
  helpTips: [
    'Savaş Bileti puanı kazanmak ve ödül açmak için görevleri tamamlayın.',
    'Her kademede ek ödül için premium yolu etkinleştirin.',
    'Koşullar sağlanınca sezon sonuna doğru bileti sıfırlayabilirsiniz.',
  ],
  loginToday: 'Bugün Giriş Yap',
  point: 'Savaş Bileti Puanı',
  resetTips: [
    'Lütfen önce mevcut tüm ödülleri alın.',
    'Sıfırlama yalnızca 30 günden az kaldığında ve en az 800 puanınız varken yapılabilir.',
    'Sıfırlama tüm puanları siler ve ek ödüllerin yeniden etkinleştirilmesini gerektirir.',
  ],
  seasonalQuest: 'Sezonluk',
  weeklyQuest: 'Haftalık',
};
