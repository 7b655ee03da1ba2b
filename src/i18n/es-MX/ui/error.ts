/*
 * Mexican Spanish texts for the error pages, each a short reason with a longer description;
 * pageUnknown also asks the player to sign in again.
 */
import type * as english from '@/i18n/en-US/ui/error';

export const error: typeof english.error = {
  page403: {
    description: 'No tienes permiso para ver esta página.',
    reason: 'Acceso prohibido',
  },
  page404: {
    description: 'Esta página no existe.',
    reason: 'Página no encontrada',
  },
  pageUnknown: {
    description: 'La aplicación tuvo un error. Inicia sesión de nuevo.',
    reason: 'Error del sistema',
  },
  returnToMainCity: 'Volver',
};
