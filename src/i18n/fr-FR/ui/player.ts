import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/player';

export const player: typeof english.player = {
  avatar: {
    ariaLabel: 'Avatar',
    description: "Appuyez sur l'avatar pour le modifier",
  },
  crystal: {
    convert: 'Convertir en diamants',
    convertTips: 'Les diamants ne peuvent pas être reconvertis en cristaux',
  },
  deleted: '[Supprimé]',
  identifier: 'ID',
  leaderboardTips: 'Le classement ne montre que les joueurs actifs ces 3 derniers jours.',
  lineup: {
    tips: 'Appuyez sur un héros pour les détails',
  },
  me: 'Moi',
  menu: {
    add: 'Ajouter en ami',
    block: 'Bloquer',
    chat: 'Chat',
    mail: 'Courrier',
    report: 'Signaler',
    view: 'Voir',
  },
  name: {
    change: 'Changer de nom',
    create: {
      cardTitle: 'Créer un personnage',
      submit: 'Créer',
    },
    invalid: 'Les caractères spéciaux sont interdits. Un espace au milieu est permis.',
    label: 'Nom du personnage',
    maxWidth: createTemplate('Le nom du personnage ne peut pas dépasser {1} caractères'),
    minWidth: createTemplate('Le nom du personnage doit comporter au moins {1} caractères'),
    random: 'Au hasard',
  },
  status: {
    offline: 'Hors ligne',
    online: 'En ligne',
  },
};
