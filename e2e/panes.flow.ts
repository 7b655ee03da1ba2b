import assert from 'node:assert/strict';
import type { Flow } from './flow';
import { stableBox } from './page-actions';

/** On wide screens, the social page is next to the current page. On even wider ones, the bag is on the other side. */
export default async function panes(flow: Flow) {
  const page = await flow.newPlayer('Wide', { level: 20 }, { viewport: { width: 800, height: 900 } });
  await page.goto('/game/tabs/hero');
  await page.locator('.game-tab').first().waitFor();
  const pane = { bag: page.locator('.game-pane-start'), social: page.locator('.game-pane-end') };
  const filled = async () =>
    (await Promise.all(Object.values(pane).map((area) => area.getByRole('tab').count()))).map(Boolean);

  assert.deepEqual(await filled(), [false, false]);
  await page.setViewportSize({ width: 1000, height: 900 });
  await pane.social.getByRole('tab').first().waitFor();
  assert.deepEqual(await filled(), [false, true]);
  await page.setViewportSize({ width: 1300, height: 900 });
  await pane.bag.getByRole('tab').first().waitFor();
  assert.deepEqual(await filled(), [true, true]);
  await flow.screenshot(page, 'both');

  await page.locator('.game-tab').nth(4).click();
  await pane.bag.getByRole('tab').first().waitFor({ state: 'detached' });
  assert.deepEqual(await filled(), [false, true]);
  // A pane without content must not take up space.
  assert.equal(await pane.bag.isVisible(), false);

  // On a low screen, the town's image is smaller. Taps on its buildings must still work.
  await page.setViewportSize({ width: 1280, height: 720 });
  await page.locator('.game-tab').first().click();
  const sign = await stableBox(page.getByTestId('home-building-altar'));
  // The building is above its sign.
  await page.mouse.click(sign.x + sign.width / 2, sign.y - 12);
  await page.waitForURL('**/game/tabs/summon?tab=normal');
}
