/*
 * Brazilian Portuguese text for the wheel screen. The English table is imported as a type only, so
 * no English text is loaded through this import.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/wheel';

/**
 * A key missing here or absent from the English table fails to compile. In button, {1} takes the
 * spin count: 10 gives "Girar ×10".
 */
export const wheel: typeof english.wheel = {
  button: createTemplate('Girar ×{1}'),
  buyLuckySilver: 'Comprar Moedas de Prata da Sorte',
  helpTips: [
    'Use Moedas de Prata da Sorte ou diamantes para girar por recompensas.',
    'A roda premium tem recompensas melhores, mas custa mais por giro.',
    'As metas semanais de giros dão recompensas extras.',
  ],
  refreshTitle: 'Confirmar atualização',
  skipAnim: 'Pular animação',
  weeklySpins: 'Giros da semana',
  wheelBasic: 'Básica',
  wheelPremium: 'Premium',
};
