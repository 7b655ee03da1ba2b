/*
 * Russian texts for the wheel of rewards, in its basic and premium forms.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/wheel';

/**
 * Unlike those of the tower, these helpTips must have as many entries as in English, or
 * tables.test.ts reports a fault.
 */
export const wheel: typeof english.wheel = {
  button: createTemplate('Крутить ×{1}'),
  buyLuckySilver: 'Купить счастливые серебряные монеты',
  helpTips: [
    'Крутите колесо за серебряные монеты или алмазы и получайте награды.',
    'Премиум-колесо щедрее, но каждое вращение дороже.',
    'За число вращений в неделю даются дополнительные награды.',
  ],
  refreshTitle: 'Обновить награды?',
  skipAnim: 'Без анимации',
  weeklySpins: 'Вращений за неделю',
  wheelBasic: 'Обычное',
  wheelPremium: 'Премиум',
};
