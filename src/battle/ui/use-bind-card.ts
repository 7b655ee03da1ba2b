import { useLayoutEffect, useState } from 'react';
import { type CardHandles, resetRoleVisual } from '../model/card-animation';
import { CardMover } from './card-mover';

function bindCard(figure: CardHandles, { animate, element }: CardMover) {
  const bind = () => {
    figure.animate = animate;
    figure.element = element ?? undefined;
    resetRoleVisual(figure);
  };
  bind();
  // Bind again after the current render, in case an old card of this fighter has removed the binding.
  const frame = requestAnimationFrame(bind);
  const timer = setTimeout(bind);
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
    if (figure.animate !== animate) return;
    figure.animate = undefined;
    figure.element = undefined;
  };
}

/** Connects a fighter or an artifact with its card, so that skills can animate the card. */
export function useBindCard(figure: CardHandles) {
  const [card] = useState(() => new CardMover());
  useLayoutEffect(() => bindCard(figure, card), [figure, card]);
  return card;
}
