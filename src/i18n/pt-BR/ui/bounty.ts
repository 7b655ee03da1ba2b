/*
 * Provides the Portuguese texts for bounty missions. The tips state the star requirement and the
 * free refreshes without numbers, so they survive changed limits.
 */
import type * as english from '@/i18n/en-US/ui/bounty';

export const bounty: typeof english.bounty = {
  freeRefresh: 'Atualização grátis',
  helpTips: [
    'Envie heróis em missões de recompensa para ganhar prêmios.',
    'As missões exigem estrelas; heróis adequados as concluem mais rápido.',
    'Você pode atualizar a lista de missões de graça algumas vezes por dia.',
  ],
  nonMatched: 'Nenhum herói adequado',
  quest: {
    dialog: 'Iniciar missão',
    limit: 'Limite de missões ativas',
  },
  speedup: 'Acelerar',
};
