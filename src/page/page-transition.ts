/*
 * Animates the change between two pages with the Web Animations API. `animatePages` chooses the
 * keyframes: a dissolve for `fade`, otherwise a slide in iOS style or a short rise. For `back` it
 * plays the same keyframes reversed, and it returns the animations that it has started.
 */
import type { PageAnimation } from '@/core/local-config';
import type { PageMove } from './page-history';

interface PageKeyframes {
  entering: Keyframe[];
  leaving: Keyframe[];
}

const SLIDE: KeyframeAnimationOptions = { duration: 500, easing: 'cubic-bezier(0.32, 0.72, 0, 1)' };
const FADE: KeyframeAnimationOptions = { duration: 220, easing: 'cubic-bezier(0.2, 0.8, 0.3, 1)' };

const createKeyframes = (transform: [string, string], opacity: [number, number]): Keyframe[] => [
  { transform: transform[0], opacity: opacity[0] },
  { transform: transform[1], opacity: opacity[1] },
];

/**
 * Swaps the roles as well as the order: going back, the old page leaves the way it once entered.
 * `toReversed` copies, so the shared `rise` stays unchanged.
 */
const reverse = ({ entering, leaving }: PageKeyframes): PageKeyframes => ({
  entering: leaving.toReversed(),
  leaving: entering.toReversed(),
});

/** The new page slides in over the old one. The old page fades out, because pages are transparent. */
function slide(rtl: boolean): PageKeyframes {
  // In right-to-left layouts the new page starts at -100%, so it comes from the left.
  const sign = rtl ? -1 : 1;
  const here = 'translateX(0)';
  return {
    entering: createKeyframes([`translateX(${sign * 100}%)`, here], [1, 1]),
    leaving: createKeyframes([here, `translateX(${sign * -30}%)`], [1, 0]),
  };
}

const rise: PageKeyframes = {
  entering: createKeyframes(['translateY(1.5rem)', 'translateY(0)'], [0, 1]),
  leaving: createKeyframes(['translateY(0)', 'translateY(0)'], [1, 0]),
};
const dissolve: PageKeyframes = {
  entering: [{ opacity: 0 }, { opacity: 1 }],
  leaving: [{ opacity: 1 }, { opacity: 0 }],
};

const isIosDevice = /iPhone|iPad|iPod/.test(globalThis.navigator?.userAgent ?? '');

/** Whether pages slide as on iOS. If not, they fade. */
export const usesIosTransition = (setting: PageAnimation) =>
  setting === 'ios' || (setting === 'auto' && isIosDevice);

export const isAnimated = (move: PageMove, setting: PageAnimation) => move !== 'none' && setting !== 'off';

export function animatePages(
  move: PageMove,
  setting: PageAnimation,
  entering: HTMLElement | null | undefined,
  leaving: HTMLElement | null | undefined,
): Animation[] {
  // Without an entering page nothing is animated, not even the leaving one.
  if (!isAnimated(move, setting) || !entering) return [];
  const slides = usesIosTransition(setting) && move !== 'fade';
  const forward = move === 'fade' ? dissolve : slides ? slide(document.documentElement.dir === 'rtl') : rise;
  const keyframes = move === 'back' ? reverse(forward) : forward;
  // `fill: 'both'` holds the last keyframe, so a page that has faded out doesn't reappear when its
  // animation ends.
  const options: KeyframeAnimationOptions = { ...(slides ? SLIDE : FADE), fill: 'both' };
  return [
    entering.animate(keyframes.entering, options),
    ...(leaving ? [leaving.animate(keyframes.leaving, options)] : []),
  ];
}

export function fadeOutAndRemove(element: HTMLElement) {
  element.animate(dissolve.leaving, { ...FADE, fill: 'both' }).onfinish = () => element.remove();
}
