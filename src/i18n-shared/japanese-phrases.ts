const MARK = '\u200B';
const JAPANESE = /[ぁ-ヺ\p{Script=Han}]{2}/u;
/** Belongs to the word behind it: お願い, 再設定, and a syllable of a foreign word that the dictionary does not know. */
const PREFIX = /^[おご再カ-モラ-ロ]$/;
/** An ending, a particle and a long vowel belong to the word before them. */
const BEGINS_PHRASE = /^[おご]?[\p{Script=Han}ァ-ヺ\p{Script=Latin}\d]/u;
const ENDS_PHRASE = /[ぁ-ん・]$/;
const HAN = /^\p{Script=Han}/u;
/** Of a verb, which often goes on with another: 受け取る, 歩み出す. */
const STEM = /\p{Script=Han}[きみりけねれ]$/u;
const COMPOUND = /[\p{Script=Han}ァ-ヺー]+$/u;
/** Shorter ones are endings, or parts of a foreign word. */
const GOES_ON = /^(?:\p{Script=Han}{2}|[ァ-ヺー]{3})/u;
const FOREIGN = /^[ァ-ヺー]+$/;

function partsBetween(phrase: string, word: string) {
  if (ENDS_PHRASE.test(phrase)) return BEGINS_PHRASE.test(word) && !(STEM.test(phrase) && HAN.test(word));
  const compound = COMPOUND.exec(phrase);
  if (!compound || !GOES_ON.test(word)) return false;
  // A short one stays whole: 戦闘報酬, ランクアップ.
  const whole = compound[0] + word;
  return whole.length > (FOREIGN.test(whole) ? 6 : 4);
}

let words: Intl.Segmenter | undefined;

/** Marks where the lines of a Japanese text may end, unless that has been done. */
export function markPhrases(text: string) {
  if (!JAPANESE.test(text) || text.includes(MARK)) return text;
  words ??= new Intl.Segmenter('ja', { granularity: 'word' });
  const phrases = [''];
  let prefix = '';
  for (const { segment } of words.segment(text)) {
    const word = prefix + segment;
    prefix = PREFIX.test(word) ? word : '';
    if (prefix) continue;
    if (partsBetween(phrases.at(-1)!, word)) phrases.push(word);
    else phrases[phrases.length - 1] += word;
  }
  return phrases.join(MARK) + prefix;
}
