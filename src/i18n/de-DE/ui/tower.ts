import type * as english from '@/i18n/en-US/ui/tower';

export const tower: typeof english.tower = {
  helpTips: [
    'Jede geschaffte Ebene bringt Belohnungen, jede fünfte einen Schatz.',
    'Alle 30 Minuten erhältst du einen Versuch zurück.',
  ],
  regenTime: 'Nächster Versuch',
  replays: 'Aufzeichnungen',
  replaysEmpty: 'Noch keine Aufzeichnungen dieser Ebene',
  watch: 'Ansehen',
  times: 'Versuche',
};
