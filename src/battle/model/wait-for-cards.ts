import { sleep } from '@/core/timing';
import type { CardHandles } from './card-animation';

const FRAME_MS = 16;

const areCardsShown = (figures: readonly CardHandles[]) =>
  figures.every(({ element }) => {
    if (!element?.isConnected) return false;
    const { width, height } = element.getBoundingClientRect();
    return width > 0 && height > 0;
  });

/** Waits until all cards are on the screen. Returns false if that takes too long or `wanted` returns false. */
export async function waitForCards(figures: readonly CardHandles[], within: number, wanted: () => boolean) {
  // Don't count the pauses: on a busy phone, they take longer than `FRAME_MS`.
  const latest = performance.now() + within;
  while (performance.now() < latest && wanted()) {
    if (areCardsShown(figures)) return true;
    await sleep(FRAME_MS);
  }
  return false;
}
