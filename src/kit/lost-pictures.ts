/*
 * Browsers ask only once for a picture that a style names, and leave its place empty when it did not arrive. Under a
 * new address they ask again.
 */
import { onConnected } from '@/core/event-bus';
import { sleep } from '@/core/timing';

/** Before the first, second and third new try. After those a picture waits for the next connection. */
const PAUSES_MS = [2000, 10_000, 60_000];
const REPORTED_WITHIN_MS = 500;
const AGAIN = /[?&]again=(\d+)$/;

/** What did not arrive, as the styles name it. */
const lost = new Set<string>();
const arrived = new Set<string>();

function note(entries: PerformanceResourceTiming[]) {
  for (const entry of entries) {
    const path = ownPath(entry.name);
    if (entry.initiatorType !== 'css' || !path) continue;
    if (hasArrived(entry)) {
      arrived.add(path);
      continue;
    }
    lost.add(path);
    const pause = PAUSES_MS[triesOf(path)];
    if (pause) setTimeout(renewAll, pause);
  }
}

const ownPath = (url: string) => (url.startsWith(location.origin) ? url.slice(location.origin.length) : '');

/** The size tells nothing: it is 0 also for what the browser had kept. Safari has no status. */
const hasArrived = ({ responseStart, responseStatus = 200 }: PerformanceResourceTiming) =>
  responseStart > 0 && responseStatus < 400;

const triesOf = (path: string) => Number(AGAIN.exec(path)?.[1] ?? 0);

/**
 * Safari reports only what has come over the network. What else a page shows was lost, unless it is kept or still on its
 * way.
 */
function findUnreported() {
  const density = devicePixelRatio > 1 ? '2' : '1';
  const shown = new Set<string>();
  for (const element of document.querySelectorAll('*'))
    for (const part of ['', '::before', '::after']) {
      const { backgroundImage } = getComputedStyle(element, part);
      // Older ones write "2x" in place of "2dppx".
      for (const [, url, dppx = density] of backgroundImage.matchAll(/url\("(.+?)"\)(?: (\d))?/g))
        if (dppx === density) shown.add(ownPath(url!));
    }
  for (const path of shown) if (path && !arrived.has(path)) tryUnreported(path);
}

/** Here a lost picture loads anew, while one on its way is waited for, and reported as that of a style. */
function tryUnreported(path: string) {
  const picture = new Image();
  picture.src = path;
  // One that is kept has its size at once.
  if (picture.naturalWidth) return;
  picture.onload = picture.onerror = async () => {
    await sleep(REPORTED_WITHIN_MS);
    if (arrived.has(path)) return;
    lost.add(path);
    renewAll();
  };
}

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
  onConnected(() => {
    renewAll();
    if (!('responseStatus' in PerformanceResourceTiming.prototype))
      for (const pause of PAUSES_MS) setTimeout(findUnreported, pause);
  });
}
