import { hyphenate } from './hyphenation';
import { type TranslationState, currentTranslation } from './translation';

let segmenter: Intl.Segmenter | undefined;

/** For Chinese text. By default, its lines can break after every character. */
function preventBreaksInWords(text: string) {
  segmenter ??= new Intl.Segmenter('zh', { granularity: 'word' });
  return Array.from(segmenter.segment(text), ({ segment }) => [...segment].join('\u2060')).join('');
}

/** Words that can be too wide for a tile: at least 9 letters, or at least 6 after an article such as "l'". */
const LONG_WORD = /\p{L}{9,}|(?<=\p{L}['’])\p{L}{6,}/gu;

/** Adds soft hyphens to long words, because many browsers can't hyphenate them. */
export function hyphenateName(
  text: string,
  { locale, intl }: Pick<TranslationState, 'locale' | 'intl'> = currentTranslation,
) {
  if (locale.startsWith('zh')) return preventBreaksInWords(text);
  return intl.applyCorrections(text).replace(LONG_WORD, (word) => hyphenate(word, locale.split('-')[0]!));
}
