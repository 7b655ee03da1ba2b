/*
 * Holds the Indonesian text for the bounty screen, where heroes are sent on quests.
 */
import type * as english from '@/i18n/en-US/ui/bounty';

/**
 * The tips speak of "beberapa kali" (several) free refreshes without a number, so they stay valid
 * if the daily allowance changes.
 */
export const bounty: typeof english.bounty = {
  freeRefresh: 'Segarkan Gratis',
  helpTips: [
    'Kirim hero menjalankan misi buruan untuk mendapat hadiah.',
    'Misi mensyaratkan bintang; hero yang cocok menyelesaikannya lebih cepat.',
    'Daftar misi dapat disegarkan gratis beberapa kali sehari.',
  ],
  nonMatched: 'Tidak ada hero yang cocok',
  quest: {
    dialog: 'Mulai Misi',
    limit: 'Batas Misi Aktif',
  },
  speedup: 'Percepat',
};
