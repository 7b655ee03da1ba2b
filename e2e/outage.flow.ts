import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Flow } from './flow';
import { tap } from './page-actions';

const connectionLost = (page: Page) => page.getByRole('alertdialog').getByText('Connection Lost').first();

/** If a script or a style sheet can't be loaded at the start, the page reloads by itself. */
async function loseStartFiles(flow: Flow) {
  for (const lost of [/client-[^/]+\.js/, /client-[^/]+\.css/]) {
    const page = await flow.newPage();
    await page.route(lost, (route) => route.abort());
    await page.goto('/login');
    await page.unroute(lost);
    await page.waitForFunction(() => [...document.styleSheets].some(({ href }) => href));
    await page.getByTestId('guest-login').waitFor();
  }
}

/** Without a network, dialogs can't open if their code hasn't loaded. When the network is back, a tap opens them. */
async function signInAfterOutage(flow: Flow) {
  const page = await flow.newPage();
  await page.goto('/login');
  await page.getByRole('button', { name: 'theme' }).waitFor();
  await page.waitForLoadState('networkidle');
  await page.context().setOffline(true);
  const refusal = page.getByText('Network error').first();
  for (const button of [page.getByRole('button', { name: 'theme' }), page.getByTestId('user-login-open')]) {
    await button.tap();
    await refusal.waitFor();
    await refusal.waitFor({ state: 'detached' });
  }
  await page.context().setOffline(false);
  await page.getByTestId('user-login-open').tap();
  await page.getByRole('dialog').waitFor();
}

/** Opens the town as a new player. `loads` counts how often the page loads after that. */
async function enterTown(flow: Flow, name: string) {
  const page = await flow.newPlayer(name, { level: 100 });
  await page.goto('/game/tabs/home');
  await page.getByTestId('home-building-altar').waitFor();
  await page.waitForLoadState('networkidle');
  const loads = { count: 0 };
  page.on('request', (request) => void (request.isNavigationRequest() && loads.count++));
  return { page, loads };
}

const openTower = (page: Page) => tap(page.getByTestId('home-building-tower'));
const waitForTower = (page: Page) => page.getByTestId('tower-challenge').waitFor();
const retry = (page: Page) => page.getByRole('button', { name: 'Retry' });

/** Without a network, a new page can't open. After the network is back, the page opens without a reload. */
async function openOffline(flow: Flow) {
  const { page, loads } = await enterTown(flow, 'Strayer');
  await page.context().setOffline(true);
  await openTower(page);
  await retry(page).waitFor();
  await flow.screenshot(page, 'unreachable');
  await tap(page.getByTestId('page-back-button'));
  await page.context().setOffline(false);
  await openTower(page);
  await waitForTower(page);
  assert.equal(loads.count, 0);
}

/** If a page fails to load, it loads after the next reconnect. */
async function openAfterReconnect(flow: Flow) {
  const { page } = await enterTown(flow, 'Rambler');
  await page.route('**', (route) => route.abort());
  await openTower(page);
  await retry(page).waitFor();
  await page.unroute('**');
  await flow.dev('drop', { player: 'Rambler' });
  await waitForTower(page);
}

/**
 * After a new release, the old files of a page are missing. The client reloads once by itself, then each time the
 * player taps "Retry".
 */
async function openAfterRelease(flow: Flow) {
  const { page, loads } = await enterTown(flow, 'Veteran');
  await page.route(/tower-page-[^/]+js/, (route) =>
    loads.count < 2 ? route.fulfill({ status: 404 }) : route.continue(),
  );
  await openTower(page);
  await flow.until(async () => loads.count, 'the page reloads');
  await retry(page).waitFor();
  assert.equal(loads.count, 1);
  await retry(page).tap();
  await waitForTower(page);
  assert.equal(loads.count, 2);
}

/**
 * If the code of the battle page is missing after a new release, the client must reload before it requests a battle.
 * Otherwise, the player would never see this battle.
 */
async function fightAfterRelease(flow: Flow) {
  const { page, loads } = await enterTown(flow, 'Gladiator');
  await page.route(/battle-page-[^/]+js/, (route) =>
    loads.count ? route.continue() : route.fulfill({ status: 404 }),
  );
  await page.getByRole('tab', { name: 'Campaign' }).click();
  const challenge = page.getByTestId('campaign-challenge');
  await tap(challenge);
  await tap(page.getByTestId('lineup-confirm'));
  await flow.until(async () => loads.count, 'the page reloads');
  await page.getByTestId('lineup-edit-drawer').waitFor({ state: 'detached' });
  await tap(challenge);
  await tap(page.getByTestId('lineup-confirm'));
  await page.getByTestId('battle-skip').waitFor();
  assert.equal(loads.count, 1);
}

/** The game must detect a lost connection even if the browser is never idle after the start. */
async function loseConnectionAtStart(flow: Flow) {
  const page = await flow.newPlayer('Commuter');
  await page.addInitScript(() => {
    window.requestIdleCallback = () => 0;
  });
  await page.goto('/game/tabs/home');
  await page.getByTestId('home-building-altar').waitFor();
  await page.context().setOffline(true);
  await flow.dev('drop', { player: 'Commuter' });
  await connectionLost(page).waitFor();
}

const SPRITES = /assets\/item\/item/;

/** A player sees that the connection is lost. After the reconnect, everything works and missing images load. */
export default async function outage(flow: Flow) {
  const page = await flow.newPlayer('Outlier');
  await page.goto('/game/tabs/home');
  await page.getByTestId('home-building-altar').waitFor();
  await page.waitForLoadState('networkidle');
  await page.route(SPRITES, (route) => route.abort());
  await page.getByRole('tab', { name: 'Bag', exact: true }).click();
  const refused = page.waitForEvent('requestfailed', (request) => SPRITES.test(request.url()));
  await page.getByRole('tab', { name: 'Item', exact: true }).click();
  await refused;

  const lost = connectionLost(page);

  await page.context().setOffline(true);
  await flow.dev('drop', { player: 'Outlier' });
  await lost.waitFor();
  await flow.screenshot(page, 'lost');
  await page.unroute(SPRITES);
  const arrived = page.waitForResponse(SPRITES);
  await page.context().setOffline(false);
  await lost.waitFor({ state: 'hidden' });
  await arrived;
  await flow.screenshot(page, 'back');

  await loseConnectionAtStart(flow);
  await loseStartFiles(flow);
  await signInAfterOutage(flow);
  await openOffline(flow);
  await openAfterReconnect(flow);
  await openAfterRelease(flow);
  await fightAfterRelease(flow);
}
