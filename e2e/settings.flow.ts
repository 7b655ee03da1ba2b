import type { Page } from 'playwright-core';
import type { Flow } from './flow';
import { createFingerTap, stableBox } from './page-actions';

const isDark = (page: Page) => page.evaluate(() => document.documentElement.classList.contains('dark'));
const hasAnimations = (page: Page) => page.evaluate(() => !document.body.classList.contains('no-animations'));

/** If a swipe starts on a slider, the page scrolls, and the slider keeps its value. */
async function scrollFromSlider(flow: Flow, page: Page) {
  const slider = page.getByRole('slider', { name: 'UI Scale' });
  const { x, y } = await stableBox(slider);
  const devtools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...ys: number[]) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints: ys.map((at) => ({ x: x - 40, y: at })) });
  await touch('touchStart', y + 10);
  for (const way of [20, 60, 100, 140]) await touch('touchMove', y - way);
  await touch('touchEnd');
  await flow.until(async () => (await slider.boundingBox())!.y < y - 50, 'the page has scrolled');
  const scale = await slider.getAttribute('aria-valuenow');
  if (scale !== '100') throw new Error(`Scrolling has changed the scale to ${scale}`);
}

/**
 * The slider changes the size of the user interface, so a select box can appear under the finger. The same tap must not
 * open it.
 */
async function tapSlider(flow: Flow, page: Page) {
  const slider = page.getByRole('slider', { name: 'UI Scale' });
  const tap = await createFingerTap(page);
  await slider.press('Home');
  const track = await stableBox(page.locator('.slider-track').first());
  await tap({ ...track, x: track.x + track.width / 4 });
  await flow.until(async () => (await slider.getAttribute('aria-valuenow')) === '100', 'the scale is set');
  await page.waitForTimeout(500);
  if (await page.getByRole('listbox').count()) throw new Error('A tap on a slider has opened a list');
}

async function tapBesideHandle(flow: Flow, page: Page) {
  const handle = page.getByRole('slider', { name: 'Game Music' });
  const tap = await createFingerTap(page);
  await handle.scrollIntoViewIfNeeded();
  await handle.press('Home');
  const track = await stableBox(page.locator('.slider').filter({ has: handle }));
  const { x, ...place } = await stableBox(handle);
  await tap({ ...place, x: x + track.width / 10 });
  await flow.until(async () => (await handle.getAttribute('aria-valuenow')) === '1', 'the volume is 1');
}

/**
 * If UI animations are off, a page removes its lists when the player leaves the page. When the player returns, the
 * lists must have the same scroll position as before.
 */
async function returnToList(flow: Flow, page: Page) {
  const list = page.getByTestId('hero-codex');
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  await page.goto('/game/tabs/hero?tab=codex');
  await flow.until(
    () =>
      list.evaluate(async (scroller) => {
        scroller.scrollTop = 700;
        // Wait until the page has handled the scroll event.
        await new Promise(requestAnimationFrame);
        return scroller.scrollTop >= 700;
      }),
    'the list scrolls',
  );
  await tab('Shard').click();
  await list.waitFor({ state: 'hidden' });
  await tab('Home').click();
  await list.waitFor({ state: 'detached' });
  await tab('Heroes').click();
  await tab('Codex').click();
  await flow.until(
    () => list.evaluate(({ scrollTop }) => scrollTop >= 700),
    'the scroll position is restored',
  );
}

/**
 * Settings apply immediately and survive a restart. If the browser can't store them, they still apply until the next
 * start.
 */
export default async function settings(flow: Flow) {
  const page = await flow.newPlayer('Tuner');
  const darkMode = page.getByLabel(/Dark Mode|الوضع الداكن/);
  const open = async () => {
    // Older links contain this tab name.
    await page.goto('/game/tabs/settings?tab=translation');
    await darkMode.waitFor();
  };
  const isDarkWithoutAnimations = async () => (await isDark(page)) && !(await hasAnimations(page));
  await open();
  await tapSlider(flow, page);
  await scrollFromSlider(flow, page);
  await tapBesideHandle(flow, page);
  await darkMode.click();
  await page.getByLabel('UI Animation').click();
  await flow.until(isDarkWithoutAnimations, 'both switches work');
  await returnToList(flow, page);
  await open();
  await page.getByRole('button', { name: 'English' }).click();
  await page.route('**/assets/*.js', (route) => setTimeout(() => route.continue(), 500));
  await page.getByTestId('language-option-ar-SA').click();
  await page.locator('html[dir="rtl"]').waitFor();
  if (await page.getByLabel('Dark Mode').count()) throw new Error('The texts are still English');
  await flow.screenshot(page, 'changed');

  await page.reload();
  await page.locator('html[dir="rtl"]').waitFor();
  await flow.until(isDarkWithoutAnimations, 'a restart keeps the settings');

  await page.addInitScript(() => {
    Storage.prototype.setItem = () => {
      throw new DOMException('full', 'QuotaExceededError');
    };
  });
  await open();
  await darkMode.click();
  await flow.until(async () => !(await isDark(page)), 'a switch works if nothing can be stored');
}
