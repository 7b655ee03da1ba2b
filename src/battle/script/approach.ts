import type { AnimSubject, SpeedFn } from '../model/anim-layer';
import { getCachedRect } from '../model/card-rects';
import { isMirrored, moveCard } from './move-card';

type Card = Pick<DOMRect, 'left' | 'right' | 'top' | 'height'>;

/** How much of a card stays visible behind one that stands before it. */
const IN_FRONT_SHARE = 0.7;

/**
 * Px that bring one card to another: beside it, on the side from which it comes, or before it where the screen
 * ends there.
 */
export function approachOffset(
  from: Card,
  to: Card,
  way: { mirrored: boolean; top: boolean; screen: number },
) {
  const x = way.mirrored ? to.right - from.left : to.left - from.right;
  const y = to.top - from.top;
  if (from.left + x >= 0 && from.right + x <= way.screen) return { x, y };
  const before = to.height * IN_FRONT_SHARE;
  return { x: to.left - from.left, y: y + (way.top ? -before : before) };
}

/** The actor walks up to its target, in front of all other cards. */
export async function approach(actor: AnimSubject & { flip: boolean }, target: AnimSubject, speed: SpeedFn) {
  if (!actor.element || !target.element) return;
  const offset = approachOffset(getCachedRect(actor.element), getCachedRect(target.element), {
    mirrored: isMirrored(actor.flip),
    top: actor.top,
    screen: innerWidth,
  });
  await moveCard(actor, speed, { ...offset, zIndex: 100 }, { duration: 400, easing: 'ease-out' });
}
