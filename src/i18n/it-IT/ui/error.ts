import type * as english from '@/i18n/en-US/ui/error';

export const error: typeof english.error = {
  page403: {
    description: 'Non hai i permessi necessari per vedere questa risorsa.',
    reason: 'Accesso negato',
  },
  page404: {
    description: 'Questa pagina non esiste.',
    reason: 'Pagina non trovata',
  },
  pageUnknown: {
    description: "Spiacenti, l'app ha riscontrato un errore. Accedi di nuovo.",
    reason: 'Errore di sistema',
  },
  returnToMainCity: 'Indietro',
};
