import type * as english from '@/i18n/en-US/ui/bounty';

export const bounty: typeof english.bounty = {
  freeRefresh: 'Rinnovo gratis',
  helpTips: [
    'Manda gli eroi in missione per ottenere ricompense.',
    'Le missioni richiedono stelle; gli eroi adatti le completano più in fretta.',
    "Ogni giorno puoi rinnovare gratis l'elenco alcune volte.",
  ],
  nonMatched: 'Nessun eroe adatto',
  quest: {
    dialog: 'Inizia missione',
    limit: 'Limite missioni attive',
  },
  speedup: 'Accelera',
};
