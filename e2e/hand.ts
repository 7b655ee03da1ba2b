import type { Locator, Page } from 'playwright-core';
import type { Flow } from './flow';
import { until } from './until';

/**
 * The place of a thing, as soon as it is visible and whatever carries it has come to rest. It is looked up
 * each time, since a page that loads may draw it anew meanwhile.
 */
export async function restingBox(thing: Locator) {
  await until(() => thing.evaluate(atRest), `${thing} is at rest`);
  return (await thing.boundingBox())!;
}

/**
 * Taps a button that never stands still, which a finger does not mind: as soon as it answers, whatever carries it has
 * come to rest and nothing lies over it.
 */
export async function tap(button: Locator) {
  await restingBox(button);
  await until(() => button.evaluate(onTop), `${button} is on top`);
  await button.click({ force: true });
}

/** Taps a button that asks the server, which does nothing, and cuts the connection before it can say so. */
export async function loseAnswer(flow: Flow, player: string, path: string, button: Locator) {
  await flow.dev('fault', { player, path, delay: 2000, code: 'ERROR', times: 1 });
  await tap(button);
  await button.and(button.page().locator('[aria-busy=true]')).waitFor();
  const back = button.page().waitForEvent('websocket');
  await flow.dev('drop', { player });
  await back;
}

/**
 * Taps with a finger, where Playwright's own clicks are those of a mouse. `at` is when the page believes it to be, in
 * ms: a busy machine makes no slow finger of a fast one.
 */
export async function finger(page: Page) {
  const devtools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchEnd', at: number, ...touchPoints: { x: number; y: number }[]) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp: at / 1000 });
  return async ({ x, y, width, height }: Awaited<ReturnType<typeof restingBox>>, at = Date.now()) => {
    await touch('touchStart', at, { x: x + width / 2, y: y + height / 2 });
    await touch('touchEnd', at + 40);
  };
}

/** Runs in the page. */
function atRest(element: Element | null) {
  if (!element?.checkVisibility()) return false;
  const rises = (animation: Animation) =>
    animation.playState === 'running' && Number.isFinite(animation.effect?.getComputedTiming().endTime);
  for (let at: Element | null = element; at; at = at.parentElement)
    if (at.getAnimations().some(rises)) return false;
  const { top, bottom } = element.getBoundingClientRect();
  return top >= 0 && bottom <= innerHeight && !element.closest(':disabled');
}

/** Runs in the page. */
function onTop(element: Element) {
  const { x, y, width, height } = element.getBoundingClientRect();
  return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
}

export const shownPage = (page: Page) => page.locator('.page:not([hidden], [inert])').last();

/** Leads to an address without a new start of the client, as one of its own links would. */
export const follow = (page: Page, url: string) =>
  page.evaluate((to) => {
    history.pushState({ idx: history.length, key: to, usr: { direction: 'root' } }, '', to);
    dispatchEvent(new PopStateEvent('popstate', { state: history.state }));
  }, url);

export async function closeRewards(page: Page) {
  const rewards = page.getByTestId('rewards-dialog');
  await rewards.getByTestId('dialog-close').click();
  await rewards.waitFor({ state: 'detached' });
}

/** Takes the place of the name that is proposed first. */
export async function nameNewPlayer(page: Page, name: string) {
  const field = page.getByTestId('player-create-name');
  await until(() => field.inputValue(), 'a name is proposed');
  await field.fill(name);
}

/** Numbers that have risen count up to what they have become. */
export const counted = (place: Locator) =>
  place.locator('[data-growing]').first().waitFor({ state: 'detached' });

/** On a busy machine a short fight is over before it can be skipped. */
export async function skipUnlessOver(page: Page) {
  const skip = page.getByTestId('battle-skip');
  const rewards = page.getByTestId('rewards-dialog');
  await skip.or(rewards).first().waitFor();
  await skip.click({ timeout: 3000 }).catch(() => rewards.waitFor());
}
