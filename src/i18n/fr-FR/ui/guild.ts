import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/guild';

export const guild: typeof english.guild = {
  badge: {
    description: "Appuyez sur l'emblème pour le changer.",
    dialog: "Choisir l'emblème",
  },
  boss: {
    battleGain: 'Récompenses de combat',
    challenge: 'Défier',
    challengeTimes: 'Tentatives de défi',
    claimTips: [
      'Les récompenses des boss vaincus avant votre arrivée coûtent des diamants.',
      'Elles sont gratuites dès que votre contribution dépasse 20 000.',
    ],
    damages: 'Classement des dégâts',
    helpTips: [
      'Infligez des dégâts aux Boss de Guilde pour gagner des récompenses selon votre rang.',
      'Les tentatives de défi sont limitées chaque jour.',
      "Les récompenses d'avant votre arrivée peuvent coûter des diamants tant que votre contribution est trop faible.",
    ],
    label: 'Boss guilde',
    notParticipated: 'Absent',
    skipBattle: 'Passer le combat',
  },
  buff: {
    helpTips: [
      "Vos compétences de guilde ne profitent qu'à vos héros.",
      'Elles sont conservées si vous changez de guilde.',
    ],
    label: 'Compétences',
    resetTips: "La réinitialisation rend tout l'or et tous les matériaux dépensés.",
    upgrade1: 'Niveau +1',
    upgrade5: 'Niveau +5',
  },
  changeName: 'Changer le nom de la guilde',
  configTitle: 'Réglages de la guilde',
  create: 'Créer',
  demote: {
    label: 'Rétrograder',
    tips: createTemplate('Êtes-vous sûr de vouloir rétrograder [player:{1}] en membre ordinaire ?'),
  },
  donate: 'Faire un don',
  election: {
    helpTips: [
      "Si la guilde n'a pas de chef, ou si le chef est hors ligne depuis plus de 3 jours, les membres peuvent se présenter.",
      "L'élection dure 3 jours ; le candidat avec la plus haute contribution devient chef.",
    ],
    label: 'Se présenter',
    tips: 'Êtes-vous sûr de vouloir vous présenter comme chef de guilde ?',
  },
  helpTips: [
    'Faites des dons pour gagner de la contribution et des pièces de guilde.',
    'Progressez ensemble grâce au Boss de Guilde et aux Compétences de Guilde.',
  ],
  kickOut: {
    label: 'Exclure',
    tips: createTemplate('Êtes-vous sûr de vouloir exclure [player:{1}] de la guilde ?'),
  },
  list: {
    empty: 'Aucune guilde trouvée',
    label: 'Liste des guildes',
  },
  log: {
    empty: 'Aucune entrée',
    label: 'Chronique de guilde',
  },
  member: {
    badge: 'Guilde',
    count: 'Membres',
    empty: 'Aucun membre',
    label: 'Membres de la guilde',
  },
  minCp: {
    description: 'Puissance de combat requise pour rejoindre',
    label: 'Puissance min.',
    max: createTemplate('La limite de puissance maximale est de {1}'),
    min: createTemplate('La limite de puissance minimale est de {1}'),
  },
  minLevel: {
    description: 'Niveau requis pour rejoindre',
    label: 'Niveau min.',
    max: createTemplate('La limite de niveau maximale est de {1}'),
    min: createTemplate('La limite de niveau minimale est de {1}'),
  },
  name: {
    invalid: 'Le nom de guilde ne peut pas contenir de caractères spéciaux ; un espace au milieu est permis.',
    label: 'Nom de la guilde',
    maxWidth: createTemplate('Le nom de guilde ne peut pas dépasser {1} caractères.'),
    minWidth: createTemplate('Le nom de guilde doit comporter au moins {1} caractères.'),
  },
  notice: {
    description: 'Annonce visible par tous les membres',
    empty: 'Aucune annonce',
    label: 'Annonce',
    max: createTemplate("L'annonce peut contenir au maximum {1} caractères"),
  },
  notJoined: 'Sans guilde',
  promote: {
    label: 'Promouvoir',
    tips: createTemplate("Êtes-vous sûr de vouloir promouvoir [player:{1}] au rang d'officier ?"),
  },
  quit: {
    label: 'Quitter',
    tips: 'Après avoir quitté une guilde, vous ne pourrez en rejoindre une autre que le lendemain.',
  },
  settings: {
    badge: "Changer l'emblème",
    config: 'Modifier les réglages',
    name: 'Changer le nom',
  },
  transfer: {
    label: 'Céder la place',
    tips: createTemplate('Êtes-vous sûr de vouloir transférer la guilde à [player:{1}] ?'),
  },
};
