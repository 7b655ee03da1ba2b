/*
 * Mexican Spanish texts for the campaign and its idle rewards, checked against the English
 * object's shape.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/campaign';

/**
 * The two plural templates expect different units, hours for fastReward.desc and seconds for
 * idleGain, so values must be converted beforehand. Passing 2 to the first reads "2 horas", and 1
 * reads "1 hora".
 */
export const campaign: typeof english.campaign = {
  challenge: 'Desafiar',
  clearGain: 'Recompensa por completar',
  fastReward: {
    desc: createTemplate(
      'Reclama al instante {1, plural, one {# hora} other {# horas}} de recompensas pasivas',
    ),
    label: 'Recompensa rápida',
    remaining: 'Quedan hoy',
  },
  helpTips: [
    'Las etapas de la campaña dan recompensas con el paso del tiempo.',
    'Las dificultades más altas se abren al completar la anterior.',
  ],
  idleGain: createTemplate('Recompensas cada {1, plural, one {# segundo} other {# segundos}}'),
  progress: 'Progreso',
  stageGain: 'Recompensas de etapa',
  status: {
    inProgress: 'En progreso',
    notStarted: 'No iniciado',
  },
};
