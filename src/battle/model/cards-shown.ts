import { sleep } from '@/core/timing';
import type { CardHandles } from './card-animation';

const FRAME_MS = 16;

const areCardsShown = (figures: readonly CardHandles[]) =>
  figures.every(({ element }) => {
    if (!element?.isConnected) return false;
    const { width, height } = element.getBoundingClientRect();
    return width > 0 && height > 0;
  });

/** Whether the cards of all figures have come to the screen in time. */
export async function waitCardsShown(figures: readonly CardHandles[], within: number, wanted: () => boolean) {
  // By the clock: on a busy phone each pause takes longer than it should.
  const latest = performance.now() + within;
  while (performance.now() < latest && wanted()) {
    if (areCardsShown(figures)) return true;
    await sleep(FRAME_MS);
  }
  return false;
}
