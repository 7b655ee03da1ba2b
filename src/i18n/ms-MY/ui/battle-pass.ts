import type * as english from '@/i18n/en-US/ui/battle-pass';

export const battlePass: typeof english.battlePass = {
  dailyQuest: 'Harian',
  helpTips: [
    'Selesaikan tugas untuk mendapat mata Pas Pertempuran dan membuka ganjaran.',
    'Aktifkan laluan premium untuk ganjaran tambahan pada setiap peringkat.',
    'Anda boleh menetapkan semula pas menjelang akhir musim jika syarat dipenuhi.',
  ],
  loginToday: 'Log Masuk Hari Ini',
  point: 'Mata Pas Pertempuran',
  resetTips: [
    'Sila tuntut semua ganjaran yang tersedia dahulu.',
    'Set semula hanya tersedia apabila kurang daripada 30 hari berbaki dan anda mempunyai sekurang-kurangnya 800 mata.',
    'Set semula akan memadam semua mata, dan ganjaran tambahan perlu diaktifkan semula.',
  ],
  seasonalQuest: 'Musim',
  weeklyQuest: 'Mingguan',
};
