import { IntlMessageFormat } from 'intl-messageformat';
import { enumPath } from '@/i18n-shared/enum-tables';
import type { LocaleIntl } from '@/i18n-shared/locale-intl';
import { RICH_TEXT_TAG_PATTERN } from '@/i18n-shared/rich-text';

type Elements = ReturnType<IntlMessageFormat['getAst']>;

const SELECT = 5;
/** These numbers test all plural forms of all languages, and exact numbers such as "=6". */
const COUNTS = [-1, 0, 1, 2, 3, 5, 6, 11, 21, 100];

/** Caches the test values of each text, because all languages are compared with the same English texts. */
const cache = new Map<string, Map<string, unknown[]>>();

/** Returns test values for each placeholder: numbers for a plural, all options for a select. */
function testValuesOf(text: string): Map<string, unknown[]> {
  const cached = cache.get(text);
  if (cached) return cached;
  const testValues = new Map<string, unknown[]>();
  const walk = (elements: Elements) => {
    for (const element of elements) {
      if (!('value' in element) || element.type === 0) continue;
      const name = String(element.value);
      const known = testValues.get(name) ?? [];
      if ('options' in element) {
        testValues.set(name, [
          ...known,
          ...(element.type === SELECT ? Object.keys(element.options) : COUNTS),
        ]);
        for (const option of Object.values(element.options)) walk(option.value);
      } else testValues.set(name, known.length ? known : [3]);
    }
  };
  walk(new IntlMessageFormat(text, 'en', undefined, { ignoreTag: true }).getAst());
  cache.set(text, testValues);
  return testValues;
}

const tagsOf = (text: string) =>
  text
    .split(RICH_TEXT_TAG_PATTERN)
    // "[me]" is the only tag without arguments. "[Deleted]" is the name of deleted players, not a tag.
    .filter((tag, i) => i % 2 && (tag.includes(':') || tag === '[me]'))
    // Instead of "[round:{1}]", a translation can contain its own text for the number of rounds.
    .filter((tag) => !tag.startsWith('[round:'))
    // "[enum:shopType.arena]" and "[enum:shopType.3]" are the same.
    .map((tag) => tag.replace(/(?<=^\[enum:)[^:\]]+/, enumPath));

const missing = (from: Iterable<string>, other: Iterable<string>) => {
  const found = new Set(other);
  return [...new Set(from)].filter((one) => !found.has(one));
};

const HIDDEN = /[\u00a0\u200b-\u200f\u2028-\u202f\u2060-\u2069\ufeff]/;

/** Finds mistakes that are visible without the English text, such as a missing brace. */
export function textFaults(text: string, intl: LocaleIntl): string[] {
  const faults: string[] = [];
  if (HIDDEN.test(text)) faults.push('holds a hidden character or a blank that does not break');
  if (text !== text.normalize('NFC')) faults.push('has letters apart from their marks (not in form NFC)');
  if (/'[{}#]|''/.test(text)) faults.push('has an apostrophe before a brace, which hides both');
  if (!text.includes('{')) return faults;
  try {
    const testValues = testValuesOf(text);
    const most = Math.max(...[...testValues.values()].map((values) => values.length));
    for (let i = 0; i < most; i++) {
      const values = [...testValues].map(([name, known]) => [name, known[i % known.length]] as const);
      intl.message(text).formatToParts(Object.fromEntries(values) as Record<string, string>);
    }
  } catch (error) {
    faults.push(`can't be read: ${String(error)}`);
  }
  return faults;
}

/** Finds tags and placeholders that a translation lacks, and placeholders that the English text doesn't have. */
export function contentFaults(english: string, own: string): string[] {
  if (!own !== !english) return [own ? 'is empty in English' : 'is empty'];
  if (/\p{L}/u.test(english) && !/[\p{L}{]/u.test(own)) return ['has no letters'];
  // 0 can have a special meaning, such as "the front row".
  if (english.includes('=0 {') && !own.includes('=0 {')) return ['lacks a text for =0'];
  const [englishNames, ownNames] = [english, own].map((text) => [...testValuesOf(text).keys()]) as [
    string[],
    string[],
  ];
  const [englishTags, ownTags] = [english, own].map(tagsOf) as [string[], string[]];
  return [
    ...[...missing(englishNames, ownNames).map((name) => `{${name}}`), ...missing(englishTags, ownTags)].map(
      (one) => `lacks ${one}`,
    ),
    // A translation can have additional tags, unless they contain placeholders.
    ...[
      ...missing(ownNames, englishNames).map((name) => `{${name}}`),
      ...missing(ownTags, englishTags).filter((tag) => tag.includes('{')),
    ].map((one) => `has ${one}, which English has not`),
  ];
}
