/*
 * Holds the Indonesian text of the arena screens, all of it fixed strings.
 */
import type * as english from '@/i18n/en-US/ui/arena';

/**
 * helpTips explains play within the arena, while hubHelpTips explains the choice between solo and
 * team modes. The latter quotes "Arena Bebas" from soloName, so change both together.
 */
export const arena: typeof english.arena = {
  attack: 'Serang',
  buyTickets: 'Beli Tiket',
  dailyRewards: 'Harian',
  defend: 'Bertahan',
  freeTimes: 'Gratis',
  helpTips: [
    'Atur formasi pertahanan sebelum mengikuti musim.',
    'Memenangkan serangan memberi poin dan hadiah; peringkat harian dan musim memberi hadiah tambahan.',
    'Setiap hari ada beberapa tantangan gratis; kesempatan tambahan dapat dibeli dengan Berlian.',
  ],
  hubHelpTips: [
    'Pilih Arena Bebas untuk bertarung sendiri, atau Arena Tim untuk bertarung dalam tim tiga pemain.',
    'Kedua mode berbagi musim, tiket tantangan, dan Toko Arena.',
  ],
  replays: 'Tayangan Ulang',
  resultTitle: 'Hasil',
  score: 'Skor',
  seasonRewards: 'Musim',
  skipBattle: 'Lewati Pertarungan',
  soloName: 'Arena Bebas',
};
