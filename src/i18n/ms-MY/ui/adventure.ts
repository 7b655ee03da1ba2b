import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/adventure';

export const adventure: typeof english.adventure = {
  accept: 'Terima',
  autoWalkStoppedForAcceptableQuest:
    'Ada tugas baharu. Gerak automatik dihentikan. Anda boleh mengubahnya dalam Tetapan.',
  claim: 'Tuntut',
  claimedTips: createTemplate('Tugas selesai: {name}'),
  dawnBox: {
    available: 'Rakam Lokasi',
    desc: 'Kotak Fajar boleh merakam lokasi pada peta. Ketik lokasi yang dirakam untuk berteleport kembali dengan pantas.',
    label: 'Kotak Fajar',
    pin: 'Semat',
    recordSummary: createTemplate('Dirakam {1}/{2} (Asas {3} + VIP {4})'),
  },
  focus: 'Tunjukkan Kedudukan Saya',
  givenBy: 'Pemberi',
  goals: 'Sasaran Tugas',
  guide: 'Panduan Tugas',
  helpTips: [
    'Terima tugas daripada NPC dan selesaikan sasarannya pada peta.',
    'Gunakan Kotak Fajar untuk merakam lokasi dan berteleport kembali dengan pantas.',
    'Peta Dunia menunjukkan hubungan antara wilayah; lawati sesuatu wilayah untuk menjelajahinya.',
  ],
  nextStep: 'Seterusnya',
  npc: 'NPC',
  players: 'Pemain Lain',
  prevStep: 'Sebelumnya',
  quest: 'Tugas',
  questsEmpty: 'Tiada tugas aktif',
  removeConfirm: 'Pasti mahu meninggalkan tugas ini?',
  returnTo: 'Kembali kepada',
  rewards: 'Ganjaran',
  stopAutoWalk: 'Stop',
  unlockHint: createTemplate('Mod Pengembaraan dibuka pada Tahap {1}'),
  wiki: {
    empty: 'Tiada padanan',
    label: 'Bantuan',
    transfer: 'Teleport',
    travel: 'Pergi',
  },
  worldMap: {
    desc: 'Menunjukkan hubungan wilayah-wilayah besar. Kembaralah dalam wilayah untuk bergerak.',
    label: 'Peta Dunia',
    regionNotVisited: 'Anda belum sampai ke wilayah ini dan tidak boleh melihat peta terperincinya.',
  },
};
