import { sleep } from '@/core/timing';
import { currentTranslation } from '@/i18n-shared';
import type { SpeedFn } from '../model/anim-layer';
import type { CardFrames, CardHandles, CardTiming } from '../model/card-animation';

/** Resolves after the duration even on a hidden page, where browsers don't report the end of an animation. */
export async function moveCard(
  { animate }: CardHandles,
  speed: SpeedFn,
  frames: CardFrames,
  timing: CardTiming & { duration: number },
) {
  if (!animate) return;
  const duration = timing.duration / speed();
  await Promise.race([animate(frames, { ...timing, duration }), sleep(duration)]);
}

const SHAKE_MS = 400;
export const shakeCard = (card: CardHandles, speed: SpeedFn) =>
  moveCard(card, speed, { rotate: [0, 15, -12, 0] }, { duration: SHAKE_MS, easing: 'ease-in-out' });

export const isRightToLeft = () => currentTranslation.dir === 'rtl';

/** Whether a fighter attacks from the right. In right-to-left languages, these are the fighters without `flip`. */
export const isMirrored = (flip: boolean) => flip !== isRightToLeft();
