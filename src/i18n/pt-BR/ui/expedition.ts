import type * as english from '@/i18n/en-US/ui/expedition';

export const expedition: typeof english.expedition = {
  helpTips: [
    'Escolha uma dificuldade e conclua as etapas da expedição para ganhar recompensas.',
    'Use suprimentos para restaurar energia e vida ou reviver heróis derrotados.',
  ],
  skipBattle: 'Pular batalha',
  supply: {
    6: 'Restaurar energia',
    7: 'Restaurar vida',
    8: 'Reviver herói',
  },
};
