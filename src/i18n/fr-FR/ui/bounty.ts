import type * as english from '@/i18n/en-US/ui/bounty';

export const bounty: typeof english.bounty = {
  freeRefresh: 'Rafraîchissement gratuit',
  helpTips: [
    'Envoyez des héros en quête de primes pour gagner des récompenses.',
    'Chaque quête demande des étoiles ; les bons héros la terminent plus vite.',
    'Chaque jour, vous pouvez actualiser la liste gratuitement un nombre limité de fois.',
  ],
  nonMatched: 'Aucun héros correspondant',
  quest: {
    dialog: 'Lancer la quête',
    limit: 'Limite de quêtes actives',
  },
  speedup: 'Accélérer',
};
