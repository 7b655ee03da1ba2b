/* Loads lost images again. If an image of a style fails to load, browsers leave its place empty and never request it
   again, unless its URL changes. */
import { reaction } from 'mobx';
import { onConnected } from '@/core/event-bus';
import { locationStore } from '@/core/location-store';
import { sleep } from '@/core/timing';

/**
 * Pauses before the first, second and third retry. After that, an image is only requested again when the game
 * reconnects.
 */
const PAUSES_MS = [2000, 10_000, 60_000];
const LOOK_AFTER_MS = 2000;
const REPORTED_WITHIN_MS = 500;
const AGAIN = /[?&]again=(\d+)$/;

/** The paths of lost images, as the styles contain them, and the number of retries. */
const lost = new Map<string, number>();
const arrived = new Set<string>();

function note(entries: PerformanceResourceTiming[]) {
  for (const entry of entries) {
    const path = ownPath(entry.name);
    const ofStyle = entry.initiatorType === 'css';
    // Some images are loaded before a style uses them. Ignore the images that `check` loads.
    const ahead = entry.initiatorType === 'img' && !checked.has(path);
    if (!path || !(ofStyle || ahead)) continue;
    if (hasArrived(entry)) arrived.add(path);
    else if (ofStyle) lose(path, Number(AGAIN.exec(path)?.[1] ?? 0));
  }
}

const ownPath = (url: string) => (url.startsWith(location.origin) ? url.slice(location.origin.length) : '');

/**
 * The size can't be used: it is also 0 for cached images. Safari has no `responseStatus`. In Firefox, `responseStatus`
 * is 0 after a lost connection, although `responseStart` is set.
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

/** True in Safari. It reports only images that it has downloaded, so lost images must be searched for. */
let mustLook = false;
let nextLook: ReturnType<typeof setTimeout>;
const checked = new Set<string>();

/** Call it when new images may appear. The search starts when there has been no other call for 2 s. */
export function searchLostImagesSoon() {
  if (!mustLook) return;
  clearTimeout(nextLook);
  nextLook = setTimeout(look, LOOK_AFTER_MS);
}

/**
 * Checks the images of all visible elements. Backgrounds of whole pages belong to `::before` of the body or of elements
 * with an image in their `style`.
 */
function look() {
  const backgrounds = document.querySelectorAll('body, [style*="url("]:not([hidden], [hidden] *)');
  const styles = Array.from(backgrounds, (element) => getComputedStyle(element, '::before'));
  for (const element of document.body.querySelectorAll(':not([hidden], [hidden] *)'))
    styles.push(getComputedStyle(element));
  const density = devicePixelRatio > 1 ? '2' : '1';
  for (const { backgroundImage } of styles)
    // Older versions of Safari write "2x" instead of "2dppx".
    for (const [, url, dppx = density] of backgroundImage.matchAll(/url\("([^"#]+)[^)]*\)(?: (\d))?/g)) {
      const path = ownPath(url!);
      if (!path || dppx !== density || arrived.has(path) || checked.has(path)) continue;
      checked.add(path);
      check(path, 0);
    }
}

/**
 * Loads an image to find out whether it is lost. If the style is still loading the same image, the browser only waits
 * for that request and reports it as the style's.
 */
function check(path: string, tries: number) {
  const picture = new Image();
  picture.src = path;
  // A cached image has its size immediately.
  if (!tries && picture.naturalWidth) return;
  picture.onerror = () => lose(path, tries);
  picture.onload = async () => {
    await sleep(REPORTED_WITHIN_MS);
    // The request of the style has failed, but this one has succeeded. A new URL makes the browser use the loaded file.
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

/** Browsers throw an error for style sheets from other servers, or that haven't loaded. */
function rulesOf(sheet: CSSStyleSheet) {
  try {
    return sheet.cssRules;
  } catch {
    return null;
  }
}

/** Yields the styles of all rules, including nested ones, and of all elements with an image in their `style`. */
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
    searchLostImagesSoon();
  });
  reaction(() => locationStore.pathname + locationStore.search, searchLostImagesSoon);
}
