/*
 * Builds the two page animations, one sliding sideways and one fading. Each builder chooses a
 * start and an end state for the entering and the leaving page, turns both into child animations
 * through `animate`, and groups them under a parent that holds duration, easing and fill. The
 * direction `back` plays the forward movement in reverse, with the two pages in swapped roles.
 */
import { type AnimationBuilder, createAnimation } from '@ionic/react';

const PAGE_TRANSITION_MS = 500;
const PAGE_TRANSITION_EASING = 'cubic-bezier(0.32, 0.72, 0, 1)';
const FADE_MS = 220;

interface Leg {
  transform: readonly [from: string, to: string];
  opacity: readonly [from: number, to: number];
}

function animate(element: HTMLElement | undefined, { transform, opacity }: Leg) {
  const leg = createAnimation()
    .fromTo('transform', ...transform)
    .fromTo('opacity', ...opacity);
  // The leaving page can be missing. Its leg is then returned without a target, so the builders
  // needn't treat that case separately.
  if (element) {
    // The two classes keep a page hidden, so they have to go before the movement starts. Clearing
    // the inline styles afterwards leaves the page at its normal position and opacity.
    leg
      .addElement(element)
      .beforeRemoveClass(['ion-page-invisible', 'ion-page-hidden'])
      .beforeClearStyles(['display', 'transform', 'opacity'])
      .afterClearStyles(['transform', 'opacity']);
  }
  return leg;
}

interface TransitionOptions {
  enteringEl: HTMLElement;
  leavingEl?: HTMLElement;
  direction?: string;
  duration?: number;
  easing?: string;
}

/**
 * The new page slides over the old one, which follows a little way. Pages are see-through, so the lower one
 * fades meanwhile.
 */
export const slidePageTransition: AnimationBuilder = (baseEl: HTMLElement, options: TransitionOptions) => {
  // In right-to-left documents the movement is mirrored: with -1, `outside` is translateX(-100%)
  // and `behind` is translateX(30%), so a new page enters from the left.
  const sign = baseEl.ownerDocument.dir === 'rtl' ? -1 : 1;
  const outside = `translateX(${sign * 100}%)`;
  const behind = `translateX(${sign * -30}%)`;
  const here = 'translateX(0)';
  const back = options.direction === 'back';
  const [upper, lower]: [Leg, Leg] = back
    ? [
        { transform: [here, outside], opacity: [1, 1] },
        { transform: [behind, here], opacity: [0, 1] },
      ]
    : [
        { transform: [outside, here], opacity: [1, 1] },
        { transform: [here, behind], opacity: [1, 0] },
      ];
  return createAnimation()
    .duration(options.duration ?? PAGE_TRANSITION_MS)
    .easing(options.easing ?? PAGE_TRANSITION_EASING)
    .fill('both')
    .addAnimation([
      animate(options.enteringEl, back ? lower : upper),
      animate(options.leavingEl, back ? upper : lower),
    ]);
};

/** The new page rises into place where the old one dissolves; on the way back it sinks again. */
export const fadePageTransition: AnimationBuilder = (_baseEl: HTMLElement, options: TransitionOptions) => {
  // Only one page moves. Going forward, the entering page rises by 1.5rem; going back, the leaving
  // page sinks by as much while the other just fades in.
  const back = options.direction === 'back';
  const still = 'translateY(0)';
  const below = 'translateY(1.5rem)';
  return createAnimation()
    .duration(options.duration ?? FADE_MS)
    .easing(options.easing ?? 'cubic-bezier(0.2, 0.8, 0.3, 1)')
    .fill('both')
    .addAnimation([
      animate(options.enteringEl, { transform: [back ? still : below, still], opacity: [0, 1] }),
      animate(options.leavingEl, { transform: [still, back ? below : still], opacity: [1, 0] }),
    ]);
};
