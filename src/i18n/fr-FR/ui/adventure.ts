/*
 * Holds the French texts of the adventure screens: quests, saved places, help and the world map.
 * Fixed wording is a plain string, and wording with values goes through createTemplate; the
 * English type decides which kind each key must be.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/adventure';

/**
 * Templates use either a named value, as {name} in claimedTips, or numbered ones. recordSummary
 * takes four: places used, the total, then the base and VIP shares, so 3, 10, 6 and 4 give
 * "Enregistré 3/10 (Base 6 + VIP 4)". It prints the numbers as given and adds nothing up.
 */
export const adventure: typeof english.adventure = {
  accept: 'Accepter',
  autoWalkStoppedForAcceptableQuest:
    "Une nouvelle quête est disponible, le déplacement automatique s'est arrêté. Vous pouvez changer cela dans les Paramètres.",
  claim: 'Réclamer',
  claimedTips: createTemplate('Quête terminée : {name}'),
  dawnBox: {
    available: "Enregistrer l'emplacement",
    desc: "La Boîte de l'Aube enregistre des lieux sur la carte. Appuyez sur un lieu enregistré pour y revenir aussitôt.",
    label: "Boîte de l'Aube",
    pin: 'Épingler',
    recordSummary: createTemplate('Enregistré {1}/{2} (Base {3} + VIP {4})'),
  },
  focus: 'Afficher ma position',
  givenBy: 'Donnée par',
  goals: 'Objectifs de la quête',
  guide: 'Guide de la quête',
  helpTips: [
    'Acceptez les quêtes des PNJ et remplissez leurs objectifs sur la carte.',
    "Utilisez la Boîte de l'Aube pour enregistrer des lieux et y revenir aussitôt.",
    "La carte du monde montre comment les régions sont reliées ; vous devez vous rendre dans une région pour l'explorer.",
  ],
  nextStep: 'Suivant',
  npc: 'PNJ',
  players: 'Autres joueurs',
  prevStep: 'Précédent',
  quest: 'Quête',
  questsEmpty: 'Aucune quête active',
  removeConfirm: 'Voulez-vous vraiment abandonner cette quête ?',
  returnTo: 'À rendre à',
  rewards: 'Récompenses',
  stopAutoWalk: 'Arrêter',
  unlockHint: createTemplate('Le mode Aventure se débloque au Nv. {1}'),
  wiki: {
    empty: 'Aucune entrée trouvée',
    label: 'Aide',
    transfer: 'Téléportation',
    travel: 'Aller',
  },
  worldMap: {
    desc: 'Montre comment les grandes régions sont reliées. Voyagez dans une région pour vous déplacer.',
    label: 'Carte du monde',
    regionNotVisited: "Vous n'avez pas encore atteint cette région et ne pouvez pas voir sa carte.",
  },
};
