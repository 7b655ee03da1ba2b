import { type Translator, currentTranslation, toPlainText } from '.';

/** Digits in groups, as the language writes them. */
export const formatNumber = (t: Translator, value: number) => toPlainText(t.tpl.number(value));

/** The same for code that has no locale table at hand. */
export const formatLocaleNumber = (value: number) =>
  currentTranslation.intl?.formatNumber(value) ?? value.toLocaleString();

let compactFormat: Intl.NumberFormat | undefined;
/** 100000 is "100K", 2500000 "2.5M", alike in every language. Made when first needed: that takes a phone long. */
const formatShort = (value: number) =>
  (compactFormat ??= new Intl.NumberFormat('en-US', {
    notation: 'compact',
    maximumSignificantDigits: 3,
  })).format(value);

const LAST_FULL_NUMBER = 99_999;

function compact(value: number, formatFull: (value: number) => string): string {
  if (value < 0) return `-${compact(-value, formatFull)}`;
  return value <= LAST_FULL_NUMBER ? formatFull(value) : formatShort(value);
}

/** In full up to 99,999, short above. */
export const formatCompact = (t: Translator, value: number) =>
  compact(value, (full) => formatNumber(t, full));
export const formatCompactGlobal = (value: number) => compact(value, formatLocaleNumber);

const KB = 1024;
const MB = KB * KB;

export function formatBytes(bytes: number, digits = 1) {
  if (bytes < KB) return `${bytes.toFixed(digits)}B`;
  return bytes < MB ? `${(bytes / KB).toFixed(digits)}KB` : `${(bytes / MB).toFixed(digits)}MB`;
}
