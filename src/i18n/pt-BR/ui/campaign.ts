/*
 * Provides the Portuguese texts for campaign stages and their passive rewards.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/campaign';

/**
 * Noun and number agree through plural blocks: fastReward.desc with 2 says "2 horas", and idleGain
 * with 1 says "a cada 1 segundo", with 5 "a cada 5 segundos".
 */
export const campaign: typeof english.campaign = {
  challenge: 'Desafiar',
  clearGain: 'Recompensa do estágio',
  fastReward: {
    desc: createTemplate(
      'Resgate instantaneamente {1, plural, one {# hora} other {# horas}} de recompensas passivas',
    ),
    label: 'Recomp. rápida',
    remaining: 'Restantes hoje',
  },
  helpTips: [
    'Os estágios da campanha rendem recompensas passivas com o tempo.',
    'Dificuldades maiores são desbloqueadas ao concluir a anterior.',
  ],
  idleGain: createTemplate('Recompensas a cada {1, plural, one {# segundo} other {# segundos}}'),
  progress: 'Progresso',
  stageGain: 'Recompensas do estágio',
  status: {
    inProgress: 'Em andamento',
    notStarted: 'Não iniciado',
  },
};
