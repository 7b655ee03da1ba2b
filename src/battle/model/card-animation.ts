/** How a card lies on the field. What a movement leaves out stays as it is. */
export interface CardPose {
  opacity: number;
  /** Degrees, clockwise. */
  rotate: number;
  scale: number;
  /** Px to the right. */
  x: number;
  /** Px downwards. */
  y: number;
  zIndex: number;
}

/** One value leads there from the present one; a list is gone through from its first. */
export type CardFrames = { readonly [K in keyof CardPose]?: number | readonly number[] };

export interface CardTiming {
  /** In ms; without one the pose holds at once. */
  duration?: number;
  /** Of each frame, from 0 to 1; evenly spread without it. */
  times?: readonly number[];
  /** Of each stretch between two frames. */
  easing?: string;
}

/** Done when the movement is. */
export type AnimateCard = (frames: CardFrames, timing?: CardTiming) => Promise<void>;

export const AT_REST: CardPose = { opacity: 1, rotate: 0, scale: 1, x: 0, y: 0, zIndex: 0 };

/** What a movement needs of a role or an artifact. */
export interface CardHandles {
  element?: HTMLElement;
  animate?: AnimateCard;
}

/** A figure whose card is not shown has nothing to move. */
export const resetRoleVisual = ({ animate }: CardHandles) => void animate?.(AT_REST);
