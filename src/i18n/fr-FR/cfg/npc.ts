import type * as english from '@/i18n/en-US/cfg/npc';

export const npc: typeof english.npc = {
  100001: ['Réveil en sursaut', []],
  100002: ['Villageois', []],
  100003: ['Ancien', []],
  100004: ['Pêcheur', []],
  100005: ['Explorer la grotte', []],
  100006: ['Marchand de chevaux', []],
  100007: [
    'Capitaine',
    ["La mer est calme aujourd'hui, et je ne m'y fie pas. Monte à bord quand tu seras prêt."],
  ],
  100008: ['Petite tortue perdue', []],
  100009: ['Crabe des marées', []],
  100010: ['Crabe des cavernes', []],
  100011: ['Crabe géant de cristal', []],
  100012: ['Pirate', []],
  100013: ['Chef pirate', []],
  100014: [
    'Gilly',
    ['As-tu vu une petite tortue ? Elle a une tache blanche sur la carapace et déteste les adieux.'],
  ],
  100015: ['Avis de recherche', []],
  100016: ['Hein le Gourmand', []],
  100020: [
    'Kane',
    [
      "Bienvenue à la Fierté de l'Aube ! Des lits en haut, du ragoût sur le feu, des nouvelles à chaque table.",
    ],
  ],
};
