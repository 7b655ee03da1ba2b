import type { Page } from 'playwright-core';
import type { Flow } from './flow';
import { stableBox } from './page-actions';

const TABS = ['home', 'campaign', 'character', 'hero', 'bag', 'social'];

const currentState = (page: Page) =>
  page.evaluate(() => ({
    path: location.pathname,
    pages: [...document.querySelectorAll<HTMLElement>('#game-tabs-router .page:not([hidden])')].map(
      (shown) => shown.dataset.path,
    ),
    selected: [...document.querySelectorAll('.game-tab')].findIndex((tab) => tab.ariaSelected === 'true'),
  }));

/** Goes back. Resolves when the browser has changed the address, even if the page isn't visible yet. */
const goBack = () =>
  new Promise<void>((done) => {
    addEventListener('popstate', () => done(), { once: true });
    history.back();
  });

/**
 * Checks that a fast drag moves the menu of the town, even if the mouse leaves the narrow menu, and that the drag
 * doesn't open a page.
 */
async function dragMenu(flow: Flow, page: Page) {
  await page.locator('.game-tab').first().click();
  const menu = page.getByTestId('home-fab-root');
  const { x, y, width } = await stableBox(menu);
  await page.mouse.move(x + width / 2, y + 20);
  await page.mouse.down();
  await page.mouse.move(x - 200, y + 20, { steps: 2 });
  await page.mouse.up();
  await flow.until(async () => x - (await menu.boundingBox())!.x >= 200, 'the menu has moved');
  await page.waitForTimeout(100);
  if (!page.url().endsWith('/home')) throw new Error(`The drag has opened ${page.url()}`);

  const toggle = page.getByTestId('home-fab-toggle');
  await toggle.click();
  const folded = await stableBox(toggle);
  await toggle.hover();
  await page.mouse.down();
  await page.mouse.move(folded.x, 0, { steps: 2 });
  await page.mouse.up();
  await flow.until(
    async () => (await toggle.boundingBox())!.y < folded.y - 100,
    'the folded menu has moved up',
  );
  await toggle.click();
  // `stableBox` fails if the button is above or below the screen.
  await stableBox(toggle);
}

/** After fast taps on tabs and the back button, the visible page must match the address. */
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
  const path = '/game/tabs/bag';
  const selected = TABS.indexOf('bag');
  await flow.until(async () => {
    const now = await currentState(page);
    return now.pages.join() === path && now.selected === selected;
  }, 'only the bag is visible and its tab is selected');

  // If a player taps another tab and immediately returns, the page stays.
  await page.evaluate(async () => {
    const [home, , , , bag] = document.querySelectorAll<HTMLElement>('.game-tab');
    home!.click();
    await Promise.resolve();
    bag!.click();
  });
  await page.waitForTimeout(600);
  const stayed = await currentState(page);
  if (stayed.path !== path || stayed.selected !== selected) throw new Error(`${stayed.path} has opened`);

  // On a slow phone, a player can leave a page before it has loaded. The tab of the visible page must then be
  // highlighted.
  const device = await page.context().newCDPSession(page);
  await device.send('Emulation.setCPUThrottlingRate', { rate: 20 });
  await bar.first().evaluate((home: HTMLElement) => {
    home.click();
    history.back();
  });
  await page.waitForTimeout(600);
  await device.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await flow.until(async () => {
    const now = await currentState(page);
    return now.path === path && now.selected === selected;
  }, 'the tab of the bag is selected again');

  await dragMenu(flow, page);
}
