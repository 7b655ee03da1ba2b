import { type Translator, currentTranslation, toPlainText } from '.';

/** Groups the digits as is usual in the language, for example "12,345". */
export const formatNumber = (t: Translator, value: number) => toPlainText(t.tpl.number(value));

/** Like `formatNumber`, for callers without a `Translator` object. */
export const formatLocaleNumber = (value: number) =>
  currentTranslation.intl?.formatNumber(value) ?? value.toLocaleString();

let compactFormat: Intl.NumberFormat | undefined;
/**
 * All languages use the English format, including the decimal point: "100K", "2.5M". The formatter is created on first
 * use, because that takes long on phones.
 */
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

/** Numbers above 99,999 are shortened, for example to "150K". */
export const formatCompact = (t: Translator, value: number) =>
  compact(value, (full) => formatNumber(t, full));
export const formatCompactGlobal = (value: number) => compact(value, formatLocaleNumber);

const KB = 1024;
const MB = KB * KB;

export function formatBytes(bytes: number, digits = 1) {
  if (bytes < KB) return `${bytes.toFixed(digits)}B`;
  return bytes < MB ? `${(bytes / KB).toFixed(digits)}KB` : `${(bytes / MB).toFixed(digits)}MB`;
}
