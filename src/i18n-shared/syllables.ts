import { hyphenate } from './hyphenation';
import { type TranslationState, currentTranslation } from './translation';

let segmenter: Intl.Segmenter | undefined;

/** Chinese may end a line behind any character. */
function joinWords(text: string) {
  segmenter ??= new Intl.Segmenter('zh', { granularity: 'word' });
  return Array.from(segmenter.segment(text), ({ segment }) => [...segment].join('\u2060')).join('');
}

/** Words that may be wider than a tile; an article before an apostrophe takes some of the room. */
const LONG_WORD = /\p{L}{9,}|(?<=\p{L}['’])\p{L}{6,}/gu;

/** A name whose lines end between words, or in long ones between syllables, where the browser would not see to it. */
export function withSyllables(
  text: string,
  { locale, intl }: Pick<TranslationState, 'locale' | 'intl'> = currentTranslation,
) {
  if (locale.startsWith('zh')) return joinWords(text);
  return intl.typeset(text).replace(LONG_WORD, (word) => hyphenate(word, locale.split('-')[0]!));
}
