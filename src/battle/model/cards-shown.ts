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
  for (let waited = 0; waited < within && wanted(); waited += FRAME_MS) {
    if (areCardsShown(figures)) return true;
    await sleep(FRAME_MS);
  }
  return false;
}
