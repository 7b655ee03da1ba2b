import { useLayoutEffect, useState } from 'react';
import { type CardHandles, resetRoleVisual } from '../model/card-animation';
import { CardMover } from './card-mover';

function bindCard(fighter: CardHandles, { animate, element }: CardMover) {
  const bind = () => {
    fighter.animate = animate;
    fighter.element = element ?? undefined;
    resetRoleVisual(fighter);
  };
  bind();
  // Bind again in the next frame, because an old card of this fighter might have replaced the binding. The timer is for
  // hidden tabs, which have no frames.
  const frame = requestAnimationFrame(bind);
  const timer = setTimeout(bind);
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
    if (fighter.animate !== animate) return;
    fighter.animate = undefined;
    fighter.element = undefined;
  };
}

/** Lets skills animate the card of a fighter or an artifact. */
export function useBindCard(fighter: CardHandles) {
  const [card] = useState(() => new CardMover());
  useLayoutEffect(() => bindCard(fighter, card), [fighter, card]);
  return card;
}
