import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/adventure';

export const adventure: typeof english.adventure = {
  accept: 'Acceptă',
  autoWalkStoppedForAcceptableQuest:
    'Este disponibilă o misiune nouă. Deplasarea automată s-a oprit. Poți schimba asta în setări.',
  claim: 'Revendică',
  claimedTips: createTemplate('Misiune finalizată: {name}'),
  dawnBox: {
    available: 'Înregistrează locul',
    desc: 'Cutia Zorilor înregistrează locuri de pe hartă. Atinge un loc înregistrat pentru a te teleporta înapoi.',
    label: 'Cutia Zorilor',
    pin: 'Fixează',
    recordSummary: createTemplate('Înregistrate {1}/{2} (Bază {3} + VIP {4})'),
  },
  focus: 'Arată poziția mea',
  givenBy: 'Dată de',
  goals: 'Obiective',
  guide: 'Ghid de misiuni',
  helpTips: [
    'Acceptă misiuni de la personaje și îndeplinește obiectivele pe hartă.',
    'Folosește Cutia Zorilor pentru a înregistra locuri și a te teleporta înapoi.',
    'Harta lumii arată cum se leagă regiunile; trebuie să vizitezi o regiune ca s-o explorezi.',
  ],
  nextStep: 'Înainte',
  npc: 'NPC',
  players: 'Alți jucători',
  prevStep: 'Înapoi',
  quest: 'Misiune',
  questsEmpty: 'Nicio misiune activă',
  removeConfirm: 'Sigur vrei să abandonezi această misiune?',
  returnTo: 'Predă la',
  rewards: 'Recompense',
  stopAutoWalk: 'Stop',
  unlockHint: createTemplate('Modul Aventură se deblochează la niv. {1}'),
  wiki: {
    empty: 'Nicio potrivire',
    label: 'Ajutor',
    transfer: 'Teleportare',
    travel: 'Mergi',
  },
  worldMap: {
    desc: 'Arată cum se leagă marile regiuni. Pentru a te deplasa, călătorește în interiorul unei regiuni.',
    label: 'Harta lumii',
    regionNotVisited: 'Nu ai ajuns încă în această regiune și nu îi poți vedea harta detaliată.',
  },
};
