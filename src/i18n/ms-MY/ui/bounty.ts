import type * as english from '@/i18n/en-US/ui/bounty';

export const bounty: typeof english.bounty = {
  freeRefresh: 'Segarkan Percuma',
  helpTips: [
    'Hantar wira menjalankan tugas buruan untuk mendapat ganjaran.',
    'Tugas mensyaratkan bintang; wira yang sepadan menyelesaikannya lebih cepat.',
    'Senarai tugas boleh disegarkan secara percuma beberapa kali sehari.',
  ],
  nonMatched: 'Tiada wira yang sepadan',
  quest: {
    dialog: 'Mula Tugas',
    limit: 'Had Tugas Aktif',
  },
  speedup: 'Percepat',
};
