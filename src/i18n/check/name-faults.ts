import { DISPLAY_NAME_PATTERN } from '@/core/texts';
import type { LocaleTable } from '@/i18n-shared';

const sources = import.meta.glob<string>('../*/cfg/name.ts', {
  query: '?raw',
  import: 'default',
  eager: true,
});

/** Counts the words in each line of the word lists. In `cfg/name.ts`, these lists are template strings. */
const wordsPerLine = (source: string) =>
  [...source.matchAll(/`([^`]*)`/g)]
    .flatMap(([, text]) => text!.trim().split('\n'))
    .map((line) => line.trim().split(/\s+/).length);

const english = wordsPerLine(sources['../en-US/cfg/name.ts']!);

export const hasOwnNames = (locale: string) => !!sources[`../${locale}/cfg/name.ts`];

/**
 * Checks the words for random player names: each word must be valid in a name, and each line of `cfg/name.ts` must have
 * as many words as the English line.
 */
export function nameFaults(locale: string, { names, prefixes }: LocaleTable['cfg']['name']): string[] {
  const own = wordsPerLine(sources[`../${locale}/cfg/name.ts`] ?? '');
  return [
    ...[...names, ...prefixes]
      .filter((word) => !DISPLAY_NAME_PATTERN.test(word))
      .map((word) => `cfg/name.ts: no player may be named "${word}"`),
    ...own.flatMap((length, i) =>
      length === english[i] ? [] : `cfg/name.ts: line ${i + 1} has ${length} words, in English ${english[i]}`,
    ),
  ];
}
