import type { Page } from 'playwright-core';
import type { Flow } from './flow';

const TABS = ['home', 'campaign', 'character', 'hero', 'bag', 'social'];

const seen = (page: Page) =>
  page.evaluate(() => ({
    path: location.pathname,
    pages: [...document.querySelectorAll<HTMLElement>('#game-tabs-router .page:not([hidden])')].map(
      (shown) => shown.dataset.path,
    ),
    lit: [...document.querySelectorAll('.game-tab')].findIndex((tab) => tab.ariaSelected === 'true'),
  }));

/** Done when the browser is there, whether or not the page has been drawn. */
const goBack = () =>
  new Promise<void>((done) => {
    addEventListener('popstate', () => done(), { once: true });
    history.back();
  });

/** However hastily somebody taps and goes back, the page in view is that of the address. */
export default async function tabs(flow: Flow) {
  const page = await flow.newPlayer('Hasty');
  await page.goto('/game/tabs/home');
  const bar = page.locator('.game-tab');
  await bar.first().waitFor();

  const steps: (number | 'back' | 'pause')[] = [
    3,
    4,
    'back',
    1,
    2,
    'pause',
    'back',
    5,
    0,
    3,
    'back',
    'back',
    4,
  ];
  for (const step of steps) {
    if (step === 'pause') await page.waitForTimeout(120);
    else if (step === 'back') await page.evaluate(goBack);
    else await bar.nth(step).evaluate((tab: HTMLElement) => tab.click());
  }
  await page.waitForURL('**/game/tabs/bag');
  await page.waitForTimeout(600);
  const { path, pages, lit } = await seen(page);
  if (pages.join() !== path || TABS[lit] !== 'bag')
    throw new Error(`On ${path} stands ${pages} under tab ${lit}`);

  // Whoever thinks better of it while the page is still being built stays where they are.
  await page.evaluate(async () => {
    const [home, , , , bag] = document.querySelectorAll<HTMLElement>('.game-tab');
    home!.click();
    await Promise.resolve();
    bag!.click();
  });
  await page.waitForTimeout(600);
  const stayed = await seen(page);
  if (stayed.path !== path || stayed.lit !== lit) throw new Error(`Led to ${stayed.path}`);
}
