import { IntlMessageFormat } from 'intl-messageformat';
import { enumPath } from '@/i18n-shared/enum-tables';
import type { LocaleIntl } from '@/i18n-shared/locale-intl';
import { RICH_TEXT_TAG_PATTERN } from '@/i18n-shared/rich-text';

type Elements = ReturnType<IntlMessageFormat['getAst']>;

const SELECT = 5;
/** Numbers that fall into every plural form of every language, and those that texts name themselves. */
const COUNTS = [-1, 0, 1, 2, 3, 5, 6, 11, 21, 100];

/** English texts are read again for each language. */
const read = new Map<string, Map<string, unknown[]>>();

/** What may fill each placeholder: numbers where the text counts, its own choices where it selects. */
function choicesOf(text: string): Map<string, unknown[]> {
  const before = read.get(text);
  if (before) return before;
  const choices = new Map<string, unknown[]>();
  const walk = (elements: Elements) => {
    for (const element of elements) {
      if (!('value' in element) || element.type === 0) continue;
      const name = String(element.value);
      const known = choices.get(name) ?? [];
      if ('options' in element) {
        choices.set(name, [...known, ...(element.type === SELECT ? Object.keys(element.options) : COUNTS)]);
        for (const option of Object.values(element.options)) walk(option.value);
      } else choices.set(name, known.length ? known : [3]);
    }
  };
  walk(new IntlMessageFormat(text, 'en', undefined, { ignoreTag: true }).getAst());
  read.set(text, choices);
  return choices;
}

const tagsOf = (text: string) =>
  text
    .split(RICH_TEXT_TAG_PATTERN)
    // Without an argument only "[me]" is a tag; the name of deleted players just stands in brackets.
    .filter((tag, i) => i % 2 && (tag.includes(':') || tag === '[me]'))
    // Rounds may also be counted in words of the text's own.
    .filter((tag) => !tag.startsWith('[round:'))
    // A reference may name the member of an enum or give its number.
    .map((tag) => tag.replace(/(?<=^\[enum:)[^:\]]+/, enumPath));

const missing = (from: Iterable<string>, other: Iterable<string>) => {
  const found = new Set(other);
  return [...new Set(from)].filter((one) => !found.has(one));
};

const HIDDEN = /[\u00a0\u200b-\u200f\u2028-\u202f\u2060-\u2069\ufeff]/;

/** What is wrong with a text in itself. */
export function textFaults(text: string, intl: LocaleIntl): string[] {
  const faults: string[] = [];
  if (HIDDEN.test(text)) faults.push('holds a hidden character or a blank that does not break');
  if (text !== text.normalize('NFC')) faults.push('has letters apart from their marks (not in form NFC)');
  if (/'[{}#]|''/.test(text)) faults.push('has an apostrophe before a brace, which hides both');
  if (!text.includes('{')) return faults;
  try {
    const choices = choicesOf(text);
    const most = Math.max(...[...choices.values()].map((values) => values.length));
    for (let i = 0; i < most; i++) {
      const values = [...choices].map(([name, known]) => [name, known[i % known.length]] as const);
      intl.message(text).formatToParts(Object.fromEntries(values) as Record<string, string>);
    }
  } catch (error) {
    faults.push(`can't be read: ${String(error)}`);
  }
  return faults;
}

/** Where a text tells other values than the English one, or tells them in another way. */
export function formFaults(english: string, own: string): string[] {
  if (!own !== !english) return [own ? 'is empty in English' : 'is empty'];
  const [valuesThere, valuesHere] = [english, own].map((text) => [...choicesOf(text).keys()]) as [
    string[],
    string[],
  ];
  const [tagsThere, tagsHere] = [english, own].map(tagsOf) as [string[], string[]];
  return [
    ...[...missing(valuesThere, valuesHere).map((name) => `{${name}}`), ...missing(tagsThere, tagsHere)].map(
      (one) => `lacks ${one}`,
    ),
    // A tag more is welcome as long as it shows no value.
    ...[
      ...missing(valuesHere, valuesThere).map((name) => `{${name}}`),
      ...missing(tagsHere, tagsThere).filter((tag) => tag.includes('{')),
    ].map((one) => `has ${one}, which English has not`),
  ];
}
