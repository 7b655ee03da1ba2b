/*
 * Supplies the Italian texts of the tower screen.
 */
import type * as english from '@/i18n/en-US/ui/tower';

/**
 * The five-floor and 30-minute figures are plain text, not arguments.
 */
export const tower: typeof english.tower = {
  helpTips: [
    "Ogni piano superato dà ricompense, e ogni cinque piani c'è un tesoro.",
    'Recuperi un tentativo ogni 30 minuti.',
  ],
  regenTime: 'Prossimo tentativo',
  replays: 'Replay',
  replaysEmpty: 'Ancora nessun replay di questo piano',
  watch: 'Guarda',
  times: 'Tentativi',
};
