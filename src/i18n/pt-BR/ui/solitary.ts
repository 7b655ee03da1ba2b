import type * as english from '@/i18n/en-US/ui/solitary';

export const solitary: typeof english.solitary = {
  dailyStage: 'Andares hoje',
  helpTips: [
    'O calabouço, seus itens e o estoque da loja são renovados todo dia.',
    'Seu andar mais alto é lembrado: cada dia começa 15 andares abaixo dele.',
  ],
  lineup: 'Escolha seus heróis',
  lineupTip: 'Escolha até seis heróis para o desafio de hoje.',
  shopTip: 'Toque na Moeda solitária para repor uma oferta aleatória.',
  supply: {
    16: 'Repor',
    17: 'Restaurar energia',
    18: 'Restaurar vida',
    19: 'Envenenar chefe',
  },
};
