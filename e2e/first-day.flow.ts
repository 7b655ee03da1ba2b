import type { Locator, Page } from 'playwright-core';
import type { Flow } from './flow';
import { closeRewards, tap } from './hand';

const player = 'Follower';

/** Badges of the guide never stand still, so nor do their controls. */
async function follow(control: Locator) {
  await control.locator('.red-dot').first().waitFor();
  await tap(control);
}

const back = (page: Page) => page.getByTestId('page-back-button').filter({ visible: true }).click();

/** Somebody who has just come goes where the badges lead: from the first letter to the gate of the tower. */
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
  await follow(button('Tigerclaw Brute'));
  await follow(button('Level Up'));
  await follow(button('Lv +46'));
  await flow.shoot(page, 'hero');
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await back(page);

  await follow(tab('Home'));
  await follow(page.getByTestId('home-building-altar'));
  await follow(page.getByTestId('summon-0'));
  await closeRewards(page);
  await back(page);

  await follow(tab('Campaign'));
  await follow(page.getByTestId('campaign-challenge'));
  await page.getByTestId('lineup-confirm').click({ force: true });
  await page.getByTestId('battle-skip').click();
  await closeRewards(page);
  await page.locator('.battle-close button').click();
  await flow.shoot(page, 'campaign');

  // Thirty stages later.
  await flow.dev('part', { player, part: 'campaign', fields: { clearedId: 30 } });
  await flow.dev('set', { player, level: 24 });
  await page.reload();
  const milestone = page.getByTestId('campaign-quest');
  await follow(milestone);
  while (await milestone.locator('.red-dot').isVisible()) await follow(milestone);
  await follow(tab('Home'));
  await page.getByTestId('home-building-tower').locator('.red-dot').waitFor();
  await flow.shoot(page, 'tower');
}
