/*
 * Holds the German interface texts of the adventure mode: quests, the saved-places box, the
 * in-game guide and the world map. Fixed wording is stored as plain strings, while texts with
 * values are wrapped in createTemplate and need their arguments supplied.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/adventure';

/**
 * Inside dawnBox, recordSummary prints four numbers and does no arithmetic: with 3, 8, 5 and 3 it
 * reads "Gespeichert 3/8 (Basis 5 + VIP 3)", so the caller must pass a total that matches its
 * parts. returnTo is an open phrase that needs a destination after it.
 */
export const adventure: typeof english.adventure = {
  accept: 'Annehmen',
  autoWalkStoppedForAcceptableQuest:
    'Eine neue Quest ist verfügbar, darum hält die automatische Bewegung an. Das lässt sich in den Einstellungen ändern.',
  claim: 'Abholen',
  claimedTips: createTemplate('Quest abgeschlossen: {name}'),
  dawnBox: {
    available: 'Position speichern',
    desc: 'Die Morgenkiste merkt sich Orte auf der Karte. Tippe auf einen gemerkten Ort, um schnell dorthin zurückzukehren.',
    label: 'Morgenkiste',
    pin: 'Anpinnen',
    recordSummary: createTemplate('Gespeichert {1}/{2} (Basis {3} + VIP {4})'),
  },
  focus: 'Meine Position zeigen',
  givenBy: 'Questgeber',
  goals: 'Questziele',
  guide: 'Wegweiser',
  helpTips: [
    'Nimm Quests von NPCs an und erfülle ihre Ziele auf der Karte.',
    'Merke dir Orte mit der Morgenkiste und teleportiere dich schnell zurück.',
    'Die Weltkarte zeigt, wie die Regionen zusammenhängen. Eine Region lässt sich erst erkunden, wenn du dort warst.',
  ],
  nextStep: 'Weiter',
  npc: 'NPC',
  players: 'Andere Spieler',
  prevStep: 'Zurück',
  quest: 'Quest',
  questsEmpty: 'Keine aktiven Quests',
  removeConfirm: 'Möchtest du diese Quest wirklich aufgeben?',
  returnTo: 'Zurück zu',
  rewards: 'Belohnungen',
  stopAutoWalk: 'Anhalten',
  unlockHint: createTemplate('Abenteuer-Modus freigeschaltet ab Lv. {1}'),
  wiki: {
    empty: 'Keine passenden Einträge',
    label: 'Hilfe',
    transfer: 'Teleportieren',
    travel: 'Los',
  },
  worldMap: {
    desc: 'Zeigt, wie die großen Regionen zusammenhängen. Reise innerhalb einer Region, um voranzukommen.',
    label: 'Weltkarte',
    regionNotVisited: 'Du warst noch nicht in dieser Region und kannst ihre Karte noch nicht ansehen.',
  },
};
