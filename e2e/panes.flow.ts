import assert from 'node:assert/strict';
import type { Flow } from './flow';
import { restingBox } from './hand';

/** Wide screens show the social page, and wider ones the bag, beside every page that is not the same; and the town. */
export default async function panes(flow: Flow) {
  const page = await flow.newPlayer('Wide', { level: 20 }, { viewport: { width: 800, height: 900 } });
  await page.goto('/game/tabs/hero');
  await page.locator('.game-tab').first().waitFor();
  const pane = { bag: page.locator('.game-pane-start'), social: page.locator('.game-pane-end') };
  const filled = async () =>
    (await Promise.all(Object.values(pane).map((one) => one.getByRole('tab').count()))).map(Boolean);

  assert.deepEqual(await filled(), [false, false]);
  await page.setViewportSize({ width: 1000, height: 900 });
  await pane.social.getByRole('tab').first().waitFor();
  assert.deepEqual(await filled(), [false, true]);
  await page.setViewportSize({ width: 1300, height: 900 });
  await pane.bag.getByRole('tab').first().waitFor();
  assert.deepEqual(await filled(), [true, true]);
  await flow.shoot(page, 'both');

  await page.locator('.game-tab').nth(4).click();
  await pane.bag.getByRole('tab').first().waitFor({ state: 'detached' });
  assert.deepEqual(await filled(), [false, true]);
  // An empty pane would only take room.
  assert.equal(await pane.bag.isVisible(), false);

  // The whole town shows on a low screen, and a tap on the altar's painted stones does as one on its sign.
  await page.setViewportSize({ width: 1280, height: 720 });
  await page.locator('.game-tab').first().click();
  const sign = await restingBox(page.getByTestId('home-building-altar'));
  await page.mouse.click(sign.x + sign.width / 2, sign.y - 12);
  await page.waitForURL('**/game/tabs/summon?tab=normal');
}
