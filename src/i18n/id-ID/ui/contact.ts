/*
 * Indonesian text for friends and blocked players: requests, recommendations, gifts and the empty
 * state of the different lists.
 */
import type * as english from '@/i18n/en-US/ui/contact';

/**
 * The [item:10017] tag stays inside a plain string, so it must be kept character for character
 * while the words around it are translated.
 */
export const contact: typeof english.contact = {
  accept: 'Terima',
  add: 'Tambah',
  applied: 'Permintaan terkirim, menunggu persetujuan',
  blocked: 'Pemain diblokir',
  blockTips: 'Anda tidak akan menerima pesan dari pemain yang diblokir.',
  blockTitle: 'Blokir Pemain',
  confirmRemove: 'Yakin ingin menghapus kontak ini?',
  emptyBlocked: 'Tidak ada pemain diblokir',
  emptyFriend: 'Tidak ada teman',
  emptyPending: 'Tidak ada permintaan pertemanan',
  emptyRecommend: 'Belum ada rekomendasi teman. Silakan coba lagi nanti.',
  friendshipReceiveDailyLimit: 'Batas klaim harian [item:10017] tercapai',
  newApplication: 'Permintaan pertemanan baru',
  receiveGift: 'Terima hadiah',
  recommend: 'Rekomendasi',
  reject: 'Tolak',
  remove: 'Hapus',
  sendGift: 'Kirim hadiah',
};
