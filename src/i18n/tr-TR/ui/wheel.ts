/*
 * Turkish texts for the prize wheel, mostly plain strings. The spin button is a template because
 * its count varies: 10 for `{1}` reads "Çevir ×10".
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/wheel';

export const wheel: typeof english.wheel = {
  button: createTemplate('Çevir ×{1}'),
  buyLuckySilver: 'Şanslı Gümüş Para Al',
  helpTips: [
    'Ödül için Şanslı Gümüş Para veya Elmas ile çevirin.',
    'Premium çark daha iyi ödül verir ama her çevirme daha pahalıdır.',
    'Haftalık çevirme hedefleri ek ödül verir.',
  ],
  refreshTitle: 'Yenilemeyi Onayla',
  skipAnim: 'Animasyonu Atla',
  weeklySpins: 'Haftalık Çevirme',
  wheelBasic: 'Temel',
  wheelPremium: 'Premium',
};
