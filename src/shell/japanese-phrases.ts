/** An ending, a particle and a long vowel belong to the word before them. */
const BEGINS_PHRASE = /^[\p{Script=Han}ァ-ヺ\p{Script=Latin}\d]/u;
const ENDS_PHRASE = /[ぁ-ん・]$/;
const PREFIX = /^[おご]$/;
const THING = /^[\p{Script=Han}ァ-ヺ]/u;
const FOREIGN = /^[ァ-ヺー]+$/;

function partsBetween(word: string, next: string) {
  if (!BEGINS_PHRASE.test(next)) return false;
  if (ENDS_PHRASE.test(word)) return !PREFIX.test(word);
  // Shorter ones are parts of a word, of which the dictionary finds many in foreign ones.
  const least = FOREIGN.test(word + next) ? 3 : 2;
  return THING.test(word) && Math.min(word.length, next.length) >= least;
}

/**
 * Lets Japanese lines end between phrases and nowhere else: marks the places in whatever shows. Browsers find them by
 * themselves at best in prose, not in names.
 */
export function keepPhrases(locale: string) {
  if (!locale.startsWith('ja') || !Intl.Segmenter) return;
  const words = new Intl.Segmenter('ja', { granularity: 'word' });
  const part = (text: string) => {
    let last = '';
    return Array.from(words.segment(text), ({ segment }) => {
      const parts = partsBetween(last, segment);
      last = segment;
      return parts ? `\u200B${segment}` : segment;
    }).join('');
  };
  const partAll = (root: Node) => {
    const texts = document.createTreeWalker(root, NodeFilter.SHOW_TEXT);
    for (let node: Node | null = root; node; node = texts.nextNode())
      if (
        node instanceof Text &&
        /[ぁ-ヺ\p{Script=Han}]{2}/u.test(node.data) &&
        !node.parentElement?.matches('textarea')
      )
        node.data = part(node.data);
  };
  const observer = new MutationObserver((changes) => {
    for (const { target, addedNodes } of changes) {
      if (target instanceof Text) partAll(target);
      addedNodes.forEach(partAll);
    }
    // These are its own.
    observer.takeRecords();
  });
  const { body } = document;
  partAll(body);
  observer.observe(body, { characterData: true, childList: true, subtree: true });
  body.style.wordBreak = 'keep-all';
  return () => {
    observer.disconnect();
    body.style.wordBreak = '';
  };
}
