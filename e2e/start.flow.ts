import assert from 'node:assert/strict';
import type { Flow } from './flow';
import { enterPlayerName } from './page-actions';

const PLAYER = 'Returner';

/** A guest creates a player, signs out and signs in again. New gold and levels appear without a reload. */
export default async function start(flow: Flow) {
  const page = await flow.newPage();
  await page.goto('/');
  await page.locator('#root > *').first().waitFor();
  // React can't update texts that the browser has translated: numbers stay the same, and pages fail.
  assert.equal(await page.locator('#root').evaluate((root: HTMLElement) => root.translate), false);
  await flow.screenshot(page, 'open');
  await page.getByTestId('guest-login').click();
  await enterPlayerName(page, PLAYER);
  await page.getByTestId('player-create-submit').click();
  await page.getByTestId('home-building-altar').waitFor();

  await page.goto('/game/tabs/settings?tab=account');
  await page.getByRole('button', { name: 'Log Out' }).click();
  await flow.dev('set', { player: PLAYER, gold: 100, diamond: 20 });
  await page.getByTestId('guest-login').click();
  const bar = page.getByTestId('player-info-bar');
  const shows = (level: number, ...amounts: string[]) =>
    Promise.all([
      bar.getByLabel(`Level ${level}`).waitFor(),
      ...amounts.map((amount) => bar.getByText(amount, { exact: true }).waitFor()),
    ]);
  await shows(1, '100', '20');
  const commands = [{ type: 'changePlayer', gold: 11, diamond: 7, exp: 1700 }];
  await flow.dev('give', { player: PLAYER, commands });
  // Each level gives 10 diamonds.
  await shows(3, '111', '47');
  await flow.screenshot(page, 'again');
}
