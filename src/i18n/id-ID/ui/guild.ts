/*
 * Indonesian text for guilds: joining and founding, membership and ranks, donations, guild skills,
 * the guild boss, the leader election and the settings. Strings are grouped by feature, and a
 * group usually pairs a short label with longer tips or a confirmation question. Templates serve
 * two purposes here: confirmations that name a player, and limit messages that receive the bound
 * as {1}. The English import is used for its type alone and is erased at build time, so this
 * module does not load the English text at run time.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/guild';

/**
 * Square-bracket tags must survive translation unchanged, and {1} sits inside the player tag:
 * passing 42 to the demotion prompt produces "[player:42]". Demotion names the member position and
 * promotion the officer one, so the enum tags must not be swapped. Other figures are literals that
 * need an edit when the rules change: 20.000 contribution for free boss claims (the dot is the
 * Indonesian thousands separator, so twenty thousand), three days for both the leader's absence
 * and the election, and one day of waiting after leaving.
 */
export const guild: typeof english.guild = {
  badge: {
    description: 'Ketuk lencana untuk menggantinya.',
    dialog: 'Pilih Lencana Guild',
  },
  boss: {
    battleGain: 'Hadiah Pertarungan',
    challenge: 'Tantang',
    challengeTimes: 'Kesempatan',
    claimTips: [
      'Pakai Berlian untuk mengklaim hadiah boss dari sebelum Anda bergabung.',
      'Anda dapat mengklaimnya gratis saat kontribusi Anda melebihi 20.000.',
    ],
    damages: 'Peringkat Kerusakan',
    helpTips: [
      'Beri kerusakan pada boss guild untuk hadiah sesuai peringkat Anda.',
      'Kesempatan menantang dibatasi setiap hari.',
      'Hadiah dari sebelum Anda bergabung mungkin memerlukan Berlian, kecuali kontribusi Anda cukup tinggi.',
    ],
    label: 'Boss Guild',
    notParticipated: 'Tidak Ikut',
    skipBattle: 'Lewati Pertarungan',
  },
  buff: {
    helpTips: [
      'Efek skill guild Anda hanya berlaku untuk hero Anda sendiri.',
      'Skill guild tetap ada bila Anda pindah ke guild lain.',
    ],
    label: 'Skill Guild',
    resetTips: 'Mereset skill mengembalikan semua Emas dan bahan yang terpakai.',
    upgrade1: 'Naik 1',
    upgrade5: 'Naik 5',
  },
  changeName: 'Ganti Nama Guild',
  configTitle: 'Pengaturan Guild',
  create: 'Buat',
  demote: {
    label: 'Turunkan',
    tips: createTemplate('Yakin ingin menurunkan [player:{1}] menjadi [enum:guildPosition.member]?'),
  },
  donate: 'Donasi',
  election: {
    helpTips: [
      'Jika tidak ada Ketua Guild, atau Ketua offline lebih dari 3 hari, anggota dapat mencalonkan diri.',
      'Pemilihan berlangsung 3 hari, dan calon dengan kontribusi tertinggi menjadi Ketua baru.',
    ],
    label: 'Calonkan Diri',
    tips: 'Yakin ingin ikut pemilihan Ketua Guild?',
  },
  helpTips: [
    'Berdonasilah untuk mendapat kontribusi dan koin guild.',
    'Ikuti kegiatan guild seperti Boss Guild dan Skill Guild agar makin kuat bersama.',
  ],
  kickOut: {
    label: 'Keluarkan',
    tips: createTemplate('Yakin ingin mengeluarkan [player:{1}] dari guild?'),
  },
  list: {
    empty: 'Guild tidak ditemukan',
    label: 'Daftar Guild',
  },
  log: {
    empty: 'Belum ada catatan guild',
    label: 'Catatan Guild',
  },
  member: {
    badge: 'Guild',
    count: 'Anggota',
    empty: 'Tidak ada anggota',
    label: 'Anggota Guild',
  },
  minCp: {
    description: 'Kekuatan Tempur minimum untuk bergabung',
    label: 'KT Minimum',
    max: createTemplate('Batas CP maksimal adalah {1}'),
    min: createTemplate('Batas CP minimal adalah {1}'),
  },
  minLevel: {
    description: 'Level minimum untuk bergabung',
    label: 'Level Minimum',
    max: createTemplate('Batas level maksimal adalah {1}'),
    min: createTemplate('Batas level minimal adalah {1}'),
  },
  name: {
    invalid: 'Nama guild tidak boleh berisi karakter khusus; satu spasi di tengah diperbolehkan.',
    label: 'Nama Guild',
    maxWidth: createTemplate('Nama guild tidak boleh lebih dari {1} karakter.'),
    minWidth: createTemplate('Nama guild minimal {1} karakter.'),
  },
  notice: {
    description: 'Pengumuman guild, terlihat oleh semua anggota',
    empty: 'Tidak ada pengumuman',
    label: 'Pengumuman',
    max: createTemplate('Pengumuman maksimal {1} karakter.'),
  },
  notJoined: 'Belum punya guild',
  promote: {
    label: 'Naikkan',
    tips: createTemplate('Yakin ingin menaikkan [player:{1}] menjadi [enum:guildPosition.officer]?'),
  },
  quit: {
    label: 'Keluar',
    tips: 'Anda baru dapat bergabung dengan guild lain sehari setelah keluar.',
  },
  settings: {
    badge: 'Ganti Lencana',
    config: 'Ubah',
    name: 'Ganti Nama',
  },
  transfer: {
    label: 'Transfer',
    tips: createTemplate('Yakin ingin mentransfer guild kepada [player:{1}]?'),
  },
};
