/*
 * Collects the Italian interface texts for the arena, with help for single fights and for the
 * screen where a mode is chosen.
 */
import type * as english from '@/i18n/en-US/ui/arena';

/**
 * The hub tips quote soloName, the team arena feature and the arena shop word for word, so
 * renaming one of those means editing the tips.
 */
export const arena: typeof english.arena = {
  attack: 'Attacco',
  buyTickets: 'Compra biglietti',
  dailyRewards: 'Giorno',
  defend: 'Difesa',
  freeTimes: 'Gratis',
  helpTips: [
    'Imposta una formazione difensiva prima di entrare nella stagione.',
    'Gli attacchi vinti danno punti e ricompense; le classifiche giornaliere e stagionali ne danno altre.',
    'Ogni giorno hai alcune sfide gratuite; altri tentativi si comprano con i diamanti.',
  ],
  hubHelpTips: [
    "Scegli l'Arena libera per gli scontri da solo, o l'Arena a squadre per combattere in tre.",
    'Le due modalità condividono stagione, biglietti e Negozio Arena.',
  ],
  replays: 'Replay',
  resultTitle: 'Risultati',
  score: 'Punteggio',
  seasonRewards: 'Stagione',
  skipBattle: 'Salta battaglia',
  soloName: 'Arena libera',
};
