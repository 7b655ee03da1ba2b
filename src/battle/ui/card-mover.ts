import type { AnimateCard } from '../model/card-animation';
import { createAnimate } from './animate-element';

/** Animates a card and its effect layer together. The layer moves with the card, but never rotates. */
export class CardMover {
  element: HTMLElement | null = null;
  private moveBody?: AnimateCard;
  private moveLayer?: AnimateCard;

  readonly setBody = (element: HTMLElement | null) => {
    this.element = element;
    this.moveBody = element ? createAnimate(element) : undefined;
  };

  readonly setLayer = (element: HTMLElement | null) => {
    this.moveLayer = element ? createAnimate(element) : undefined;
  };

  readonly animate: AnimateCard = async (frames, timing) => {
    const upright = 'rotate' in frames ? { ...frames, rotate: 0 } : frames;
    await Promise.all([this.moveBody?.(frames, timing), this.moveLayer?.(upright, timing)]);
  };
}
