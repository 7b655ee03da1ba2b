import type { Flow } from './flow';
import { openWebKit } from './webkit';

// The following functions run in the page, without access to the rest of this file.

function isVisible(selector: string, minCount = 1) {
  const found = [...document.querySelectorAll(selector)];
  return (
    found.filter((element) => Math.min(element.clientWidth, element.clientHeight) > 10).length >= minCount
  );
}

function press(selector: string) {
  const button = document.querySelector<HTMLElement>(`${selector}:enabled`);
  button?.click();
  return !!button;
}

function hasLoaded(picture: string) {
  const names = performance.getEntriesByType('resource').map(({ name }) => name);
  return names.some((name) => name.includes(picture));
}

/** Whether the page has retried a failed image. Retries add "again" to the URL, for example `?again=1`. */
function hasRetried(picture: string) {
  const looks = [...document.querySelectorAll('*')].flatMap((element) => [
    getComputedStyle(element),
    getComputedStyle(element, '::before'),
  ]);
  return looks.some(({ backgroundImage }) => new RegExp(`${picture}[^"]*again`).test(backgroundImage));
}

const RETRY = '[role=alert] button';
/** The images of items fail to load until the last step of this test. */
const ITEM_IMAGES = '/assets/item/';
const SIGN_IN_IMAGE = '/assets/image/bg-login';
const TOWN_IMAGE = '/assets/image/bg-home.webp';
const SKILL_IMAGES = '/assets/skill/';

/** Runs in Safari's engine. Failed images must load again automatically, and failed scripts after a tap on "Retry". */
export default async function webkit(flow: Flow) {
  const page = await openWebKit(flow.url);
  try {
    page.failRequests('/assets/');
    await page.goto('/');
    page.failRequests(ITEM_IMAGES, SIGN_IN_IMAGE);
    await page.untilFailed(SIGN_IN_IMAGE);
    page.failRequests(ITEM_IMAGES);
    await page.until(hasRetried, SIGN_IN_IMAGE);
    await page.until(press, '[data-testid=guest-login]');
    await page.until(press, '[data-testid=player-create-submit]');
    await page.until(isVisible, '.game-tab-icon > *', 6);
    await page.until(hasLoaded, TOWN_IMAGE);

    page.failRequests(ITEM_IMAGES, TOWN_IMAGE, SKILL_IMAGES);
    await page.goto('/game/tabs/home');
    await page.untilFailed(TOWN_IMAGE);
    page.failRequests(ITEM_IMAGES, SKILL_IMAGES);
    await page.until(hasRetried, TOWN_IMAGE);
    await page.until(press, '[role=tab]:has(.tab-character)');
    await page.untilFailed(SKILL_IMAGES);
    page.failRequests(ITEM_IMAGES);
    await page.until(hasRetried, SKILL_IMAGES);

    page.failRequests(ITEM_IMAGES, '/assets/wheel-page-');
    await page.goto('/game/tabs/wheel');
    await page.until(isVisible, RETRY);
    page.failRequests(ITEM_IMAGES);
    await page.until(press, RETRY);
    await page.until(isVisible, '.wheel-pointer > *');

    await page.goto('/game/tabs/bag?tab=item');
    await page.until(isVisible, '.sprite[class*=item-]');
    page.failRequests('/');
    await flow.dev('drop');
    await page.until(isVisible, '[role=alertdialog]');
    page.failRequests();
    await page.until(hasLoaded, ITEM_IMAGES);
  } finally {
    await flow.screenshot(page, 'end').catch(() => {});
    page.close();
  }
}
