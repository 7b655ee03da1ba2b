import type * as english from '@/i18n/en-US/ui/tower';

export const tower: typeof english.tower = {
  helpTips: [
    'Cada andar concluído dá recompensas, e a cada cinco, um tesouro.',
    'Você recupera uma tentativa a cada 30 minutos.',
  ],
  regenTime: 'Próxima tentativa',
  replays: 'Replays',
  replaysEmpty: 'Ainda não há replays deste andar',
  watch: 'Assistir',
  times: 'Tentativas',
};
