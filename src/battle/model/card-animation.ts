/** The look of a card, and its position relative to its slot, in px. */
export interface CardPose {
  opacity: number;
  /** Degrees, clockwise. */
  rotate: number;
  scale: number;
  x: number;
  y: number;
  zIndex: number;
}

/** Animates from the current value to a single value, or through all values of a list. */
export type CardFrames = { readonly [K in keyof CardPose]?: number | readonly number[] };

export interface CardTiming {
  /** In ms. Default: 0, without an animation. */
  duration?: number;
  /** The time of each value in `CardFrames`, from 0 (start) to 1 (end). Default: evenly spread. */
  times?: readonly number[];
  /** Applies to each step from one value to the next, not to the whole animation. */
  easing?: string;
}

/** Resolves when the animation has ended. */
export type AnimateCard = (frames: CardFrames, timing?: CardTiming) => Promise<void>;

export const DEFAULT_POSE: CardPose = { opacity: 1, rotate: 0, scale: 1, x: 0, y: 0, zIndex: 0 };

/** The card of a fighter or an artifact. Both fields are undefined while the card isn't on the screen. */
export interface CardHandles {
  element?: HTMLElement;
  animate?: AnimateCard;
}

export const resetRoleVisual = ({ animate }: CardHandles) => void animate?.(DEFAULT_POSE);
