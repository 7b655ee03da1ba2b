import type * as english from '@/i18n/en-US/ui/error';

export const error: typeof english.error = {
  page403: {
    description: 'Nu ai permisiunile necesare pentru a vedea această resursă.',
    reason: 'Acces interzis',
  },
  page404: {
    description: 'Această pagină nu există.',
    reason: 'Pagină negăsită',
  },
  pageUnknown: {
    description: 'Ne pare rău, aplicația a întâmpinat o eroare. Autentifică-te din nou.',
    reason: 'Eroare de sistem',
  },
  returnToMainCity: 'Înapoi',
};
