import { markLineBreaks } from '@/i18n-shared/japanese-line-breaks';

function markAll(root: Node) {
  const texts = document.createTreeWalker(root, NodeFilter.SHOW_TEXT);
  for (let node: Node | null = root; node; node = texts.nextNode()) {
    if (!(node instanceof Text) || node.parentElement?.matches('textarea')) continue;
    const marked = markLineBreaks(node.data);
    if (marked !== node.data) node.data = marked;
  }
}

/** Makes Japanese texts wrap only between phrases. Browsers do this for sentences, but not for names. */
export function keepJapanesePhrasesTogether(locale: string) {
  if (!locale.startsWith('ja')) return;
  const observer = new MutationObserver((changes) => {
    for (const { target, addedNodes } of changes) {
      if (target instanceof Text) markAll(target);
      addedNodes.forEach(markAll);
    }
    // Ignore the changes that `markAll` has just made.
    observer.takeRecords();
  });
  const { body } = document;
  markAll(body);
  observer.observe(body, { characterData: true, childList: true, subtree: true });
  body.style.wordBreak = 'keep-all';
  return () => {
    observer.disconnect();
    body.style.wordBreak = '';
  };
}
