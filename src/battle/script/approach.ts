import type { AnimSubject, SpeedFn } from '../model/anim-layer';
import { getCachedRect } from '../model/card-rects';
import { isMirrored, moveCard } from './move-card';

type Card = Pick<DOMRect, 'left' | 'right' | 'top' | 'height'>;

/** If there is no room beside a target, the attacker stops this far below or above it, as a share of the card height. */
const VERTICAL_DISTANCE = 0.7;

/**
 * Returns how many px a card must move to stand beside another card or, if there is no room on the screen, below or
 * above it.
 */
export function approachOffset(
  from: Card,
  to: Card,
  layout: { mirrored: boolean; top: boolean; screenWidth: number },
) {
  const x = layout.mirrored ? to.right - from.left : to.left - from.right;
  const y = to.top - from.top;
  if (from.left + x >= 0 && from.right + x <= layout.screenWidth) return { x, y };
  const distance = to.height * VERTICAL_DISTANCE;
  return { x: to.left - from.left, y: y + (layout.top ? -distance : distance) };
}

export async function approach(actor: AnimSubject & { flip: boolean }, target: AnimSubject, speed: SpeedFn) {
  if (!actor.element || !target.element) return;
  const offset = approachOffset(getCachedRect(actor.element), getCachedRect(target.element), {
    mirrored: isMirrored(actor.flip),
    top: actor.top,
    screenWidth: innerWidth,
  });
  await moveCard(actor, speed, { ...offset, zIndex: 100 }, { duration: 400, easing: 'ease-out' });
}
