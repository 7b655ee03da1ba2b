import type { Locator, Page } from 'playwright-core';

/**
 * Taps a button that never stands still, which a finger does not mind: as soon as it answers and whatever
 * carries it has come to rest.
 */
export async function tap(button: Locator) {
  await button.page().waitForFunction(atRest, await button.elementHandle());
  await button.click({ force: true });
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

export async function closeRewards(page: Page) {
  const rewards = page.getByTestId('rewards-dialog');
  await rewards.getByTestId('dialog-close').click();
  await rewards.waitFor({ state: 'detached' });
}
