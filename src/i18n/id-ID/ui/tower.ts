/*
 * Indonesian text for the tower: floor rewards, attempts and replays.
 */
import type * as english from '@/i18n/en-US/ui/tower';

/**
 * One attempt per 30 minutes is fixed text, as is the treasure at five-floor steps.
 */
export const tower: typeof english.tower = {
  helpTips: [
    'Setiap lantai yang diselesaikan memberi hadiah, dan setiap lima lantai ada harta.',
    'Anda mendapat satu kesempatan setiap 30 menit.',
  ],
  regenTime: 'Kesempatan Berikutnya',
  replays: 'Tayangan Ulang',
  replaysEmpty: 'Belum ada tayangan ulang lantai ini',
  watch: 'Tonton',
  times: 'Kesempatan',
};
