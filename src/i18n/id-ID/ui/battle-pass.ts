/*
 * Holds the Indonesian text of the battle pass screen, including its reset conditions.
 */
import type * as english from '@/i18n/en-US/ui/battle-pass';

/**
 * The limits in resetTips are literal text, not placeholders. As worded, 29 days left with 800
 * points qualifies, but exactly 30 days does not. If the rule changes, edit the numbers here.
 */
export const battlePass: typeof english.battlePass = {
  dailyQuest: 'Harian',
  helpTips: [
    'Selesaikan misi untuk mendapat poin Battle Pass dan membuka hadiah.',
    'Aktifkan jalur premium untuk hadiah tambahan di setiap tingkat.',
    'Anda dapat mereset pass menjelang akhir musim bila syarat terpenuhi.',
  ],
  loginToday: 'Masuk Hari Ini',
  point: 'Poin Battle Pass',
  resetTips: [
    'Klaim dulu semua hadiah yang tersedia.',
    'Reset hanya tersedia saat sisa waktu kurang dari 30 hari dan Anda memiliki setidaknya 800 poin.',
    'Reset menghapus semua poin, dan hadiah tambahan harus diaktifkan lagi.',
  ],
  seasonalQuest: 'Musiman',
  weeklyQuest: 'Mingguan',
};
