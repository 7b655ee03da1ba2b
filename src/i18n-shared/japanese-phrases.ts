const MARK = '\u200B';
const JAPANESE = /[ぁ-ヺ\p{Script=Han}]{2}/u;
/** An ending, a particle and a long vowel belong to the word before them. */
const BEGINS_PHRASE = /^[\p{Script=Han}ァ-ヺ\p{Script=Latin}\d]/u;
const ENDS_PHRASE = /[ぁ-ん・]$/;
const HAN = /^\p{Script=Han}/u;
const PREFIX = /^[おご]$/;
/** Of a verb, which often goes on with another: 受け取る, 歩み出す. */
const STEM = /^\p{Script=Han}+[きしちひみりぎびけせねへめれげべえ]$/u;
const THING = /^[\p{Script=Han}ァ-ヺ]/u;
const FOREIGN = /^[ァ-ヺー]+$/;

function partsBetween(word: string, next: string) {
  if (!BEGINS_PHRASE.test(next)) return false;
  if (ENDS_PHRASE.test(word)) return !PREFIX.test(word) && !(STEM.test(word) && HAN.test(next));
  // Shorter ones are parts of a word, of which the dictionary finds many in foreign ones.
  const least = FOREIGN.test(word + next) ? 3 : 2;
  return THING.test(word) && Math.min(word.length, next.length) >= least;
}

let words: Intl.Segmenter | undefined;

/** Marks where the lines of a Japanese text may end, unless that has been done. */
export function markPhrases(text: string) {
  if (!JAPANESE.test(text) || text.includes(MARK)) return text;
  words ??= new Intl.Segmenter('ja', { granularity: 'word' });
  let last = '';
  return Array.from(words.segment(text), ({ segment }) => {
    const parts = partsBetween(last, segment);
    last = segment;
    return parts ? MARK + segment : segment;
  }).join('');
}
