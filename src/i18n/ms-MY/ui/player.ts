/*
 * Supplies Malay text for player profiles, the player menu, character naming and online status.
 * The naming messages take their limits as values, while the other entries are fixed strings.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/player';

/**
 * A limit of 12 passed to name.maxWidth reads "tidak boleh melebihi 12 aksara". name.invalid
 * spells out the naming rule, no special characters and one space in the middle, so it has to
 * change together with that rule.
 */
export const player: typeof english.player = {
  avatar: {
    ariaLabel: 'Gambar Profil',
    description: 'Ketik gambar untuk menukar',
  },
  crystal: {
    convert: 'Tukar kepada Berlian',
    convertTips: 'Berlian tidak boleh ditukar kembali menjadi Kristal',
  },
  deleted: '[Dipadam]',
  identifier: 'ID',
  leaderboardTips: 'Papan kedudukan hanya memaparkan pemain yang aktif dalam 3 hari lepas.',
  lineup: {
    tips: 'Ketik wira untuk butiran',
  },
  me: 'Saya',
  menu: {
    add: 'Tambah Rakan',
    block: 'Sekat',
    chat: 'Sembang',
    mail: 'Mel',
    report: 'Laporkan',
    view: 'Lihat',
  },
  name: {
    change: 'Tukar Nama',
    create: {
      cardTitle: 'Cipta Watak',
      submit: 'Cipta',
    },
    invalid: 'Aksara khas tidak dibenarkan. Satu ruang di tengah dibenarkan.',
    label: 'Nama Watak',
    maxWidth: createTemplate('Nama watak tidak boleh melebihi {1} aksara'),
    minWidth: createTemplate('Nama watak mesti sekurang-kurangnya {1} aksara'),
    random: 'Rawak',
  },
  status: {
    offline: 'Luar Talian',
    online: 'Dalam Talian',
  },
};
