/*
 * Holds the Indonesian interface text for adventure mode: quests, automatic walking, the Dawn Box,
 * the help wiki and the world map. Fixed text is a plain string, and text with a value in it is
 * wrapped in createTemplate.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/adventure';

/**
 * recordSummary only prints its four numbers and adds nothing up. With 3, 12, 10 and 2 it reads
 * "Tercatat 3/12 (Dasar 10 + VIP 2)", so the caller has to pass a total that agrees with the base
 * and VIP parts. claimedTips takes a named value, name, while unlockHint takes its level by
 * position.
 */
export const adventure: typeof english.adventure = {
  accept: 'Terima',
  autoWalkStoppedForAcceptableQuest:
    'Ada misi baru. Gerak otomatis berhenti. Anda dapat mengubahnya di Pengaturan.',
  claim: 'Klaim',
  claimedTips: createTemplate('Misi selesai: {name}'),
  dawnBox: {
    available: 'Catat Lokasi',
    desc: 'Kotak Fajar dapat mencatat lokasi di peta. Ketuk lokasi tercatat untuk teleportasi kembali dengan cepat.',
    label: 'Kotak Fajar',
    pin: 'Sematkan',
    recordSummary: createTemplate('Tercatat {1}/{2} (Dasar {3} + VIP {4})'),
  },
  focus: 'Tampilkan Posisi Saya',
  givenBy: 'Pemberi',
  goals: 'Target Misi',
  guide: 'Panduan Misi',
  helpTips: [
    'Terima misi dari NPC dan selesaikan targetnya di peta.',
    'Gunakan Kotak Fajar untuk mencatat lokasi dan teleportasi kembali dengan cepat.',
    'Peta Dunia menunjukkan hubungan antarwilayah; kunjungi suatu wilayah untuk menjelajahinya.',
  ],
  nextStep: 'Lanjut',
  npc: 'NPC',
  players: 'Pemain Lain',
  prevStep: 'Sebelumnya',
  quest: 'Misi',
  questsEmpty: 'Tidak ada misi aktif',
  removeConfirm: 'Yakin ingin meninggalkan misi ini?',
  returnTo: 'Kembali ke',
  rewards: 'Hadiah',
  stopAutoWalk: 'Stop',
  unlockHint: createTemplate('Mode Petualangan terbuka di Lv. {1}'),
  wiki: {
    empty: 'Tidak ada entri yang cocok',
    label: 'Bantuan',
    transfer: 'Teleportasi',
    travel: 'Pergi',
  },
  worldMap: {
    desc: 'Menunjukkan hubungan wilayah-wilayah besar. Bepergianlah di dalam wilayah untuk berpindah.',
    label: 'Peta Dunia',
    regionNotVisited: 'Anda belum mencapai wilayah ini dan tidak dapat melihat peta rincinya.',
  },
};
