import type { Page } from 'playwright-core';
import type { Flow } from './flow';

const visiblePages = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll<HTMLElement>('#game-tabs-router .page:not([hidden])')]
      .map((shown) => `${shown.dataset.path} ${shown.getBoundingClientRect().x}`)
      .join(),
  );

/** If the page animation is set to `ios`, a swipe from the edge of the screen returns to the previous page. */
export default async function swipe(flow: Flow) {
  const page = await flow.newPlayer('Swiper');
  await page.addInitScript(() =>
    localStorage.setItem('local-config', JSON.stringify({ animation: { page: 'ios' } })),
  );
  await page.goto('/game/tabs/hero');
  await page.locator('.game-tab').nth(4).click();
  const bag = '/game/tabs/bag 0';
  await flow.until(async () => (await visiblePages(page)) === bag, 'the bag is open');

  const devtools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...xs: number[]) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints: xs.map((x) => ({ x, y: 400 })) });

  // A swipe that starts away from the edge must not trigger the browser's own back navigation.
  await touch('touchStart', 90);
  for (let x = 110; x < 380; x += 20) await touch('touchMove', x);
  await touch('touchEnd');
  await page.waitForTimeout(500);
  if ((await visiblePages(page)) !== bag)
    throw new Error(`The browser has opened ${await visiblePages(page)}`);

  const drag = async () => {
    await touch('touchStart', 5);
    for (const x of [30, 120, 250]) await touch('touchMove', x);
    await flow.until(
      async () => (await visiblePages(page)).includes('/hero'),
      'the previous page is visible below the bag',
    );
  };

  // A dialog that opens during a swipe cancels it. The page must not stay halfway.
  await drag();
  await flow.dev('give', { player: 'Swiper', commands: [{ type: 'addItem', cfgId: 10005, count: 1 }] });
  await flow.until(async () => (await visiblePages(page)) === bag, 'the bag has returned to its place');
  await touch('touchEnd');
  await page.getByTestId('rewards-dialog').getByTestId('dialog-close').click();
  await page.getByTestId('rewards-dialog').waitFor({ state: 'detached' });

  // If a link has changed the tab within a page, a swipe returns to the previous tab of the same page.
  await page.evaluate(() => {
    history.pushState({ ...history.state, idx: history.state.idx + 1 }, '', '?tab=trinket');
    dispatchEvent(new PopStateEvent('popstate', { state: history.state }));
  });
  await page.locator('[role=tab][id$=trinket][data-state=active]').waitFor();
  await drag();
  await touch('touchEnd');
  await page.waitForURL('**/game/tabs/bag');
  await flow.until(async () => (await visiblePages(page)) === bag, 'the bag is still open');

  await drag();
  await touch('touchEnd');
  await flow.until(
    async () => (await visiblePages(page)) === '/game/tabs/hero 0',
    'the swipe has opened the previous page',
  );
}
