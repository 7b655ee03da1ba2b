import type { Flow } from './flow';
import { openWebKit } from './webkit';

// The following functions run in the page, without access to the rest of this file.

function isVisible(selector: string, least = 1) {
  const found = [...document.querySelectorAll(selector)];
  return found.filter((each) => Math.min(each.clientWidth, each.clientHeight) > 10).length >= least;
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

/** A retried image has another address. */
function hasRetried(picture: string) {
  const looks = [...document.querySelectorAll('*')].flatMap((each) => [
    getComputedStyle(each),
    getComputedStyle(each, '::before'),
  ]);
  return looks.some(({ backgroundImage }) => new RegExp(`${picture}[^"]*again`).test(backgroundImage));
}

const RETRY = '[role=alert] button';
/** The images of items fail to load until the last step of this test. */
const SHEET = '/assets/item/';
const SIGN_IN = '/assets/image/bg-login';
const TOWN = '/assets/image/bg-home.webp';
const SKILLS = '/assets/skill/';

/**
 * On iPhones, images are visible, and files that failed to load are requested again: images automatically, code after a
 * tap on "Retry".
 */
export default async function webkit(flow: Flow) {
  const page = await openWebKit(flow.url);
  try {
    page.lose('/assets/');
    await page.goto('/');
    page.lose(SHEET, SIGN_IN);
    await page.untilLost(SIGN_IN);
    page.lose(SHEET);
    await page.until(hasRetried, SIGN_IN);
    await page.until(press, '[data-testid=guest-login]');
    await page.until(press, '[data-testid=player-create-submit]');
    await page.until(isVisible, '.game-tab-icon > *', 6);
    await page.until(hasLoaded, TOWN);

    page.lose(SHEET, TOWN, SKILLS);
    await page.goto('/game/tabs/home');
    await page.untilLost(TOWN);
    page.lose(SHEET, SKILLS);
    await page.until(hasRetried, TOWN);
    await page.until(press, '[role=tab]:has(.tab-character)');
    await page.untilLost(SKILLS);
    page.lose(SHEET);
    await page.until(hasRetried, SKILLS);

    page.lose(SHEET, '/assets/wheel-page-');
    await page.goto('/game/tabs/wheel');
    await page.until(isVisible, RETRY);
    page.lose(SHEET);
    await page.until(press, RETRY);
    await page.until(isVisible, '.wheel-pointer > *');

    await page.goto('/game/tabs/bag?tab=item');
    await page.until(isVisible, '.sprite[class*=item-]');
    page.lose('/');
    await flow.dev('drop');
    await page.until(isVisible, '[role=alertdialog]');
    page.lose();
    await page.until(hasLoaded, SHEET);
  } finally {
    await flow.screenshot(page, 'end').catch(() => {});
    page.close();
  }
}
