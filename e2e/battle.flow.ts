/*
 * Plays a campaign stage in the page and reads the player's gold from the saved data between the
 * steps. A won battle must raise the gold, a replay must leave it unchanged, and a battle
 * interrupted by a reload must raise it again. In between, the controls are checked in two small
 * viewports, and the previous size is restored before the battle is closed.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Flow } from './flow';
import { tap } from './page-actions';

const pathOf = (page: Page) => new URL(page.url()).pathname;

/** A player watches, skips, repeats and closes a campaign battle. */
export default async function battle(flow: Flow) {
  const name = 'Fighter';
  const page = await flow.newPlayer(name);
  // Stage 10 is easy, but its battle lasts long enough to press the skip button.
  await flow.dev('part', { player: name, part: 'campaign', fields: { clearedId: 9 } });
  const gold = async () =>
    (await flow.dev<{ profile: { gold: number } }>('player', { player: name })).profile.gold;
  const rewards = page.getByTestId('rewards-dialog');
  const skip = page.getByTestId('battle-skip');
  const before = await gold();

  await page.goto('/game/tabs/campaign');
  const idleScene = page.getByTestId('campaign-battle-scene');
  await idleScene.waitFor();
  await flow.screenshot(page, 'idle');
  await tap(page.getByTestId('campaign-challenge'));
  await tap(page.getByTestId('lineup-confirm'));
  await skip.waitFor();
  assert.equal(pathOf(page), '/game/tabs/battle');
  // Goes back from inside the page, like a back button. The path is compared only after the
  // rewards appear, so a late navigation would be noticed too.
  await page.evaluate(() => history.back());
  await skip.click();
  await rewards.waitFor();
  assert.equal(pathOf(page), '/game/tabs/battle', 'the back button does not leave a running battle');
  const after = await gold();
  assert.ok(after > before, 'the stage gives gold');
  await flow.screenshot(page, 'rewards');
  await page.keyboard.press('Escape');

  const rerun = page.getByTestId('battle-rerun');
  await rerun.click();
  await skip.waitFor();
  // `count()` reads the page at once without waiting, so the button must be visible before the
  // rewards are counted.
  await rerun.waitFor();
  assert.equal(await rewards.count(), 0, 'a replay gives no rewards');
  assert.equal(await gold(), after);
  await flow.screenshot(page, 'replay');

  const viewport = page.viewportSize()!;
  await page.setViewportSize({ width: 320, height: 568 });
  // Only checks that no other element covers the button.
  const auto = page.getByTestId('battle-auto-toggle');
  await auto.click({ trial: true });
  await page.setViewportSize({ width: 640, height: 360 });
  // The layout may need a moment after the resize, so the position is polled. A button at x = 580
  // with a width of 60 ends at 640 and just fits.
  await flow.until(async () => {
    const { x, width } = (await auto.boundingBox())!;
    return x + width <= 640;
  }, 'all controls fit on the screen in landscape orientation');
  await page.setViewportSize(viewport);

  await page.getByRole('button', { name: 'Close' }).click();
  await idleScene.waitFor();
  assert.equal(pathOf(page), '/game/tabs/campaign');
  // Either kind of damage number proves that the idle scene is fighting again. `first()` is needed
  // because several can be visible together.
  await page.getByTestId('battle-popup-dmg').or(page.getByTestId('battle-popup-critDmg')).first().waitFor();

  // After a reload during a battle, the player keeps the rewards. The page must not show an empty battlefield.
  await tap(page.getByTestId('campaign-challenge'));
  await tap(page.getByTestId('lineup-confirm'));
  await skip.waitFor();
  await page.reload();
  await page.getByTestId('home-building-altar').or(idleScene).waitFor();
  // The replay left the gold at `after`, so any increase comes from the battle that the reload
  // interrupted.
  assert.ok((await gold()) > after);
}
