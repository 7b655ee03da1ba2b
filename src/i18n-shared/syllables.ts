import { currentTranslation } from './translation';

/** Browsers know no hyphens for these, but their words part as they are spoken: Pa-nang-ga-lang. */
const SPOKEN = /^(fil|id|ms)/;

/** "ng" is one sound. */
const CONSONANT = '(?:ng|n(?!g)|[b-df-hj-mp-tv-z])';
const SYLLABLE = new RegExp(`${CONSONANT}*[aeiou](?:${CONSONANT}(?![aeiou]))*`, 'giu');

const part = (word: string) => word.replace(SYLLABLE, '$&\u00AD').replace(/\u00AD$/, '');

/** Long words with soft hyphens, where the browser would set none. */
export const withSyllables = (text: string, { locale }: { locale: string } = currentTranslation) =>
  SPOKEN.test(locale) ? text.replace(/\p{L}{9,}/gu, part) : text;
