/*
 * Follows a new player through the free summon, a summon of ten heroes and the free gold, and
 * compares the server's saved amounts with the expected ones after the important steps. The
 * amounts depend on each other: `before` is the basis for both checks of the summons, and the
 * starting gold of 0 makes the final sum exact. Two injected faults show that a refusal costs
 * nothing and that a failed shop can be loaded again.
 */
import type { Locator, Page } from 'playwright-core';
import type { Flow } from './flow';

interface SavedPlayer {
  id: string;
  profile: { gold: number; diamond: number };
  parts: { heroes: object; items: Record<string, number> };
}

const PLAYER = 'Caller';
const SCROLL = 10_011;

/**
 * Compares JSON texts, so the order of keys matters. Spreading `before` and then overriding its
 * values keeps that order.
 */
const expectEqual = (what: string, found: unknown, expected: unknown) => {
  const [a, b] = [JSON.stringify(found), JSON.stringify(expected)];
  if (a !== b) throw new Error(`${what}: ${a} instead of ${b}`);
};

/**
 * Returns the close button and leaves the dialog open, so that the caller can take a screenshot
 * before closing it.
 */
async function waitForRewards(page: Page, heroes: number) {
  const dialog = page.getByTestId('rewards-dialog');
  // An animation shows several heroes one after another. Skip it.
  if (heroes > 1) await dialog.getByRole('button', { name: 'Skip' }).click();
  await dialog.getByTestId('dialog-close').waitFor();
  expectEqual('Heroes to see', await dialog.getByTestId('summoned-hero').count(), heroes);
  return dialog.getByTestId('dialog-close');
}

const waitForRedDot = (control: Locator) => control.locator('.red-dot').waitFor();

/** A new player claims everything that is free on the first day, then spends all diamonds on ten heroes. */
export default async function shops(flow: Flow) {
  const page = await flow.newPlayer(PLAYER, { diamond: 1400, gold: 0 });
  const owned = async () => {
    const { profile, parts } = await flow.dev<SavedPlayer>('player', { player: PLAYER });
    const { gold, diamond } = profile;
    // An item that is used up can be missing from the saved data, which counts as 0.
    return { gold, diamond, heroes: Object.keys(parts.heroes).length, scrolls: parts.items[SCROLL] ?? 0 };
  };
  const { id } = await flow.dev<SavedPlayer>('player', { player: PLAYER });
  // Mark the guide as complete, so that all red dots are visible.
  const guide = JSON.stringify({ complete: true, id, triedStepIds: [] });
  await page.addInitScript((done) => localStorage.setItem('onboarding-guide-complete', done), guide);
  await page.goto('/game/tabs/home');
  await waitForRedDot(page.getByTestId('home-building-altar'));
  const start = await owned();
  // Leaves exactly three scrolls: of 10, for example, 7 would be removed. If each scroll pays for
  // one hero, the ten cost 3 scrolls and 1,400 diamonds, or 200 for each of the other seven.
  await flow.dev('give', {
    player: PLAYER,
    commands: [{ type: 'delItem', cfgId: SCROLL, count: start.scrolls - 3 }],
  });
  const before = await owned();
  await page.getByTestId('home-building-altar').click();
  const free = page.getByTestId('summon-0');
  await waitForRedDot(free);
  await free.click();
  await (await waitForRewards(page, 1)).click();
  // The next free summon is about eight hours away. The countdown can read 08:00:00 or already
  // 07:59:58, so both hours are accepted.
  await page
    .getByText(/^0[78]:\d\d:\d\d$/)
    .first()
    .waitFor();
  await free.getByText('Summon ×1').waitFor();

  // A refused summon costs nothing and gives nothing.
  const ten = page.getByTestId('summon-3');
  await flow.dev('fault', { path: '/api/summon/hero', code: 'ERROR', times: 1 });
  await ten.click();
  await page.locator('[data-sonner-toast]').first().waitFor();
  // The one additional hero comes from the free summon, which used no scroll or diamond.
  expectEqual('After the refusal', await owned(), { ...before, heroes: before.heroes + 1 });
  await ten.click();
  const close = await waitForRewards(page, 10);
  await flow.screenshot(page, 'ten-heroes');
  await close.click();
  // Eleven heroes are the free one and these ten.
  expectEqual('After ten', await owned(), {
    ...before,
    diamond: 0,
    scrolls: 0,
    heroes: before.heroes + 11,
  });
  expectEqual('Ten more', await ten.isDisabled(), true);

  await page.goto('/game/tabs/store');
  const offer = page.getByTestId('gold-offer-1').getByRole('button').last();
  await waitForRedDot(offer);
  await offer.click();
  await page.locator('.reward-toast').getByText('+10,000').waitFor();
  // The offer is free twice before its countdown starts, which gives 2 × 10,000 gold.
  await offer.click();
  await offer.getByText(/^0[78]:\d\d:\d\d$/).waitFor();
  await flow.screenshot(page, 'gold');
  expectEqual('Gold', (await owned()).gold, 20_000);

  // Loading the pages again shows that the gold and the countdown don't just exist in the memory
  // of the previous page.
  await page.goto('/game/tabs/home');
  await page.getByTestId('player-info-bar').getByText('20,000').waitFor();
  await page.goto('/game/tabs/store');
  await offer.getByText(/^0[78]:\d\d:\d\d$/).waitFor();

  // Only the first request fails, so a single retry must bring up the shop.
  await flow.dev('fault', { path: '/api/store/general', code: 'ERROR', times: 1, player: PLAYER });
  await page.goto('/game/tabs/store?tab=1');
  await page.getByTestId('content-retry').click();
  await page.getByText('Limit 1/1').first().waitFor();
}
