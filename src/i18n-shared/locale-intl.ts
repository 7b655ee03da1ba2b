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
}

export function createLocaleIntl(tag: string): LocaleIntl {
  // Arabic texts keep Latin digits, and older devices would count Islamic years.
  const locale = tag.startsWith('ar') ? `${tag}-u-ca-gregory-nu-latn` : tag;
  const currencyDisplay = /^(zh|ja|ko)/.test(tag) ? 'name' : 'symbol';
  const formats: Partial<Formats> = {
    number: { USD: { style: 'currency', currency: 'USD', currencyDisplay } },
  };
  const messages = new Map<string, IntlMessageFormat>();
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
        .map((part) => (part.type === 'element' ? items[Number(part.value)] : part.value));
      return parts.every((part) => typeof part === 'string')
        ? parts.join('')
        : createElement(Fragment, {}, ...parts);
    },
  };
}
