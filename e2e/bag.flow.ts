import type { Flow } from './flow';
import { closeRewards, stableBox, tap } from './page-actions';

const NAME = 'Bagkeeper';

interface SavedPlayer {
  profile: { gold: number };
  parts: { identifiedGears: Record<string, unknown> };
}

/** A player opens the first chest, finds its contents in the bag, and sells several pieces of gear at once. */
export default async function bag(flow: Flow) {
  const page = await flow.newPlayer(NAME, { gold: 0 });
  await flow.dev('give', { player: NAME, commands: [{ type: 'addItem', cfgId: 20_025, count: 1 }] });
  await page.goto('/game/tabs/bag?tab=item');
  await page.getByTestId('bag-item-20025').click();
  await tap(page.getByRole('button', { name: 'Use' }));
  const rewards = page.getByTestId('rewards-dialog');
  await rewards.getByText('Summon Scroll').waitFor();
  await flow.screenshot(page, 'chest');
  await closeRewards(page);
  await page.getByTestId('bag-item-20026').waitFor();
  await page.getByTestId('bag-item-20025').waitFor({ state: 'detached' });

  await page.getByRole('tab', { name: 'Identified', exact: true }).click();
  const cells = page.getByTestId('identified-gear-cell');
  await cells.nth(9).waitFor();
  // On a phone in landscape orientation, the list of qualities must leave space for its search field.
  const portrait = page.viewportSize()!;
  await page.setViewportSize({ width: 667, height: 375 });
  await tap(page.getByRole('button', { name: 'Common' }));
  await stableBox(page.getByRole('dialog').getByRole('combobox'));
  await page.keyboard.press('Escape');
  await page.setViewportSize(portrait);
  // Lock the first piece of gear, so that it can't be selected for sale.
  await cells.first().click();
  await page.getByTestId('gear-lock-toggle').click();
  await page.getByRole('button', { name: 'Sell' }).waitFor({ state: 'detached' });
  await page.getByTestId('dialog-close').click();
  await page.getByRole('button', { name: 'Sell', exact: true }).click();
  await page.locator('#gear-select-all').click();
  await page.getByText('9/50').waitFor();
  // Screen readers announce selected gear as pressed.
  await page.getByRole('button', { pressed: true }).nth(8).waitFor();
  await flow.screenshot(page, 'sale');

  const sell = () => tap(page.getByRole('dialog').getByRole('button', { name: 'Confirm' }));
  await page.getByTestId('gear-sale').getByRole('button', { name: 'Confirm' }).click();
  await flow.dev('fault', { path: '/api/gear-identified/sell', code: 'GEAR_IS_LOCKED', times: 1 });
  await sell();
  await page.getByText('Gear is locked').waitFor();
  await sell();
  await page.getByTestId('gear-sale').waitFor({ state: 'detached' });
  await cells.nth(1).waitFor({ state: 'detached' });
  const { profile, parts } = await flow.dev<SavedPlayer>('player', { player: NAME });
  if (profile.gold !== 9000 || Object.keys(parts.identifiedGears).length !== 1)
    throw new Error(`The gear was sold for ${profile.gold} gold`);
}
