/*
 * Indonesian text for player profiles: avatar, name, online status, the menu of actions on another
 * player and the one-way exchange of crystals into diamonds.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/player';

/**
 * Name errors split into forbidden characters and length, with the length bound passed as {1}; a
 * bound of 12 gives "maksimal 12 karakter". The leaderboard's 3-day activity window is fixed text.
 */
export const player: typeof english.player = {
  avatar: {
    ariaLabel: 'Avatar',
    description: 'Ketuk avatar untuk mengganti',
  },
  crystal: {
    convert: 'Tukar ke Berlian',
    convertTips: 'Berlian tidak dapat ditukar kembali menjadi Kristal',
  },
  deleted: '[Dihapus]',
  identifier: 'ID',
  leaderboardTips: 'Papan peringkat hanya menampilkan pemain yang aktif dalam 3 hari terakhir.',
  lineup: {
    tips: 'Ketuk hero untuk melihat rincian',
  },
  me: 'Saya',
  menu: {
    add: 'Tambah Teman',
    block: 'Blokir',
    chat: 'Chat',
    mail: 'Surat',
    report: 'Laporkan',
    view: 'Lihat',
  },
  name: {
    change: 'Ganti Nama',
    create: {
      cardTitle: 'Buat Karakter',
      submit: 'Buat',
    },
    invalid: 'Karakter khusus tidak diperbolehkan. Satu spasi di tengah diperbolehkan.',
    label: 'Nama Karakter',
    maxWidth: createTemplate('Nama karakter maksimal {1} karakter'),
    minWidth: createTemplate('Nama karakter minimal {1} karakter'),
    random: 'Acak',
  },
  status: {
    offline: 'Offline',
    online: 'Online',
  },
};
