import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/wheel';

export const wheel: typeof english.wheel = {
  button: createTemplate('Girar ×{1}'),
  buyLuckySilver: 'Comprar monedas de plata de la suerte',
  helpTips: [
    'Usa monedas de plata de la suerte o diamantes para girar.',
    'La ruleta premium da mejores premios, pero cada giro cuesta más.',
    'Las metas semanales de giros dan recompensas extra.',
  ],
  refreshTitle: 'Confirmar actualización',
  skipAnim: 'Omitir animación',
  weeklySpins: 'Giros de la semana',
  wheelBasic: 'Básica',
  wheelPremium: 'Premium',
};
