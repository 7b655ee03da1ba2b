import type * as english from '@/i18n/en-US/ui/bounty';

export const bounty: typeof english.bounty = {
  freeRefresh: 'Ücretsiz Yenileme',
  helpTips: [
    'Ödül kazanmak için kahramanları ödül görevlerine gönderin.',
    'Görevler yıldız ister; uygun kahramanlar daha hızlı tamamlar.',
    'Görev listesi her gün sınırlı sayıda ücretsiz yenilenir.',
  ],
  nonMatched: 'Uygun kahraman yok',
  quest: {
    dialog: 'Görevi Başlat',
    limit: 'Etkin Görev Limiti',
  },
  speedup: 'Hızlandır',
};
