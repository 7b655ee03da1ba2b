import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/guild';

export const guild: typeof english.guild = {
  badge: {
    description: 'Ketik lencana untuk menukarnya.',
    dialog: 'Pilih Lencana Persatuan',
  },
  boss: {
    battleGain: 'Ganjaran Pertempuran',
    challenge: 'Cabar',
    challengeTimes: 'Percubaan',
    claimTips: [
      'Belanjakan Berlian untuk menuntut ganjaran bos sebelum anda menyertai.',
      'Anda boleh menuntutnya secara percuma apabila sumbangan anda melebihi 20,000.',
    ],
    damages: 'Kedudukan Kerosakan',
    helpTips: [
      'Beri kerosakan kepada bos persatuan untuk ganjaran mengikut kedudukan anda.',
      'Percubaan mencabar dihadkan setiap hari.',
      'Ganjaran sebelum anda menyertai mungkin memerlukan Berlian, melainkan sumbangan anda cukup tinggi.',
    ],
    label: 'Bos Persatuan',
    notParticipated: 'Tidak Menyertai',
    skipBattle: 'Langkau Pertempuran',
  },
  buff: {
    helpTips: [
      'Kesan kemahiran persatuan hanya untuk wira anda sendiri.',
      'Kemahiran persatuan kekal jika anda berpindah ke persatuan lain.',
    ],
    label: 'Kemahiran Persatuan',
    resetTips: 'Set semula kemahiran memulangkan semua Emas dan bahan yang digunakan.',
    upgrade1: 'Naik 1',
    upgrade5: 'Naik 5',
  },
  changeName: 'Tukar Nama Persatuan',
  configTitle: 'Tetapan Persatuan',
  create: 'Cipta',
  demote: {
    label: 'Turunkan',
    tips: createTemplate(
      'Adakah anda pasti mahu menurunkan [player:{1}] kepada [enum:guildPosition.member]?',
    ),
  },
  donate: 'Derma',
  election: {
    helpTips: [
      'Jika tiada Ketua Persatuan, atau Ketua di luar talian lebih 3 hari, ahli boleh bertanding.',
      'Pemilihan berlangsung 3 hari, dan calon dengan sumbangan tertinggi menjadi Ketua baharu.',
    ],
    label: 'Bertanding',
    tips: 'Pasti mahu menyertai pemilihan Ketua Persatuan?',
  },
  helpTips: [
    'Derma untuk mendapat sumbangan dan syiling persatuan.',
    'Sertai aktiviti seperti Bos Persatuan dan Kemahiran Persatuan untuk kuat bersama.',
  ],
  kickOut: {
    label: 'Keluarkan',
    tips: createTemplate('Adakah anda pasti mahu mengeluarkan [player:{1}] dari persatuan?'),
  },
  list: {
    empty: 'Tiada persatuan ditemui',
    label: 'Senarai Persatuan',
  },
  log: {
    empty: 'Tiada log persatuan',
    label: 'Log Persatuan',
  },
  member: {
    badge: 'Persatuan',
    count: 'Ahli',
    empty: 'Tiada ahli',
    label: 'Ahli Persatuan',
  },
  minCp: {
    description: 'Kuasa Tempur minimum untuk menyertai',
    label: 'KT Minimum',
    max: createTemplate('Had KT maksimum ialah {1}'),
    min: createTemplate('Had KT minimum ialah {1}'),
  },
  minLevel: {
    description: 'Tahap minimum untuk menyertai',
    label: 'Tahap Minimum',
    max: createTemplate('Had tahap maksimum ialah {1}'),
    min: createTemplate('Had tahap minimum ialah {1}'),
  },
  name: {
    invalid: 'Nama persatuan tidak boleh mengandungi aksara khas; satu ruang di tengah dibenarkan.',
    label: 'Nama Persatuan',
    maxWidth: createTemplate('Nama persatuan tidak boleh melebihi {1} aksara.'),
    minWidth: createTemplate('Nama persatuan mesti sekurang-kurangnya {1} aksara.'),
  },
  notice: {
    description: 'Pengumuman persatuan, dapat dilihat semua ahli',
    empty: 'Tiada pengumuman',
    label: 'Pengumuman',
    max: createTemplate('Pengumuman tidak boleh melebihi {1} aksara.'),
  },
  notJoined: 'Tiada persatuan',
  promote: {
    label: 'Naikkan',
    tips: createTemplate(
      'Adakah anda pasti mahu menaikkan [player:{1}] kepada [enum:guildPosition.officer]?',
    ),
  },
  quit: {
    label: 'Keluar',
    tips: 'Anda hanya boleh menyertai persatuan lain sehari selepas keluar.',
  },
  settings: {
    badge: 'Tukar Lencana',
    config: 'Sunting',
    name: 'Tukar Nama',
  },
  transfer: {
    label: 'Pindahkan',
    tips: createTemplate('Adakah anda pasti mahu memindahkan persatuan kepada [player:{1}]?'),
  },
};
