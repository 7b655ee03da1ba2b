import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Flow } from './flow';
import { navigate, visiblePage } from './page-actions';

/** Each page with the request that loads its data. */
const PAGES: Readonly<Record<string, string>> = {
  adventure: 'map/data',
  arena: 'arena/data',
  auction: 'auction/my-list',
  bounty: 'bounty/data',
  community: 'community/post/list',
  'community/mine': 'community/post/list',
  'event/referral-rewards': 'referral/data',
  expedition: 'expedition/data',
  guild: 'guild/data',
  'guild/buff': 'guild/buffs',
  'guild/list': 'guild/list',
  solitary: 'solitary/data',
  'solitary/shop': 'solitary/data',
  'store?tab=2': 'store/daily',
  'store?tab=7': 'wheel/store',
  'summon/themed/vote': 'summon/themed/votes',
  'team-arena': 'team-arena/data',
  tower: 'tower/data',
  treasure: 'treasure/data',
  trial: 'trial/data',
  'world-boss': 'world-boss/list',
};

const REQUESTS = new Set(Object.values(PAGES));

const retryButton = (page: Page) => visiblePage(page).getByTestId('content-retry');

/** Checks that the page shows no data, but a button to try again and a way back. */
async function expectRetry(page: Page, path: string) {
  await navigate(page, `/game/tabs/${path}`);
  await page.locator(`.page:not([hidden], [inert])[data-path="/game/tabs/${path.split('?')[0]}"]`).waitFor();
  await retryButton(page).waitFor();
  assert.equal(
    await visiblePage(page).getByTestId('page-back-button').count(),
    1,
    `No way back from ${path}`,
  );
}

/** If the data of a page couldn't be loaded, it loads when the player taps "Refresh" or the connection is back. */
async function failToLoadPages(flow: Flow) {
  const player = 'Lately';
  const page = await flow.newPlayer(player);
  await page.goto('/game/tabs/bag');
  // The bag shows its tabs after the client has loaded the player's data.
  await visiblePage(page).getByRole('tab').first().waitFor();
  for (const path of REQUESTS) await flow.dev('fault', { player, path: `/api/${path}`, code: 'ERROR' });
  const exp = 400_000_000;
  await flow.dev('give', { player, commands: [{ type: 'changePlayer', exp }] });

  for (const path of Object.keys(PAGES)) await expectRetry(page, path);
  await flow.screenshot(page, 'refused');
  await flow.dev('fault', { player, path: '/api/world-boss/list' });
  await retryButton(page).click();
  await visiblePage(page).getByTestId('world-boss-active').waitFor();

  await expectRetry(page, 'trial');
  for (const path of REQUESTS) await flow.dev('fault', { player, path: `/api/${path}` });
  await flow.dev('drop', { player });
  await retryButton(page).waitFor({ state: 'detached' });
}

/** If the player's data can't be loaded, the trial page shows a retry button. */
async function failToLoadPlayer(flow: Flow) {
  const player = 'Tardy';
  const page = await flow.newPlayer(player, { level: 60 });
  await flow.dev('fault', { player, path: '/api/trinket/list', code: 'ERROR' });
  await page.goto('/game/tabs/trial');
  await retryButton(page).waitFor();
  assert.equal(await visiblePage(page).getByTestId('page-back-button').count(), 1);
  // While the player's level is unknown, the trial must not look locked.
  assert.doesNotMatch(await visiblePage(page).innerText(), /level/i);
  await flow.dev('fault', { player, path: '/api/trinket/list' });
  // The game also tries again by itself, so the button can disappear before the click.
  await retryButton(page)
    .click({ timeout: 3000 })
    .catch(() => {});
  await visiblePage(page).getByText('Quick Claim').first().waitFor();
}

export default async function unloaded(flow: Flow) {
  await failToLoadPages(flow);
  await failToLoadPlayer(flow);
}
