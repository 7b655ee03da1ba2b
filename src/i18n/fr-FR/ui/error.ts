import type * as english from '@/i18n/en-US/ui/error';

export const error: typeof english.error = {
  page403: {
    description: "Vous n'avez pas le droit de voir cette page.",
    reason: 'Accès interdit',
  },
  page404: {
    description: "Cette page n'existe pas.",
    reason: 'Page introuvable',
  },
  pageUnknown: {
    description: "L'application a rencontré une erreur. Reconnectez-vous, s'il vous plaît.",
    reason: 'Erreur système',
  },
  returnToMainCity: 'Retour',
};
