import type { Page } from 'playwright-core';
import type { Flow } from './flow';
import { closeRewards, loseResponse, skipBattle, stableBox, tap } from './page-actions';

const player = 'Rover';

const selectAll = (page: Page) => tap(page.getByRole('checkbox', { name: 'Auto-Select' }));

/** Heroes keep their health between battles, both in the expedition and in the solitary mode. */
export default async function expeditionAndSolitary(flow: Flow) {
  const page = await flow.newPlayer(player, { level: 29 }, { reducedMotion: 'reduce' });
  for (const path of ['solitary', 'expedition']) {
    await page.goto(`/game/tabs/${path}`);
    await page.getByText('Reach level').first().waitFor();
  }
  await flow.dev('set', { player, level: 60 });
  await flow.trainHeroes(player);

  await page.reload();
  const start = page.getByTestId('expedition-select-0').getByRole('button', { name: 'Challenge' });
  await flow.dev('fault', { path: '/api/expedition/start', code: 'EXPEDITION_CONFIG_NOT_FOUND', times: 1 });
  await tap(start);
  await page.getByText('Something went wrong').first().waitFor();
  await tap(start);
  await tap(page.getByTestId('expedition-challenge'));
  await selectAll(page);
  // On a phone in landscape orientation, the buttons must not cover the slots.
  const portrait = page.viewportSize()!;
  await page.setViewportSize({ width: 640, height: 360 });
  await page.getByTestId('lineup-slots').getByRole('button').first().click({ trial: true });
  await page.setViewportSize(portrait);
  await tap(page.getByTestId('lineup-confirm'));
  await skipBattle(page);
  await closeRewards(page);

  // After a reload, the expedition continues with the next enemies.
  await page.goto('/game/tabs/expedition');
  await page.getByTestId('expedition-entry-1001').getByText('Cleared').waitFor();
  await page.getByTestId('expedition-entry-1002').getByTestId('expedition-challenge').waitFor();
  await flow.screenshot(page, 'expedition');

  // The page must wait for the player's heroes, even if the server responds slowly.
  await flow.dev('fault', { path: '/api/hero/list', delay: 1000, times: 1, player });
  await page.goto('/game/tabs/solitary');
  await selectAll(page);
  // The selection must survive a tap beside the drawer and a lost response.
  await page.waitForTimeout(600); // The drawer ignores earlier taps.
  await page.touchscreen.tap(195, 10);
  const save = page.getByTestId('solitary-start');
  // On a phone in landscape orientation, the list of heroes must leave space for the buttons.
  await page.setViewportSize({ width: 600, height: 375 });
  await stableBox(save);
  await page.setViewportSize(portrait);
  await loseResponse(flow, player, '/api/solitary/start', save);
  await tap(save);
  await page.getByTestId('solitary-members').waitFor({ state: 'detached' });
  await page.getByTestId('solitary-member').nth(5).waitFor();
  await tap(page.getByTestId('battle-run-next'));
  await skipBattle(page);
  const floor = page.getByTestId('solitary-stage-badge');
  await floor.getByText('Floor 2').waitFor();
  await page.goto('/game/tabs/solitary');
  await tap(page.getByTestId('battle-auto-toggle'));
  await floor.getByText('Floor 4').waitFor();
  await page.getByTestId('battle-auto-toggle').click();
  await flow.screenshot(page, 'solitary');
}
