import type { SpeedFn } from '../model/anim-layer';
import type { CardHandles } from '../model/card-animation';
import { getCachedRect } from '../model/card-rects';
import { isMirrored, moveCard } from './move-card';

type Sides = Pick<DOMRect, 'left' | 'right' | 'top'>;

/** Px that bring one card beside another, on the side from which it comes. */
export const approachOffset = (from: Sides, to: Sides, mirrored: boolean) => ({
  x: mirrored ? to.right - from.left : to.left - from.right,
  y: to.top - from.top,
});

/** Walks up to whom it strikes, in front of everybody else. */
export async function approach(
  actor: CardHandles & { flip: boolean },
  target: CardHandles,
  speed: SpeedFn,
): Promise<void> {
  if (!actor.element || !target.element) return;
  const offset = approachOffset(
    getCachedRect(actor.element),
    getCachedRect(target.element),
    isMirrored(actor.flip),
  );
  await moveCard(actor, speed, { ...offset, zIndex: 100 }, { duration: 400, easing: 'ease-out' });
}
