/*
 * Polish texts for the prize wheel, basic and premium.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/wheel';

/**
 * The button shows whatever count it is given, so 10 reads "Zakręć ×10"; unlike the summon button,
 * it has no fixed set of wordings.
 */
export const wheel: typeof english.wheel = {
  button: createTemplate('Zakręć ×{1}'),
  buyLuckySilver: 'Kup szczęśliwe srebrne monety',
  helpTips: [
    'Zakręć kołem za szczęśliwe srebrne monety lub diamenty i zdobywaj nagrody.',
    'Koło premium daje lepsze nagrody, ale jeden obrót kosztuje więcej.',
    'Tygodniowe progi obrotów dają dodatkowe nagrody.',
  ],
  refreshTitle: 'Potwierdź odświeżenie',
  skipAnim: 'Pomiń animację',
  weeklySpins: 'Obroty w tym tygodniu',
  wheelBasic: 'Zwykłe',
  wheelPremium: 'Premium',
};
