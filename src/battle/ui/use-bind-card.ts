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
  // Another card of the same figure may be going away in this moment, and take the handles with it.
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

/** Lends a figure its card while that is shown. */
export function useBindCard(figure: CardHandles) {
  const [card] = useState(() => new CardMover());
  useLayoutEffect(() => bindCard(figure, card), [figure, card]);
  return card;
}
