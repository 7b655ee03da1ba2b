/*
 * Takes one ring after another from offer to sale, with the seller and the buyer in separate pages
 * that stay open side by side. The buyer opens the purchase dialog first; the seller then cancels,
 * or the bag is already full, so confirming meets a refusal. The second dialog stays open after
 * its refusal and completes the purchase once the bag has grown. Finally, the buyer's saved gold
 * and gear are checked, then the seller's list and mail.
 */
import type { Page } from 'playwright-core';
import type { Flow } from './flow';
import { closeRewards, tap } from './page-actions';

const ANN = 'Auctioneer';
const BEN = 'Bargainer';
const GOLD = 10_000;
/** Initial size of the bag for identified gear. */
const BAG_SIZE = 50;

interface SavedPlayer {
  profile: { gold: number };
  parts: { identifiedGears: Record<string, { bound: boolean }> };
}

const ring = (cfgId: number) => ({ type: 'addIdentifiedGear', cfgId, bound: false });
const listings = (page: Page) => page.getByTestId('auction-listing');
const confirm = (page: Page) => page.getByRole('dialog').getByRole('button', { name: 'Confirm' });

/** Selects the newest offer, which is the first in the list. */
async function selectNewest(page: Page, name: string) {
  await page.goto('/game/tabs/auction');
  await listings(page).first().getByText(name).waitFor();
  await listings(page).first().locator('button').last().click();
  await confirm(page).waitFor();
}

async function createOffer(page: Page, price: string) {
  await page.goto('/game/tabs/bag?tab=identified');
  await page.getByTestId('identified-gear-cell').first().click();
  await page.getByRole('dialog').getByRole('button', { name: 'List', exact: true }).click();
  const field = page.getByRole('dialog').getByRole('spinbutton');
  const list = page.getByRole('dialog').getByRole('button', { name: 'List', exact: true });
  await field.fill('0.5');
  if (await list.isEnabled()) throw new Error('A price of 0.5 is accepted');
  // Empties the field because `insertText` adds text at the cursor and replaces nothing. `fill`
  // also leaves the focus here, so the digits reach this field: '1000' is typed as '١٠٠٠'.
  await field.fill('');
  // Players with an Arabic keyboard type other digits.
  await page.keyboard.insertText(price.replace(/\d/g, (digit) => '٠١٢٣٤٥٦٧٨٩'[Number(digit)]!));
  // Scrolling with the mouse must not change the price.
  await field.hover();
  await page.mouse.wheel(0, 100);
  await tap(list);
  // The field disappears with the dialog. Callers open another page next, which could interrupt a
  // request that is still running.
  await field.waitFor({ state: 'detached' });
}

/** Two players trade. Their first attempts fail, because the offer has ended or the bag is full. */
export default async function auction(flow: Flow) {
  const rich = { level: 30, gold: GOLD };
  const ann = await flow.newPlayer(ANN, rich);
  const ben = await flow.newPlayer(BEN, rich);
  await flow.dev('give', { player: ANN, commands: [ring(2012)] });
  const loadPlayer = (player: string) => flow.dev<SavedPlayer>('player', { player });

  await createOffer(ann, '1000');
  await selectNewest(ben, 'Gilded Ring');
  await flow.screenshot(ben, 'buy');
  await ann.goto('/game/tabs/auction?tab=my');
  await listings(ann).getByRole('button', { name: 'Cancel' }).click();
  await listings(ann).first().waitFor({ state: 'detached' });
  // This dialog has been open since before the cancellation, so it still shows an offer that no
  // longer exists.
  await tap(confirm(ben));
  await ben.getByText('Listing no longer available').waitFor();

  await createOffer(ann, '2000');
  await flow.dev('give', { player: BEN, commands: Array.from({ length: BAG_SIZE }, () => ring(1001)) });
  await selectNewest(ben, 'Gilded Ring');
  await tap(confirm(ben));
  await ben.getByText('Gear bag is full').waitFor();
  await flow.dev('set', { player: BEN, gearBagExpandTimes: 1 });
  await tap(confirm(ben));
  await ben.getByTestId('rewards-dialog').getByText('Gilded Ring').waitFor();
  await flow.screenshot(ben, 'bought');
  await closeRewards(ben);
  await ben.getByRole('dialog').waitFor({ state: 'detached' });
  const { profile, parts } = await loadPlayer(BEN);
  // The 50 rings that filled the bag were given with `bound: false`, so the single bound piece
  // must be the bought one. The gold must be 10,000 - 2000 = 8000, which also proves that the
  // failed attempts cost nothing.
  const bound = Object.values(parts.identifiedGears).filter((gear) => gear.bound).length;
  if (profile.gold !== GOLD - 2000 || bound !== 1) throw new Error(`${profile.gold} gold and ${bound} bound`);

  await ann.goto('/game/tabs/auction?tab=my');
  await listings(ann).getByText('Sold').waitFor();
  await ann.goto('/game/tabs/social?tab=mail');
  await ann.getByRole('button', { name: 'Auction Sold' }).click();
  await flow.screenshot(ann, 'mail');
}
