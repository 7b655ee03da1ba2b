import type { Page } from 'playwright-core';
import type { Flow } from './flow';

const isDark = (page: Page) => page.evaluate(() => document.documentElement.classList.contains('dark'));
const moves = (page: Page) => page.evaluate(() => !document.body.classList.contains('no-animations'));

/** Settings hold at once and survive a restart; where nothing can be stored, they hold for the visit. */
export default async function settings(flow: Flow) {
  const page = await flow.newPlayer('Tuner');
  const darkMode = page.getByLabel(/Dark Mode|الوضع الداكن/);
  const open = async () => {
    // As older links name the tab.
    await page.goto('/game/tabs/settings?tab=translation');
    await darkMode.waitFor();
  };
  const darkAndStill = async () => (await isDark(page)) && !(await moves(page));
  await open();
  await darkMode.click();
  await page.getByLabel('UI Animation').click();
  await flow.until(darkAndStill, 'both switches work');
  await page.getByRole('button', { name: 'English' }).click();
  await page.route('**/assets/*.js', (route) => setTimeout(() => route.continue(), 500));
  await page.getByTestId('language-option-ar-SA').click();
  await page.locator('html[dir="rtl"]').waitFor();
  if (await page.getByLabel('Dark Mode').count()) throw new Error('English is laid out from right to left');
  await flow.shoot(page, 'changed');

  await page.reload();
  await page.locator('html[dir="rtl"]').waitFor();
  await flow.until(darkAndStill, 'a restart keeps the settings');

  await page.addInitScript(() => {
    Storage.prototype.setItem = () => {
      throw new DOMException('full', 'QuotaExceededError');
    };
  });
  await open();
  await darkMode.click();
  await flow.until(async () => !(await isDark(page)), 'a switch works where nothing can be stored');
}
