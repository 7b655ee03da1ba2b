import { type Formats, IntlMessageFormat } from 'intl-messageformat';
import { Fragment, type ReactNode, createElement } from 'react';

export interface LocaleIntl {
  locale: string;
  message(text: string): IntlMessageFormat;
  formatNumber(value: number, options?: Intl.NumberFormatOptions): string;
  formatDate(value: number | Date, options?: Intl.DateTimeFormatOptions): string;
  formatTime(value: number | Date, options?: Intl.DateTimeFormatOptions): string;
  formatList(items: readonly ReactNode[], options?: Intl.ListFormatOptions): ReactNode;
  /** Corrects a text into which numbers have been inserted. For example, the Italian "il 8" becomes "l'8". */
  applyCorrections(text: string): string;
}

const CORRECTIONS: Readonly<Record<string, readonly (readonly [pattern: RegExp, replacement: string])[]>> = {
  ar: [
    // In right-to-left text, a sign such as "-" would otherwise appear behind its number.
    [/(?<![\d\p{L}\u2066])[+−-]\d[\d.,]*[KMB]?[%٪]?/gu, '\u2066$&\u2069'],
    // "لـ" (to) and "ال" (the) are contracted to "لل".
    [/لـال/g, 'لل'],
    // "لـ" (to) loses its joining stroke before a letter.
    [/لـ(?=\p{L})/gu, 'ل'],
  ],
  // Non-breaking spaces, so that no line starts with "%" or ":".
  de: [[/ (?=%)/g, '\u00A0']],
  fr: [[/ (?=[:%])/g, '\u00A0']],
  // The Italian words "il" and "del" change before "otto" (8) and "undici" (11).
  it: [
    [/\bil (?=8|11(?!\d))/g, "l'"],
    [/\b(de|a|da|ne|su)l (?=8|11(?!\d))/g, "$1ll'"],
  ],
  // Keeps a percentage and its Korean particle on the same line.
  ko: [[/%(?=\p{Script=Hangul})/gu, '%\u2060']],
  // The standard format is "50 %", but players write "50%".
  ro: [[/(?<=\d)\s%/g, '%']],
  ru: [[/(?<=\d)\s%/g, '%']],
  th: [[/%(?=\p{Script=Thai})/gu, '% ']],
};

export function createLocaleIntl(tag: string): LocaleIntl {
  // `nu-latn` selects the digits 0-9. Without `ca-gregory`, older devices would use the Islamic calendar.
  const locale = tag.startsWith('ar') ? `${tag}-u-ca-gregory-nu-latn` : tag;
  const currencyDisplay = /^(zh|ja|ko)/.test(tag) ? 'name' : 'symbol';
  const formats: Partial<Formats> = {
    number: { USD: { style: 'currency', currency: 'USD', currencyDisplay } },
  };
  const messages = new Map<string, IntlMessageFormat>();
  const corrections = CORRECTIONS[tag.slice(0, 2)] ?? [];
  // Created on first use, because this takes a while.
  let numbers: Intl.NumberFormat | undefined;

  return {
    locale,
    message(text) {
      let message = messages.get(text);
      if (!message) {
        message = new IntlMessageFormat(text, locale, formats, { ignoreTag: true });
        messages.set(text, message);
      }
      return message;
    },
    formatNumber: (value, options) =>
      (options ? new Intl.NumberFormat(locale, options) : (numbers ??= new Intl.NumberFormat(locale))).format(
        value,
      ),
    formatDate: (value, options) => new Intl.DateTimeFormat(locale, options).format(value),
    formatTime: (value, options = { timeStyle: 'short' }) =>
      new Intl.DateTimeFormat(locale, options).format(value),
    formatList(items, options) {
      // Items can be React elements. `Intl` can only format texts, so it gets their positions.
      const parts = new Intl.ListFormat(locale, options)
        .formatToParts(items.map((_, index) => String(index)))
        // Thai texts need a space between a number and the word for "and", which `Intl` doesn't add.
        .map(({ type, value }) => (type === 'element' ? items[Number(value)] : value.replace(/^และ/, ' $&')));
      return parts.every((part) => typeof part === 'string')
        ? parts.join('')
        : createElement(Fragment, {}, ...parts);
    },
    applyCorrections: (text) =>
      corrections.reduce(
        (corrected, [pattern, replacement]) => corrected.replace(pattern, replacement),
        text,
      ),
  };
}
