import { currentTranslation } from './translation';

/** Browsers know no hyphens for these, but their words part as they are spoken: Pa-nang-ga-lang. */
const SPOKEN = /^(fil|id|ms)/;

/** "ng" is one sound. */
const CONSONANT = '(?:ng|n(?!g)|[b-df-hj-mp-tv-z])';
const SYLLABLE = new RegExp(`${CONSONANT}*[aeiou](?:${CONSONANT}(?![aeiou]))*`, 'giu');

const part = (word: string) => word.replace(SYLLABLE, '$&\u00AD').replace(/\u00AD$/, '');

/** These may end a line behind any character. Older browsers can't tell their words. */
const UNSPACED = /^(ja|zh)/;
let segmenter: Intl.Segmenter | undefined;
function joinWords(text: string) {
  if (!Intl.Segmenter) return text;
  segmenter ??= new Intl.Segmenter('zh', { granularity: 'word' });
  return Array.from(segmenter.segment(text), ({ segment }) => [...segment].join('\u2060')).join('');
}

/** A name whose lines end between words, or in long ones between syllables, where the browser would not see to it. */
export function withSyllables(text: string, { locale }: { locale: string } = currentTranslation) {
  if (UNSPACED.test(locale)) return joinWords(text);
  return SPOKEN.test(locale) ? text.replace(/\p{L}{9,}/gu, part) : text;
}
