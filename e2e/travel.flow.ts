/*
 * Follows one player through a vanished opponent, a won or lost fight, a refused roll and eight
 * steps of travel, then checks the layout on a small phone with a second player. Events are
 * written directly into the saved player, and the page is reloaded to show them. Faults are set
 * just before the action that they should affect, as each one applies once. Saved health decides
 * whether the player must restore it before the next step.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Flow } from './flow';

const player = 'Roller';

interface SavedPlayer {
  profile: { diamond: number };
  parts: { travel: { step: number; healthRatio: number } };
}

/**
 * `exact` matters for strings, so that "Travel" doesn't match a longer name. It has no effect on
 * regular expressions, which need their own anchors, as in `/^Restore ×2$/`.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

const UNAVAILABLE = 'This battle is no longer available';

/**
 * The delay keeps the first request pending while the second click arrives. The final check fails
 * if the message about an unavailable battle has appeared.
 */
async function fight(flow: Flow, page: Page) {
  await flow.dev('fault', { path: '/api/travel/battle', delay: 300, times: 1 });
  // A double tap must not send a second request.
  await button(page, 'Challenge').dblclick();
  await page.getByTestId('battle-skip').click();
  const result = page.getByTestId('travel-battle-result');
  await result.getByRole('button', { name: /^(Claim|Confirm)$/ }).click();
  await result.waitFor({ state: 'detached' });
  assert.equal(await page.getByText(UNAVAILABLE).count(), 0);
}

/** On a small phone, neither the name of an opponent nor the button for free restores is cut off. */
async function smallPhone(flow: Flow) {
  const viewport = { width: 320, height: 640 };
  const page = await flow.newPlayer('SmallRoller', {}, { viewport, locale: 'de' });
  await page.goto('/game/tabs/travel');
  const restores = button(page, /^Kostenlose Erholungen/);
  await restores.waitFor();
  const event = { type: 2, battle: { heroId: 110_706, level: 1, star: 1 } };
  await flow.dev('part', { player: 'SmallRoller', part: 'travel', fields: { step: 12_345, event } });
  await page.reload();
  // The right edge must lie within the 320 px of the screen: a button at 200 with a width of 130
  // would end at 330 and fail.
  const { x, width } = (await restores.boundingBox())!;
  assert(x + width <= viewport.width, 'the button for free restores is cut off');
  const name = page.getByTestId('travel-event').locator('b').first();
  // Text that overflows its box has a `scrollWidth` greater than its `clientWidth`.
  assert(await name.evaluate((text) => text.scrollWidth <= text.clientWidth), 'the name is cut off');
}

const STEPS = 8;
const WEAK_OPPONENT = { type: 2, battle: { heroId: 110_101, level: 1, star: 1 } };

/** A player fights and travels. One opponent disappears before the fight. Later, a request to travel is refused. */
export default async function travel(flow: Flow) {
  const page = await flow.newPlayer(player, { diamond: 500 }, { reducedMotion: 'reduce' });
  const loadPlayer = () => flow.dev<SavedPlayer>('player', { player });
  await page.goto('/game/tabs/travel');
  await button(page, /^Free restore charges/).click();
  const offerFight = async () => {
    await flow.dev('part', { player, part: 'travel', fields: { event: WEAK_OPPONENT } });
    await page.reload();
  };
  await offerFight();
  await button(page, 'Challenge').waitFor();
  // The event is removed without a reload, so the page still offers a fight that the server no
  // longer has.
  await flow.dev('part', { player, part: 'travel', fields: { event: null } });
  await button(page, 'Challenge').click();
  await page.getByText(UNAVAILABLE).waitFor();
  await button(page, 'Challenge').waitFor({ state: 'detached' });
  await offerFight();
  await fight(flow, page);

  const roll = button(page, 'Travel');
  const steps = page.getByTestId('travel-step');
  await button(page, /^Restore ×2$/).waitFor();

  await flow.dev('fault', { path: '/api/travel/roll', code: 'BAD_REQUEST', times: 1 });
  await roll.click();
  await page.locator('[data-sonner-toast]').first().waitFor();

  // Counting starts at 1 although a roll was already tried, so the refused request must not have
  // moved the player.
  for (let step = 1; step <= STEPS; step++) {
    await flow.until(() => roll.isEnabled(), `the player can take step ${step}`);
    await roll.click();
    await steps.getByText(String(step), { exact: true }).waitFor();
    // A tap anywhere ends the animation.
    await steps.click();
    // Health is read from the saved player, not from the page. At 0, the roll button must be
    // disabled until the restore is confirmed, or the next step would time out.
    if ((await loadPlayer()).parts.travel.healthRatio > 0) continue;
    assert(await roll.isDisabled(), 'the player can not travel without health');
    await button(page, /Restore/).click();
    await page.getByTestId('dialog-confirm').click();
  }
  await flow.screenshot(page, 'road');

  // After the reload, the step count must still be 8, which shows that it was saved.
  await page.reload();
  await steps.getByText(String(STEPS), { exact: true }).waitFor();
  await smallPhone(flow);
}
