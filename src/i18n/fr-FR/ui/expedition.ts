import type * as english from '@/i18n/en-US/ui/expedition';

export const expedition: typeof english.expedition = {
  helpTips: [
    "Choisissez une difficulté, puis terminez les étapes de l'expédition pour gagner des récompenses.",
    "Utilisez des provisions pour restaurer l'énergie ou les PV, ou pour ranimer les héros tombés.",
  ],
  skipBattle: 'Passer le combat',
  supply: {
    6: "Récupérer l'énergie",
    7: 'Restaurer les PV',
    8: 'Réanimer le héros',
  },
};
