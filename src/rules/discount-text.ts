import { type Translator, formatPercent } from '@/i18n-shared';

/** For a `ratio` of 0.8, returns "20% Off" or, in Chinese, "8折" (8 tenths of the price). */
export const formatDiscount = (t: Translator, ratio: number) =>
  t.tpl.discount(String(Number((ratio * 10).toFixed(1))), formatPercent(t, 1 - ratio));
