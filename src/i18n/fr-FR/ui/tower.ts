/*
 * Supplies the French tower texts; the 30 minutes and one-in-five figures are plain words, not
 * values read from game settings.
 */
import type * as english from '@/i18n/en-US/ui/tower';

export const tower: typeof english.tower = {
  helpTips: [
    'Chaque étage gagné rapporte des récompenses, et un sur cinq un trésor.',
    'Vous récupérez une tentative toutes les 30 minutes.',
  ],
  regenTime: 'Prochaine tentative',
  replays: 'Replays',
  replaysEmpty: 'Pas encore de replays pour cet étage',
  watch: 'Regarder',
  times: 'Tentatives',
};
