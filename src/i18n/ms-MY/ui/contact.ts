import type * as english from '@/i18n/en-US/ui/contact';

export const contact: typeof english.contact = {
  accept: 'Terima',
  add: 'Tambah',
  applied: 'Permintaan dihantar, menunggu kelulusan',
  blocked: 'Pemain disekat',
  blockTips: 'Anda tidak akan menerima mesej daripada pemain yang disekat.',
  blockTitle: 'Sekat Pemain',
  confirmRemove: 'Pasti mahu membuang kenalan ini?',
  emptyBlocked: 'Tiada pemain disekat',
  emptyFriend: 'Tiada rakan',
  emptyPending: 'Tiada permintaan rakan',
  emptyRecommend: 'Tiada cadangan rakan buat masa ini. Sila cuba lagi kemudian.',
  friendshipReceiveDailyLimit: 'Had tuntut harian [item:10017] tercapai',
  newApplication: 'Permintaan rakan baharu',
  receiveGift: 'Terima hadiah',
  recommend: 'Cadangan',
  reject: 'Tolak',
  remove: 'Buang',
  sendGift: 'Hantar hadiah',
};
