const MARK = '\u200B';
const JAPANESE = /[ぁ-ヺ\p{Script=Han}]{2}/u;
/**
 * Words that stay on the same line as the next word: prefixes (お in お願い, 再 in 再設定) and single katakana characters.
 * `Intl.Segmenter` splits unknown foreign words into such characters.
 */
const PREFIX = /^[おご再カ-モラ-ロ]$/;
/**
 * Hiragana such as を and です mostly belong to the previous word, so they don't begin a phrase. Exceptions are the
 * prefixes お and ご.
 */
const BEGINS_PHRASE = /^[おご]?[\p{Script=Han}ァ-ヺ\p{Script=Latin}\d]/u;
const ENDS_PHRASE = /[ぁ-ん・]$/;
const HAN = /^\p{Script=Han}/u;
/** The stem of a verb. It often forms a compound with the next verb: 受け取る, 歩み出す. */
const STEM = /\p{Script=Han}[きみりけねれ]$/u;
const COMPOUND = /[\p{Script=Han}ァ-ヺー]+$/u;
/** Inside a compound, a line can only break before a word of at least 2 Chinese characters or 3 katakana. */
const LONG_WORD = /^(?:\p{Script=Han}{2}|[ァ-ヺー]{3})/u;
const FOREIGN = /^[ァ-ヺー]+$/;

function canBreakBetween(phrase: string, word: string) {
  if (ENDS_PHRASE.test(phrase)) return BEGINS_PHRASE.test(word) && !(STEM.test(phrase) && HAN.test(word));
  const compound = COMPOUND.exec(phrase);
  if (!compound || !LONG_WORD.test(word)) return false;
  // Short compounds stay together: 戦闘報酬, ランクアップ.
  const whole = compound[0] + word;
  return whole.length > (FOREIGN.test(whole) ? 6 : 4);
}

let words: Intl.Segmenter | undefined;

/** Adds a zero-width space wherever a line of Japanese text can break, unless the text already has some. */
export function markLineBreaks(text: string) {
  if (!JAPANESE.test(text) || text.includes(MARK)) return text;
  words ??= new Intl.Segmenter('ja', { granularity: 'word' });
  const phrases = [''];
  let prefix = '';
  for (const { segment } of words.segment(text)) {
    const word = prefix + segment;
    prefix = PREFIX.test(word) ? word : '';
    if (prefix) continue;
    if (canBreakBetween(phrases.at(-1)!, word)) phrases.push(word);
    else phrases[phrases.length - 1] += word;
  }
  return phrases.join(MARK) + prefix;
}
