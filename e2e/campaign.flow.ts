/*
 * Follows one new player from the guest login to a defeat and a later victory on the same stage.
 * Each battle starts through `fight`, whose callback can change the lineup before it is confirmed.
 * The callbacks pass their results on in variables: `hero` is the fighter to strengthen later, and
 * `lineup` is the order expected after the reload. `clearedId`, read from the saved data after the
 * defeat, is the base for the progress checks, so the steps depend on their order.
 */
import type { Locator, Page } from 'playwright-core';
import type { Flow } from './flow';
import { closeRewards, enterPlayerName, stableBox, tap } from './page-actions';

interface SavedPlayer {
  parts: { campaign: { clearedId: number } };
}

const player = { player: 'Wayfarer' };

function expectTrue(condition: boolean, description: string) {
  if (!condition) throw new Error(description);
}

const closeDrawer = (page: Page, id: string) => page.getByTestId(id).locator('[data-close-button]').click();

/**
 * Opens the lineup, lets `prepare` change it, then confirms and waits for the battle page. The
 * wait for the first slot comes before `prepare` because `lineupNames` reads the slots at once and
 * would return an empty list if they were not there yet.
 */
async function fight(page: Page, prepare?: () => Promise<void>) {
  await tap(page.getByTestId('campaign-challenge'));
  await page.getByTestId('lineup-slots').locator('button').first().waitFor();
  await prepare?.();
  await tap(page.getByTestId('lineup-confirm'));
  await page.waitForURL('**/battle');
}

const slot = (page: Page, name: string | null) =>
  page.getByTestId('lineup-slots').getByRole('button', { name: name ?? '' });
const slots = (page: Page) => page.getByTestId('lineup-slots').locator('button');
/** For each slot of the lineup, the name that screen readers announce. */
const lineupNames = (page: Page) =>
  slots(page).evaluateAll((found) =>
    found.map((slot) => [...slot.querySelectorAll('.sr-only')].at(-1)?.textContent?.trim() ?? null),
  );

/** Drags a member of the lineup to the right by `distance` pixels. */
async function drag(page: Page, member: Locator, distance: number) {
  // The mouse works with page coordinates and does not follow an element, so the box must have
  // stopped moving before its centre is calculated.
  const { x, y, width, height } = await stableBox(member);
  const [centerX, centerY] = [x + width / 2, y + height / 2];
  await page.mouse.move(centerX, centerY);
  await page.mouse.down();
  // Sends the movement in four parts, as a real pointer would. A distance of 9 gives offsets of
  // 2.25, 4.5, 6.75 and 9 pixels.
  await page.mouse.move(centerX + distance, centerY, { steps: 4 });
  await page.mouse.up();
}

