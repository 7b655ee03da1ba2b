import { type Formats, IntlMessageFormat } from 'intl-messageformat';
import { Fragment, type ReactNode, createElement } from 'react';

/** Formats messages, numbers, dates and lists by the rules of one language. */
export interface LocaleIntl {
  locale: string;
  message(text: string): IntlMessageFormat;
  formatNumber(value: number, options?: Intl.NumberFormatOptions): string;
  formatDate(value: number | Date, options?: Intl.DateTimeFormatOptions): string;
  formatTime(value: number | Date, options?: Intl.DateTimeFormatOptions): string;
  formatList(items: readonly ReactNode[], options?: Intl.ListFormatOptions): ReactNode;
  /** The last touch to a text with all its values. */
  typeset(text: string): string;
}

/** What a language does where words meet numbers that its texts do not know. */
const TOUCHES: Readonly<Record<string, readonly (readonly [places: RegExp, replacement: string])[]>> = {
  ar: [
    // From right to left a sign would jump behind its number.
    [/(?<![\d\p{L}\u2066])[+−-]\d[\d.,]*[KMB]?[%٪]?/gu, '\u2066$&\u2069'],
    // "To" stands before a number with a stroke and melts into a word.
    [/لـال/g, 'لل'],
    [/لـ(?=\p{L})/gu, 'ل'],
  ],
  // No line begins with a sign that stands behind a blank.
  de: [[/ (?=%)/g, '\u00A0']],
  fr: [[/ (?=[:%])/g, '\u00A0']],
  // "Il" and "del" melt into "otto" and "undici".
  it: [
    [/\bil (?=8|11(?!\d))/g, "l'"],
    [/\b(de|a|da|ne|su)l (?=8|11(?!\d))/g, "$1ll'"],
  ],
  // No line ends between a percentage and its particle.
  ko: [[/%(?=\p{Script=Hangul})/gu, '%\u2060']],
  // Players write "50%", where the standard has a blank.
  ro: [[/(?<=\d)\s%/g, '%']],
  ru: [[/(?<=\d)\s%/g, '%']],
  th: [[/%(?=\p{Script=Thai})/gu, '% ']],
};

export function createLocaleIntl(tag: string): LocaleIntl {
  // Arabic texts keep Latin digits, and older devices would count Islamic years.
  const locale = tag.startsWith('ar') ? `${tag}-u-ca-gregory-nu-latn` : tag;
  const currencyDisplay = /^(zh|ja|ko)/.test(tag) ? 'name' : 'symbol';
  const formats: Partial<Formats> = {
    number: { USD: { style: 'currency', currency: 'USD', currencyDisplay } },
  };
  const messages = new Map<string, IntlMessageFormat>();
  const touches = TOUCHES[tag.slice(0, 2)] ?? [];
  // Made on first use: the rules of a language take a while to load.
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
      // The list rules only see positions, so that items may be elements.
      const parts = new Intl.ListFormat(locale, options)
        .formatToParts(items.map((_, index) => String(index)))
        // Thai leaves no blank before the "and" of two, which may follow a number.
        .map(({ type, value }) => (type === 'element' ? items[Number(value)] : value.replace(/^และ/, ' $&')));
      return parts.every((part) => typeof part === 'string')
        ? parts.join('')
        : createElement(Fragment, {}, ...parts);
    },
    typeset: (text) =>
      touches.reduce((touched, [places, replacement]) => touched.replace(places, replacement), text),
  };
}
