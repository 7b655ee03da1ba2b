import { sleep } from '@/core/timing';
import type { CardHandles } from './card-animation';

const FRAME_MS = 16;

const areCardsShown = (fighters: readonly CardHandles[]) =>
  fighters.every(({ element }) => {
    if (!element?.isConnected) return false;
    const { width, height } = element.getBoundingClientRect();
    return width > 0 && height > 0;
  });

/**
 * Waits until the cards of these fighters are on the screen. Returns false after `timeout` ms, or when
 * `shouldContinue` returns false.
 */
export async function waitForCards(
  fighters: readonly CardHandles[],
  timeout: number,
  shouldContinue: () => boolean,
) {
  // Measure the time instead of counting the pauses: on a busy phone, a pause takes longer than `FRAME_MS`.
  const end = performance.now() + timeout;
  while (performance.now() < end && shouldContinue()) {
    if (areCardsShown(fighters)) return true;
    await sleep(FRAME_MS);
  }
  return false;
}
