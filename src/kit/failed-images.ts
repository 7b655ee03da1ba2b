/* Retries images of CSS styles that failed to load. Browsers only request them again if the URL changes. */
import { reaction } from 'mobx';
import { onConnected } from '@/core/event-bus';
import { locationStore } from '@/core/location-store';
import { sleep } from '@/core/timing';

/** Pauses before the first three retries of an image. Any further retry waits until the connection is restored. */
const PAUSES_MS = [2000, 10_000, 60_000];
const CHECK_DELAY_MS = 2000;
const REPORT_DELAY_MS = 500;
const RETRY_PARAMETER = /[?&]again=(\d+)$/;

/** The path and the number of retries of each image that failed to load. */
const failed = new Map<string, number>();
const loaded = new Set<string>();

function recordLoads(entries: PerformanceResourceTiming[]) {
  for (const entry of entries) {
    const path = localPath(entry.name);
    const isFromStyle = entry.initiatorType === 'css';
    // Ignore the requests of `checkImage`: they can succeed although the page's own request for the image has failed.
    const isPreloaded = entry.initiatorType === 'img' && !checked.has(path);
    if (!path || !(isFromStyle || isPreloaded)) continue;
    if (isLoaded(entry)) loaded.add(path);
    else if (isFromStyle) retryLater(path, Number(RETRY_PARAMETER.exec(path)?.[1] ?? 0));
  }
}

const localPath = (url: string) => (url.startsWith(location.origin) ? url.slice(location.origin.length) : '');

/**
 * Checks both fields: after a lost connection, Firefox sets `responseStart`, but `responseStatus` is 0. Safari has no
 * `responseStatus`.
 */
const isLoaded = ({ responseStart, responseStatus = 200 }: PerformanceResourceTiming) =>
  responseStart > 0 && responseStatus > 0 && responseStatus < 400;

function retryLater(path: string, retries: number) {
  failed.set(path, retries);
  const pause = PAUSES_MS[retries];
  if (pause) setTimeout(retryAll, pause);
}

function retryAll() {
  if (!failed.size || !navigator.onLine) return;
  const again = [...failed];
  failed.clear();
  for (const [path, retries] of again) {
    if (mustCheckImages) {
      checkImage(path, retries + 1);
      continue;
    }
    const plain = path.replace(RETRY_PARAMETER, '');
    replaceUrl(path, `${plain}${plain.includes('?') ? '&' : '?'}again=${retries + 1}`);
  }
}

/** True in Safari, which doesn't report failed images. */
let mustCheckImages = false;
let nextCheck: ReturnType<typeof setTimeout>;
const checked = new Set<string>();

/** Soon looks for images that failed to load, and retries them. Call this when new images might have appeared. */
export function scheduleImageCheck() {
  if (!mustCheckImages) return;
  clearTimeout(nextCheck);
  nextCheck = setTimeout(checkVisibleImages, CHECK_DELAY_MS);
}

/** Checks whether the background images of all visible elements have loaded. */
function checkVisibleImages() {
  // These elements can have a page background in their `::before` pseudo-element.
  const backgrounds = document.querySelectorAll('body, [style*="url("]:not([hidden], [hidden] *)');
  const styles = Array.from(backgrounds, (element) => getComputedStyle(element, '::before'));
  for (const element of document.body.querySelectorAll(':not([hidden], [hidden] *)'))
    styles.push(getComputedStyle(element));
  const density = devicePixelRatio > 1 ? '2' : '1';
  for (const { backgroundImage } of styles)
    // Read only the digit: older versions of Safari write "2x" instead of "2dppx".
    for (const [, url, dppx = density] of backgroundImage.matchAll(/url\("([^"#]+)[^)]*\)(?: (\d))?/g)) {
      const path = localPath(url!);
      if (!path || dppx !== density || loaded.has(path) || checked.has(path)) continue;
      checked.add(path);
      checkImage(path, 0);
    }
}

/** Checks whether an image can be loaded. If a CSS style is still loading the image, the browser reuses that request. */
function checkImage(path: string, retries: number) {
  const image = new Image();
  image.src = path;
  // If the size is known immediately, the image is in the cache, so it hasn't failed.
  if (!retries && image.naturalWidth) return;
  image.onerror = () => retryLater(path, retries);
  image.onload = async () => {
    await sleep(REPORT_DELAY_MS);
    // The image can be loaded now, but is still missing on the page. A changed URL makes the browser try again.
    if (!loaded.has(path)) replaceUrl(path, `${path}#again`);
  };
}

function replaceUrl(path: string, newPath: string) {
  for (const style of allStyles()) {
    if (!style.cssText.includes(path)) continue;
    for (const name of style) {
      const value = style.getPropertyValue(name);
      if (value.includes(path)) style.setProperty(name, value.replaceAll(path, newPath));
    }
  }
}

/** Returns null if the style sheet comes from another server or hasn't loaded: browsers then throw an error. */
function rulesOf(sheet: CSSStyleSheet) {
  try {
    return sheet.cssRules;
  } catch {
    return null;
  }
}

/** Yields the styles of all CSS rules, and those of the elements whose `style` attribute contains an image. */
function* allStyles(): Generator<CSSStyleDeclaration> {
  const lists = Array.from(document.styleSheets).flatMap((sheet) => rulesOf(sheet) ?? []);
  for (let rules = lists.pop(); rules; rules = lists.pop())
    for (const { style, cssRules } of rules as Iterable<Partial<CSSStyleRule>>) {
      if (style) yield style;
      if (cssRules) lists.push(cssRules);
    }
  for (const { style } of document.querySelectorAll<HTMLElement>('[style*="url("]')) yield style;
}

if (globalThis.document) {
  new PerformanceObserver((list) => recordLoads(list.getEntries() as PerformanceResourceTiming[])).observe({
    type: 'resource',
    buffered: true,
  });
  window.addEventListener('online', retryAll);
  mustCheckImages = !('responseStatus' in PerformanceResourceTiming.prototype);
  onConnected(() => {
    retryAll();
    scheduleImageCheck();
  });
  reaction(() => locationStore.pathname + locationStore.search, scheduleImageCheck);
}
