import type { Locator, Page } from 'playwright-core';
import type { Flow } from './flow';
import { closeRewards, skipBattle, tap } from './page-actions';

const player = 'Follower';

/** Taps a control that has a red dot of the guide. */
async function follow(control: Locator) {
  await control.locator('.red-dot').first().waitFor();
  await tap(control);
}

const back = (page: Page) => page.getByTestId('page-back-button').filter({ visible: true }).click();

/** Follows the red dot on a mode's page into a battle with the best heroes, and returns. */
async function fight(page: Page, challenge: string) {
  await follow(page.getByTestId(challenge));
  await page.getByRole('checkbox', { name: 'Auto-Select' }).check();
  await tap(page.getByTestId('lineup-confirm'));
  await skipBattle(page);
  await closeRewards(page);
  await page.locator('.battle-close button').click();
}

/** Opens a chest until its red dot disappears, then waits until the reward toast no longer covers the page. */
async function empty(chest: Locator) {
  const badge = chest.locator('.red-dot');
  await badge.waitFor();
  while (await badge.isVisible()) {
    const goal = chest.getByText(await chest.innerText(), { exact: true });
    await tap(chest);
    await goal.waitFor({ state: 'detached' });
  }
  await chest.page().locator('.toast').first().waitFor({ state: 'detached' });
}

/** Summons heroes from all complete sets of shards. */
async function summonAll(page: Page) {
  const shards = page.getByRole('tab', { name: 'Shard', exact: true });
  await follow(shards);
  while (await shards.locator('.red-dot').isVisible()) {
    await page.getByTestId('shard-cell').first().click();
    await tap(page.getByRole('button', { name: 'Summon' }));
    await closeRewards(page);
  }
}

/** A new player follows the red dots of the guide, from the first mail to the end. */
export default async function firstDay(flow: Flow) {
  const page = await flow.newPlayer(player);
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  const button = (name: string) => page.getByRole('button', { name });
  await page.goto('/game/tabs/home');

  await follow(tab('Social'));
  await follow(tab('Mail'));
  await follow(page.getByTestId('mail-claim'));

  await follow(tab('Bag'));
  await follow(tab('Item'));
  await follow(page.getByTestId('bag-item-20025'));
  await follow(button('Use'));
  await closeRewards(page);

  await follow(tab('Character'));
  await follow(page.getByTestId('gear-equip-all'));

  await follow(tab('Heroes'));
  // Select by name in the list only: the toast of the mail can show the same hero.
  await follow(page.getByTestId('hero-list').getByRole('button', { name: 'Tigerclaw Brute' }));
  await follow(button('Level Up'));
  await follow(button('Lv +46'));
  await flow.screenshot(page, 'hero');
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await back(page);

  await follow(tab('Home'));
  await follow(page.getByTestId('home-building-altar'));
  await follow(page.getByTestId('summon-0'));
  await closeRewards(page);
  await back(page);

  await follow(tab('Campaign'));
  await fight(page, 'campaign-challenge');
  await flow.screenshot(page, 'campaign');

  // Skip 30 stages.
  await flow.dev('part', { player, part: 'campaign', fields: { clearedId: 30 } });
  await flow.dev('set', { player, level: 24 });
  await page.reload();
  const milestone = page.getByTestId('campaign-quest');
  await empty(milestone);

  await follow(tab('Home'));
  await follow(page.getByTestId('home-building-tower'));
  await fight(page, 'tower-challenge');
  await flow.screenshot(page, 'tower');

  // Skip 20 floors.
  await flow.dev('part', { player, part: 'tower', fields: { stage: 20 } });
  await page.reload();
  await empty(page.getByTestId('tower-treasure'));
  await flow.screenshot(page, 'treasure');
  await back(page);

  await follow(tab('Heroes'));
  await follow(button('Tigerclaw Brute'));
  await follow(page.getByTestId('gear-equip-all').filter({ visible: true }));
  await back(page);

  await summonAll(page);

  // Skip 19 stages. The rewards of the milestones contain shards for heroes.
  await flow.dev('part', { player, part: 'campaign', fields: { clearedId: 49 } });
  await follow(tab('Campaign'));
  await page.reload();
  await empty(milestone);
  await fight(page, 'campaign-challenge');
  await empty(milestone);
  await follow(tab('Heroes'));
  await summonAll(page);

  await follow(tab('Campaign'));
  await follow(page.getByTestId('campaign-fast-reward'));
  await follow(page.getByTestId('campaign-fast-claim'));
  await closeRewards(page);
  const drawer = page.getByTestId('campaign-fast-loot-drawer');
  await drawer.locator('[data-close-button]').click();
  await drawer.waitFor({ state: 'detached' });

  // The guide has ended. From now on, red dots show everything that waits for the player.
  await tap(tab('Home'));
  await page.locator('.page:not([hidden]) .red-dot').nth(1).waitFor();
  await flow.screenshot(page, 'complete');
  const { id } = await flow.dev<{ id: string }>('player', { player });
  const stored = await page.evaluate(() => localStorage['onboarding-guide-complete'] as string);
  if (!stored.startsWith(`{"complete":true,"id":"${id}"`)) throw new Error(`Stored is ${stored}`);
}
