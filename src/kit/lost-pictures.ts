/*
 * Browsers ask only once for a picture that a style names, and leave its place empty when it did not arrive. Under a
 * new address they ask again.
 */
import { onConnected } from '@/core/event-bus';

/** Before the first, second and third new try. After those a picture waits for the next connection. */
const PAUSES_MS = [2000, 10_000, 60_000];
const AGAIN = /[?&]again=(\d+)$/;

/** What did not arrive, as the styles name it. */
const lost = new Set<string>();

function note(entries: PerformanceResourceTiming[]) {
  for (const { name, initiatorType, decodedBodySize } of entries) {
    if (initiatorType !== 'css' || decodedBodySize || !name.startsWith(location.origin)) continue;
    const path = name.slice(location.origin.length);
    lost.add(path);
    const pause = PAUSES_MS[triesOf(path)];
    if (pause) setTimeout(renewAll, pause);
  }
}

const triesOf = (path: string) => Number(AGAIN.exec(path)?.[1] ?? 0);

function renewAll() {
  if (!lost.size || !navigator.onLine) return;
  const styles = [...ownStyles()];
  for (const path of lost) {
    const plain = path.replace(AGAIN, '');
    const fresh = `${plain}${plain.includes('?') ? '&' : '?'}again=${triesOf(path) + 1}`;
    for (const style of styles) if (style.cssText.includes(path)) rename(style, path, fresh);
  }
  lost.clear();
}

function rename(style: CSSStyleDeclaration, path: string, fresh: string) {
  for (const name of style) {
    const value = style.getPropertyValue(name);
    if (value.includes(path)) style.setProperty(name, value.replaceAll(path, fresh));
  }
}

/** None of a sheet that comes from elsewhere or has not arrived: browsers refuse to tell them. */
function rulesOf(sheet: CSSStyleSheet) {
  try {
    return sheet.cssRules;
  } catch {
    return null;
  }
}

/** Of the sheets, however deep their rules lie, and of single elements. */
function* ownStyles(): Generator<CSSStyleDeclaration> {
  const lists = Array.from(document.styleSheets).flatMap((sheet) => rulesOf(sheet) ?? []);
  for (let rules = lists.pop(); rules; rules = lists.pop())
    for (const { style, cssRules } of rules as Iterable<Partial<CSSStyleRule>>) {
      if (style) yield style;
      if (cssRules) lists.push(cssRules);
    }
  for (const { style } of document.querySelectorAll<HTMLElement>('[style*="url("]')) yield style;
}

if (globalThis.document) {
  new PerformanceObserver((list) => note(list.getEntries() as PerformanceResourceTiming[])).observe({
    type: 'resource',
    buffered: true,
  });
  window.addEventListener('online', renewAll);
  onConnected(renewAll);
}
