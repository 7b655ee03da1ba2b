import type { Locator, Page } from 'playwright-core';
import type { Flow } from './flow';
import { closeRewards, skipBattle, tap } from './page-actions';

const player = 'Follower';

async function tapWithRedDot(control: Locator) {
  await control.locator('.red-dot').first().waitFor();
  await tap(control);
}

const back = (page: Page) => page.getByTestId('page-back-button').filter({ visible: true }).click();

/** Taps the control `challenge`, which must have a red dot, and fights with the best heroes. */
async function fight(page: Page, challenge: string) {
  await tapWithRedDot(page.getByTestId(challenge));
  await page.getByRole('checkbox', { name: 'Auto-Select' }).check();
  await tap(page.getByTestId('lineup-confirm'));
  await skipBattle(page);
  await closeRewards(page);
  await page.locator('.battle-close button').click();
}

/** Claims all rewards of a chest, then waits until the reward toast no longer covers the page. */
async function claimAll(chest: Locator) {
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
  await tapWithRedDot(shards);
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

  await tapWithRedDot(tab('Social'));
  await tapWithRedDot(tab('Mail'));
  await tapWithRedDot(page.getByTestId('mail-claim'));

  await tapWithRedDot(tab('Bag'));
  await tapWithRedDot(tab('Item'));
  await tapWithRedDot(page.getByTestId('bag-item-20025'));
  await tapWithRedDot(button('Use'));
  await closeRewards(page);

  await tapWithRedDot(tab('Character'));
  await tapWithRedDot(page.getByTestId('gear-equip-all'));

  await tapWithRedDot(tab('Heroes'));
  // Look for the name in the hero list only: the toast with the mail's rewards can show the same hero.
  await tapWithRedDot(page.getByTestId('hero-list').getByRole('button', { name: 'Tigerclaw Brute' }));
  await tapWithRedDot(button('Level Up'));
  await tapWithRedDot(button('Lv +46'));
  await flow.screenshot(page, 'hero');
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await back(page);

  await tapWithRedDot(tab('Home'));
  await tapWithRedDot(page.getByTestId('home-building-altar'));
  await tapWithRedDot(page.getByTestId('summon-0'));
  await closeRewards(page);
  await back(page);

  await tapWithRedDot(tab('Campaign'));
  await fight(page, 'campaign-challenge');
  await flow.screenshot(page, 'campaign');

  await flow.dev('part', { player, part: 'campaign', fields: { clearedId: 30 } });
  await flow.dev('set', { player, level: 24 });
  await page.reload();
  const milestone = page.getByTestId('campaign-quest');
  await claimAll(milestone);

  await tapWithRedDot(tab('Home'));
  await tapWithRedDot(page.getByTestId('home-building-tower'));
  await fight(page, 'tower-challenge');
  await flow.screenshot(page, 'tower');

  await flow.dev('part', { player, part: 'tower', fields: { stage: 20 } });
  await page.reload();
  await claimAll(page.getByTestId('tower-treasure'));
  await flow.screenshot(page, 'treasure');
  await back(page);

  await tapWithRedDot(tab('Heroes'));
  await tapWithRedDot(button('Tigerclaw Brute'));
  await tapWithRedDot(page.getByTestId('gear-equip-all').filter({ visible: true }));
  await back(page);

  await summonAll(page);

  await flow.dev('part', { player, part: 'campaign', fields: { clearedId: 49 } });
  await tapWithRedDot(tab('Campaign'));
  await page.reload();
  await claimAll(milestone);
  await fight(page, 'campaign-challenge');
  await claimAll(milestone);
  // The claimed rewards contain shards for heroes, so the tab "Heroes" has a red dot.
  await tapWithRedDot(tab('Heroes'));
  await summonAll(page);

  await tapWithRedDot(tab('Campaign'));
  await tapWithRedDot(page.getByTestId('campaign-fast-reward'));
  await tapWithRedDot(page.getByTestId('campaign-fast-claim'));
  await closeRewards(page);
  const drawer = page.getByTestId('campaign-fast-loot-drawer');
  await drawer.locator('[data-close-button]').click();
  await drawer.waitFor({ state: 'detached' });

  // After the guide, several red dots are visible.
  await tap(tab('Home'));
  await page.locator('.page:not([hidden]) .red-dot').nth(1).waitFor();
  await flow.screenshot(page, 'complete');
  const { id } = await flow.dev<{ id: string }>('player', { player });
  const stored = await page.evaluate(() => localStorage['onboarding-guide-complete'] as string);
  if (!stored.startsWith(`{"complete":true,"id":"${id}"`))
    throw new Error(`Unexpected state of the guide: ${stored}`);
}
