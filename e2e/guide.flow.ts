/*
 * Checks which red dots a new player sees, then raises the level on the server and reloads, after
 * which the guide must be stored as complete.
 */
import type { Flow } from './flow';

const DOTS = '.game-tab-bar .red-dot, .page:not([hidden]) .red-dot';

/** During the onboarding guide, players see only the guide's red dot. Afterwards, they see all red dots. */
export default async function guide(flow: Flow) {
  const page = await flow.newPlayer('Pupil');
  const waitForTown = () => page.getByTestId('home-building-altar').waitFor();
  await page.goto('/game/tabs/home');
  await waitForTown();
  await page.locator(DOTS).first().waitFor();
  // This takes a snapshot without waiting, hence the wait for a first dot above. A second dot
  // would give a joined text such as "Social,Bag" and fail.
  const lit = await page.locator(DOTS).evaluateAll((dots) => dots.map((dot) => dot.parentElement?.innerText));
  if (lit.join() !== 'Social') throw new Error(`Red dots on: ${lit.join()}`);

  await flow.dev('set', { player: 'Pupil', level: 35 });
  await page.reload();
  await waitForTown();
  await page.waitForFunction(() => localStorage['onboarding-guide-complete']);
  const stored = await page.evaluate(() => localStorage['onboarding-guide-complete'] as string);
  if (!/^\{"complete":true,"id":"\d+","triedStepIds":\[.*\]\}$/.test(stored)) throw new Error(stored);
  // Index 1 is the second dot, so more than one must appear.
  await page.locator(DOTS).nth(1).waitFor();
  await flow.screenshot(page, 'old-hand');
}
