import type * as english from '@/i18n/en-US/ui/contact';

export const contact: typeof english.contact = {
  accept: 'Kabul Et',
  add: 'Ekle',
  applied: 'İstek gönderildi, onay bekliyor',
  blocked: 'Oyuncu engellendi',
  blockTips: 'Engellenen oyunculardan mesaj almazsınız.',
  blockTitle: 'Oyuncuyu Engelle',
  confirmRemove: 'Bu kişiyi kaldırmak istediğinize emin misiniz?',
  emptyBlocked: 'Engellenen oyuncu yok',
  emptyFriend: 'Arkadaş yok',
  emptyPending: 'Arkadaşlık isteği yok',
  emptyRecommend: 'Şu anda önerilen arkadaş yok. Lütfen daha sonra tekrar deneyin.',
  friendshipReceiveDailyLimit: 'Günlük [item:10017] alma sınırına ulaşıldı',
  newApplication: 'Yeni arkadaşlık isteği geldi',
  receiveGift: 'Hediyeyi al',
  recommend: 'Önerilen',
  reject: 'Reddet',
  remove: 'Kaldır',
  sendGift: 'Hediye gönder',
};
