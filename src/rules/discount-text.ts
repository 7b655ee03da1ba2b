import { type Translator, formatPercent } from '@/i18n-shared';

/** "20% Off" for a price factor of 0.8; some languages name the tenths that are left. */
export const formatDiscount = (t: Translator, ratio: number) =>
  t.tpl.discount(String(Number((ratio * 10).toFixed(1))), formatPercent(t, 1 - ratio));
