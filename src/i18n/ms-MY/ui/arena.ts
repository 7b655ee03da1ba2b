import type * as english from '@/i18n/en-US/ui/arena';

export const arena: typeof english.arena = {
  attack: 'Serang',
  buyTickets: 'Beli Tiket',
  dailyRewards: 'Harian',
  defend: 'Bertahan',
  freeTimes: 'Percuma',
  helpTips: [
    'Tetapkan barisan pertahanan sebelum menyertai musim.',
    'Memenangi serangan memberi mata dan ganjaran; kedudukan harian dan musim memberi ganjaran tambahan.',
    'Setiap hari ada beberapa cabaran percuma; percubaan tambahan boleh dibeli dengan Berlian.',
  ],
  hubHelpTips: [
    'Pilih Arena Bebas untuk bertarung sendirian, atau Arena Pasukan untuk bertempur dalam pasukan tiga pemain.',
    'Kedua-dua mod berkongsi musim, tiket cabaran dan Kedai Arena.',
  ],
  replays: 'Replay',
  resultTitle: 'Keputusan',
  score: 'Skor',
  seasonRewards: 'Musim',
  skipBattle: 'Langkau Pertempuran',
  soloName: 'Arena Bebas',
};
