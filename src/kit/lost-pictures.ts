/*
 * Browsers ask only once for a picture that a style names, and leave its place empty when it did not arrive. Under a
 * new address they ask again.
 */
import { reaction } from 'mobx';
import { onConnected } from '@/core/event-bus';
import { locationStore } from '@/core/location-store';
import { sleep } from '@/core/timing';

/** Before the first, second and third new try. After those a picture waits for the next connection. */
const PAUSES_MS = [2000, 10_000, 60_000];
const LOOK_AFTER_MS = 2000;
const REPORTED_WITHIN_MS = 500;
const AGAIN = /[?&]again=(\d+)$/;

/** What did not arrive, as the styles name it, and how often it was asked for again. */
const lost = new Map<string, number>();
const arrived = new Set<string>();

function note(entries: PerformanceResourceTiming[]) {
  for (const entry of entries) {
    const path = ownPath(entry.name);
    const ofStyle = entry.initiatorType === 'css';
    // Some pictures are loaded ahead of their style. Those that are checked tell nothing of it.
    const ahead = entry.initiatorType === 'img' && !checked.has(path);
    if (!path || !(ofStyle || ahead)) continue;
    if (hasArrived(entry)) arrived.add(path);
    else if (ofStyle) lose(path, Number(AGAIN.exec(path)?.[1] ?? 0));
  }
}

const ownPath = (url: string) => (url.startsWith(location.origin) ? url.slice(location.origin.length) : '');

/**
 * The size tells nothing: it is 0 also for what the browser had kept. Safari has no status; Firefox has one of 0 where
 * the connection broke off, and names a start of the answer all the same.
 */
const hasArrived = ({ responseStart, responseStatus = 200 }: PerformanceResourceTiming) =>
  responseStart > 0 && responseStatus > 0 && responseStatus < 400;

function lose(path: string, tries: number) {
  lost.set(path, tries);
  const pause = PAUSES_MS[tries];
  if (pause) setTimeout(renewAll, pause);
}

function renewAll() {
  if (!lost.size || !navigator.onLine) return;
  const again = [...lost];
  lost.clear();
  for (const [path, tries] of again) {
    if (mustLook) {
      check(path, tries + 1);
      continue;
    }
    const plain = path.replace(AGAIN, '');
    rename(path, `${plain}${plain.includes('?') ? '&' : '?'}again=${tries + 1}`);
  }
}

/** Safari reports only what has come over the network, so there one has to look for what was lost. */
let mustLook = false;
let nextLook: ReturnType<typeof setTimeout>;
const checked = new Set<string>();

/** For whatever brings new pictures. The look comes when nothing new has been drawn for a moment. */
export function lookSoon() {
  if (!mustLook) return;
  clearTimeout(nextLook);
  nextLook = setTimeout(look, LOOK_AFTER_MS);
}

/** At all that is shown. What lies behind whole pages belongs to the body, and to panes whose own style names it. */
function look() {
  const backgrounds = document.querySelectorAll('body, [style*="url("]:not([hidden], [hidden] *)');
  const styles = Array.from(backgrounds, (element) => getComputedStyle(element, '::before'));
  for (const element of document.body.querySelectorAll(':not([hidden], [hidden] *)'))
    styles.push(getComputedStyle(element));
  const density = devicePixelRatio > 1 ? '2' : '1';
  for (const { backgroundImage } of styles)
    // Older ones write "2x" in place of "2dppx".
    for (const [, url, dppx = density] of backgroundImage.matchAll(/url\("([^"#]+)[^)]*\)(?: (\d))?/g)) {
      const path = ownPath(url!);
      if (!path || dppx !== density || arrived.has(path) || checked.has(path)) continue;
      checked.add(path);
      check(path, 0);
    }
}

/** Loads a lost picture anew. One on its way is only waited for, and reported as that of a style. */
function check(path: string, tries: number) {
  const picture = new Image();
  picture.src = path;
  // One that is kept has its size at once.
  if (!tries && picture.naturalWidth) return;
  picture.onerror = () => lose(path, tries);
  picture.onload = async () => {
    await sleep(REPORTED_WITHIN_MS);
    // The browser takes this for another picture, but has the file by now.
    if (!arrived.has(path)) rename(path, `${path}#again`);
  };
}

function rename(path: string, fresh: string) {
  for (const style of ownStyles()) {
    if (!style.cssText.includes(path)) continue;
    for (const name of style) {
      const value = style.getPropertyValue(name);
      if (value.includes(path)) style.setProperty(name, value.replaceAll(path, fresh));
    }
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
  mustLook = !('responseStatus' in PerformanceResourceTiming.prototype);
  onConnected(() => {
    renewAll();
    lookSoon();
  });
  reaction(() => locationStore.pathname + locationStore.search, lookSoon);
}
