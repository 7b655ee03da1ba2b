/*
 * Holds the Italian interface texts of adventure mode: quests, walking, recorded places, help and
 * the world map. Fixed wording is stored as plain strings, and wording that needs a value is
 * wrapped in createTemplate, so the two kinds are used differently by callers. The nesting must
 * match the type of the English module.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/adventure';

/**
 * The recordSummary template takes places used, the limit, and the two parts of that limit: 3, 8,
 * 5 and 3 give "Registrate 3/8 (Base 5 + VIP 3)". It adds nothing up itself, so the caller must
 * pass a total that agrees with its parts. "Cassetta dell'Alba" also appears in goals and
 * privileges, so rename it everywhere.
 */
export const adventure: typeof english.adventure = {
  accept: 'Accetta',
  autoWalkStoppedForAcceptableQuest:
    "C'è una nuova missione. Lo spostamento automatico si è fermato. Puoi cambiarlo nelle impostazioni.",
  claim: 'Riscatta',
  claimedTips: createTemplate('Missione completata: {name}'),
  dawnBox: {
    available: 'Registra luogo',
    desc: "La Cassetta dell'Alba registra luoghi sulla mappa. Tocca un luogo registrato per tornarci con il teletrasporto.",
    label: 'Cassetta',
    pin: 'Fissa',
    recordSummary: createTemplate('Registrate {1}/{2} (Base {3} + VIP {4})'),
  },
  focus: 'Mostra la mia posizione',
  givenBy: 'Assegnata da',
  goals: 'Obiettivi',
  guide: 'Guida missioni',
  helpTips: [
    'Accetta missioni dai personaggi e completa gli obiettivi sulla mappa.',
    "Usa la Cassetta dell'Alba per registrare luoghi e tornarci con il teletrasporto.",
    'La mappa del mondo mostra come si collegano le regioni; per esplorarne una devi visitarla.',
  ],
  nextStep: 'Avanti',
  npc: 'NPC',
  players: 'Altri giocatori',
  prevStep: 'Indietro',
  quest: 'Missione',
  questsEmpty: 'Nessuna missione attiva',
  removeConfirm: 'Vuoi davvero abbandonare questa missione?',
  returnTo: 'Torna da',
  rewards: 'Ricompense',
  stopAutoWalk: 'Stop',
  unlockHint: createTemplate('La modalità Avventura si sblocca al Lv. {1}'),
  wiki: {
    empty: 'Nessuna voce corrispondente',
    label: 'Aiuto',
    transfer: 'Teletrasporto',
    travel: 'Vai',
  },
  worldMap: {
    desc: "Mostra come si collegano le grandi regioni. Per spostarti, viaggia all'interno di una regione.",
    label: 'Mappa del mondo',
    regionNotVisited: 'Non hai ancora raggiunto questa regione e non puoi vederne la mappa dettagliata.',
  },
};
