/*
 * Supplies Malay text for tower floors, attempts and replays.
 */
import type * as english from '@/i18n/en-US/ui/tower';

/**
 * The five-floor treasure and 30-minute recovery are fixed wording, not values passed in.
 */
export const tower: typeof english.tower = {
  helpTips: [
    'Setiap tingkat yang diselesaikan memberi ganjaran, dan setiap lima tingkat ada harta.',
    'Anda mendapat satu percubaan setiap 30 minit.',
  ],
  regenTime: 'Percubaan Seterusnya',
  replays: 'Replay',
  replaysEmpty: 'Belum ada replay tingkat ini',
  watch: 'Tonton',
  times: 'Percubaan',
};
