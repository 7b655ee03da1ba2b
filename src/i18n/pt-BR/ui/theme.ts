import type * as english from '@/i18n/en-US/ui/theme';

export const theme: typeof english.theme = {
  color: {
    blue: 'Azul',
    cyan: 'Ciano',
    green: 'Verde',
    label: 'Cor',
    orange: 'Laranja',
    red: 'Vermelho',
    rose: 'Rosa',
    violet: 'Violeta',
    yellow: 'Amarelo',
    zinc: 'Zinco',
  },
  radius: 'Cantos',
  title: {
    label: 'Tema',
    sub: 'Escolha as cores e os cantos da interface',
  },
};
