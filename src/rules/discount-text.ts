import { type Translator, formatPercent } from '@/i18n-shared';

/** "20% Off" for a price factor of 0.8. Chinese texts show the tenths left to pay instead: "8折". */
export const formatDiscount = (t: Translator, ratio: number) =>
  t.tpl.discount(String(Number((ratio * 10).toFixed(1))), formatPercent(t, 1 - ratio));