/** A new player fights until the first defeat, then wins with a stronger team. A reload keeps the progress. */
export default async function campaign(flow: Flow) {
  const page = await flow.newPage();
  await page.goto('/');
  await page.getByTestId('guest-login').click();
  await enterPlayerName(page, 'Wayfarer');
  await page.getByTestId('player-create-submit').click();
  await page.waitForURL('**/game/tabs/home');
  await page.getByRole('tab', { name: 'Campaign' }).click();

  // The player removes all fighters but one and watches the first battle. The next ones run automatically until a
  // defeat.
  let hero = '';
  await fight(page, async () => {
    await flow.screenshot(page, 'first-lineup');
    const first = await lineupNames(page);
    expectTrue(first[0] === 'Wayfarer' && first.length === 4, `The first lineup: ${first.join()}`);
    // `pop` also shortens `first`: of four names, the last becomes `hero`, and the three that
    // remain are those to remove below.
    hero = first.pop()!;
    // A move of 7 px still counts as a tap, which removes the hero. A move of 9 px is a drag, so the hero stays.
    await drag(page, slot(page, hero), 9);
    for (const name of first) await drag(page, slot(page, name), 7);
    // A slot without a name counts as null and would add a comma to the joined text, so this
    // matches only when a single slot is left.
    await flow.until(async () => (await lineupNames(page)).join() === hero, `only ${hero} is left`);
  });
  await page.getByTestId('battle-skip').waitFor();
  await flow.screenshot(page, 'first-fight');
  await closeRewards(page);
  await page.getByTestId('battle-auto-toggle').click();
  // The button disappears when the automatic run ends. The long timeout has to cover all battles
  // up to the defeat, not just one.
  await page.getByTestId('battle-auto-toggle').waitFor({ state: 'detached', timeout: 150_000 });
  await page.getByTestId('battle-verdict').getByText('Defeat').waitFor();
  await flow.screenshot(page, 'defeat');
  // This number is used again after the reload. If 7 stages are cleared here, the progress shows
  // 7/640 now and must show 8/640 after the next victory.
  const { clearedId } = (await flow.dev<SavedPlayer>('player', player)).parts.campaign;
  expectTrue(clearedId > 3, `The player has lost after ${clearedId} stages`);
  await page.locator('.battle-close button').click();
  await page.getByTestId('campaign-progress-entry').getByText(`${clearedId}/640`).waitFor();
  await flow.screenshot(page, 'after-defeat');

  await page.getByTestId('campaign-idle-claim').click();
  await flow.screenshot(page, 'idle-gains');
  await closeRewards(page);
  await page.getByTestId('campaign-fast-reward').click();
  await page.getByTestId('campaign-fast-claim').click();
  await closeRewards(page);
  await flow.screenshot(page, 'fast-reward');
  await closeDrawer(page, 'campaign-fast-loot-drawer');
  await page.getByTestId('campaign-quest').getByRole('button').click();

  await page.getByRole('tab', { name: 'Heroes' }).click();
  await page.getByTestId('hero-list').getByRole('button', { name: hero }).click();
  await page.getByRole('button', { name: 'Level Up' }).click();
  await flow.screenshot(page, 'level-up');
  await page.getByTestId('hero-level-up').getByRole('button', { name: /Lv/ }).last().click();
  await flow.until(async () => {
    const { heroes } = await flow.dev<{ heroes: Record<string, { level: number }> }>('owned', player);
    return Object.values(heroes).some(({ level }) => level > 10);
  }, `${hero} has a higher level`);
  await flow.screenshot(page, 'new-level');
  await closeDrawer(page, 'hero-level-up');
  await page.goBack();
  await page.getByRole('tab', { name: 'Campaign' }).click();

  // With all heroes, the player wins the stage that was lost.
  let lineup: (string | null)[] = [];
  await fight(page, async () => {
    await page.getByText('Auto-Select').click();
    // The selection must be complete before the names and positions are read, or the expected
    // order would be built from a partial team.
    await flow.until(async () => (await lineupNames(page)).length === 6, 'six members are selected');
    const before = await lineupNames(page);
    const [left, right] = [await slots(page).first().boundingBox(), await slots(page).nth(1).boundingBox()];
    // The distance between the left edges of two neighbours moves the first member onto the
    // second. With edges at 20 and 90, the drag is 70 pixels long.
    await drag(page, slots(page).first(), right!.x - left!.x);
    // Expects a swap, not a shift: A, B, C, D, E, F becomes B, A, C, D, E, F.
    lineup = [before[1]!, before[0]!, ...before.slice(2)];
    await flow.until(
      async () => (await lineupNames(page)).join() === lineup.join(),
      'two members have changed places',
    );
    await flow.screenshot(page, 'better-lineup');
  });
  await page.getByTestId('battle-skip').click();
  await closeRewards(page);
  await flow.screenshot(page, 'revenge');
  await page.locator('.battle-close button').click();

  await page.reload();
  const entry = page.getByTestId('campaign-progress-entry');
  await entry.getByText(`${clearedId + 1}/640`).waitFor();
  await flow.screenshot(page, 'after-reload');
  await tap(page.getByTestId('campaign-challenge'));
  await slots(page).first().waitFor();
  // Compares the order as well as the members, so the swap made by dragging must have survived the
  // reload.
  await flow.until(async () => (await lineupNames(page)).join() === lineup.join(), 'the lineup is the same');
}
