import type * as english from '@/i18n/en-US/ui/trial';

export const trial: typeof english.trial = {
  claimDirect: 'Reclamo rápido',
  claimHint: 'Omite la batalla y reclama una recompensa. Usa 1 intento.',
  matchHint:
    'Ganar da el doble de recompensas; perder no gasta intentos. Los rivales tienen un poder de combate parecido.',
  skipBattle: 'Saltar batalla',
  trialExp: 'Prueba de EXP',
  trialGold: 'Prueba de oro',
  trialHero: 'Prueba de héroe',
};
