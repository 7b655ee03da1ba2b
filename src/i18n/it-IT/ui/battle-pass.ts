import type * as english from '@/i18n/en-US/ui/battle-pass';

export const battlePass: typeof english.battlePass = {
  dailyQuest: 'Giorno',
  helpTips: [
    'Completa missioni per ottenere punti Pass battaglia e sbloccare ricompense.',
    'Attiva il percorso premium per ricompense extra a ogni livello.',
    'Verso fine stagione puoi azzerare il pass, se soddisfi le condizioni.',
  ],
  loginToday: 'Accesso di oggi',
  point: 'Punti Pass battaglia',
  resetTips: [
    'Riscatta prima tutte le ricompense disponibili.',
    'Si può azzerare solo quando mancano meno di 30 giorni e hai almeno 800 punti.',
    "L'azzeramento cancella tutti i punti e le ricompense extra vanno riattivate.",
  ],
  seasonalQuest: 'Stagione',
  weeklyQuest: 'Settimana',
};
