import type * as english from '@/i18n/en-US/ui/expedition';

export const expedition: typeof english.expedition = {
  helpTips: [
    "Choisissez une difficulté, puis terminez les nœuds d'expédition pour des récompenses.",
    "Utilisez des fournitures pour restaurer l'énergie, les HP ou ranimer les héros tombés.",
  ],
  skipBattle: 'Passer le combat',
  supply: {
    6: "Récupérer l'énergie",
    7: 'Restaurer les PV',
    8: 'Réanimer le héros',
  },
};
