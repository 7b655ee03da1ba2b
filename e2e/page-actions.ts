import type { Locator, Page } from 'playwright-core';
import type { Flow } from './flow';
import { until } from './until';

/** Returns the position of an element after it has become visible and all animations have ended. */
export async function stableBox(element: Locator) {
  await until(() => element.evaluate(isStable), `${element} has stopped moving`);
  return (await element.boundingBox())!;
}

/**
 * Taps a button after its animations have ended and nothing covers it. Endless animations are ignored: Playwright's
 * own `click` would wait for them forever.
 */
export async function tap(button: Locator) {
  await stableBox(button);
  await until(() => button.evaluate(isUncovered), `${button} is not covered`);
  await button.click({ force: true });
}

/** Taps a button. The server refuses the request, but the connection closes before the client gets this response. */
export async function loseResponse(flow: Flow, player: string, path: string, button: Locator) {
  await flow.dev('fault', { player, path, delay: 2000, code: 'ERROR', times: 1 });
  await tap(button);
  await button.and(button.page().locator('[aria-busy=true]')).waitFor();
  const back = button.page().waitForEvent('websocket');
  await flow.dev('drop', { player });
  await back;
}

/**
 * Returns a function that taps with a finger instead of a mouse. Its parameter `at` is the time of the tap (in ms) that
 * the page sees, so that the speed of the machine doesn't matter.
 */
export async function createFingerTap(page: Page) {
  const devtools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchEnd', at: number, ...touchPoints: { x: number; y: number }[]) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp: at / 1000 });
  return async ({ x, y, width, height }: Awaited<ReturnType<typeof stableBox>>, at = Date.now()) => {
    await touch('touchStart', at, { x: x + width / 2, y: y + height / 2 });
    await touch('touchEnd', at + 40);
  };
}

/** Runs in the page, without access to the rest of this file. */
function isStable(element: Element | null) {
  if (!element?.checkVisibility()) return false;
  const isMoving = (animation: Animation) =>
    animation.playState === 'running' && Number.isFinite(animation.effect?.getComputedTiming().endTime);
  for (let at: Element | null = element; at; at = at.parentElement)
    if (at.getAnimations().some(isMoving)) return false;
  const { top, bottom } = element.getBoundingClientRect();
  return top >= 0 && bottom <= innerHeight && !element.closest(':disabled');
}

/** Runs in the page, without access to the rest of this file. */
function isUncovered(element: Element) {
  const { x, y, width, height } = element.getBoundingClientRect();
  return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
}

export const visiblePage = (page: Page) => page.locator('.page:not([hidden], [inert])').last();

/** Navigates without reloading the client, like a link in the game. */
export const navigate = (page: Page, url: string) =>
  page.evaluate((to) => {
    history.pushState({ idx: history.length, key: to, usr: { direction: 'root' } }, '', to);
    dispatchEvent(new PopStateEvent('popstate', { state: history.state }));
  }, url);

export async function closeRewards(page: Page) {
  const rewards = page.getByTestId('rewards-dialog');
  await rewards.getByTestId('dialog-close').click();
  await rewards.waitFor({ state: 'detached' });
}

export async function enterPlayerName(page: Page, name: string) {
  const field = page.getByTestId('player-create-name');
  await until(() => field.inputValue(), 'a name is proposed');
  await field.fill(name);
}

/** Waits until an animated number has reached its final value. */
export const waitForCountingEnd = (place: Locator) =>
  place.locator('[data-counting]').first().waitFor({ state: 'detached' });

/** Skips the battle. On a slow machine, a short battle can already be over. */
export async function skipBattle(page: Page) {
  const skip = page.getByTestId('battle-skip');
  const rewards = page.getByTestId('rewards-dialog');
  await skip.or(rewards).first().waitFor();
  await skip.click({ timeout: 3000 }).catch(() => rewards.waitFor());
}
