/*
 * Mexican Spanish texts for expeditions, typed as the English object.
 */
import type * as english from '@/i18n/en-US/ui/expedition';

/**
 * The supply labels are keyed by number, so they are looked up by value, and the numbers must not
 * be reassigned: supply[7] gives "Restaurar PV".
 */
export const expedition: typeof english.expedition = {
  helpTips: [
    'Elige una dificultad y completa los puntos de la expedición para ganar recompensas.',
    'Usa suministros para recuperar energía o PV, o para revivir héroes caídos.',
  ],
  skipBattle: 'Saltar batalla',
  supply: {
    6: 'Restaurar energía',
    7: 'Restaurar PV',
    8: 'Revivir héroe',
  },
};
