/*
 * Polish texts for the tower, its attempts and its replays.
 */
import type * as english from '@/i18n/en-US/ui/tower';

/**
 * The first tip promises treasure on floors 5, 10, 15 and so on.
 */
export const tower: typeof english.tower = {
  helpTips: [
    'Każde ukończone piętro daje nagrody, a co piąte kryje skarb.',
    'Jedna próba odnawia się co 30 minut.',
  ],
  regenTime: 'Następna próba',
  replays: 'Powtórki',
  replaysEmpty: 'Brak powtórek z tego piętra',
  watch: 'Obejrzyj',
  times: 'Próby',
};
