import { type RefObject, useCallback, useEffect, useRef } from 'react';
import { navigateBack } from '@/core/navigation';
import { animatePages } from '@/page/page-transition';

const EDGE_PX = 32;
/** A swipe starts after this horizontal distance. */
const START_PX = 8;
const FAST_PX_PER_MS = 0.4;

interface Swipe {
  /** The URL's path when the swipe started. */
  path: string;
  x: number;
  y: number;
  startedAt: number;
  animations?: Animation[];
  progress: number;
  /** True after the finger has left the screen. The page then moves to its final position. */
  released?: boolean;
}

interface SwipeBackOptions {
  enabled: boolean;
  findPage(path: string | undefined): HTMLElement | undefined;
  current: string | undefined;
  previous: string | undefined;
}

const waitForAnimations = (animations: readonly Animation[]) =>
  Promise.all(animations.map((one) => one.finished));

/**
 * Goes back when the player swipes from the left edge of the screen (in RTL languages, from the right edge). After the
 * navigation, call the returned function: it ends the animation and returns whether there was a swipe.
 */
export function useSwipeBack(container: RefObject<HTMLElement | null>, options: SwipeBackOptions) {
  const finishSwipe = useRef<() => void>(null);
  const { enabled, findPage, current, previous } = options;

  useEffect(() => {
    const area = container.current;
    const [upper, lower] = [findPage(current), findPage(previous)];
    if (!enabled || !area || !upper || !lower || upper === lower) return;
    let swipe: Swipe | undefined;
    let isCancelled = false;
    const rtl = document.documentElement.dir === 'rtl';
    const fromEdge = ({ clientX }: Touch) => {
      const { left, right } = area.getBoundingClientRect();
      return rtl ? right - clientX : clientX - left;
    };

    const start = (event: TouchEvent) => {
      const touch = event.touches[0]!;
      if (swipe || event.touches.length > 1 || fromEdge(touch) > EDGE_PX) return;
      const { pathname: path } = location;
      swipe = { path, x: fromEdge(touch), y: touch.clientY, startedAt: event.timeStamp, progress: 0 };
    };
    const startAnimations = () => {
      lower.hidden = false;
      upper.style.zIndex = '1';
      const animations = animatePages('back', 'ios', lower, upper);
      for (const animation of animations) {
        animation.pause();
        // The page has to follow the finger at the same speed.
        animation.effect!.updateTiming({ easing: 'linear' });
      }
      return animations;
    };
    const resetPages = (animations: readonly Animation[]) => {
      upper.style.zIndex = '';
      // Hide the lower page again, unless it has become the current page in the meantime. All other pages are `inert`.
      lower.hidden = lower.hasAttribute('inert');
      for (const animation of animations) animation.cancel();
    };
    const move = (event: TouchEvent) => {
      if (!swipe || swipe.released) return;
      const touch = event.touches[0]!;
      const distance = fromEdge(touch) - swipe.x;
      if (!swipe.animations) {
        if (Math.abs(touch.clientY - swipe.y) > START_PX) swipe = undefined;
        if (!swipe || distance < START_PX) return;
        swipe.animations = startAnimations();
      }
      if (event.cancelable) event.preventDefault();
      swipe.progress = Math.min(Math.max(distance / area.clientWidth, 0), 0.999);
      for (const animation of swipe.animations) {
        animation.currentTime = swipe.progress * Number(animation.effect!.getTiming().duration);
      }
    };
    const end = async (event: TouchEvent) => {
      if (!swipe || swipe.released) return;
      const { animations, path, progress, startedAt } = swipe;
      if (!animations) {
        swipe = undefined;
        return;
      }
      swipe.released = true;
      const speed = (progress * area.clientWidth) / Math.max(event.timeStamp - startedAt, 1);
      const shouldGoBack = event.type === 'touchend' && (progress > 0.5 || speed > FAST_PX_PER_MS);
      for (const animation of animations) {
        animation.playbackRate = shouldGoBack ? 2 : -2;
        animation.play();
      }
      await waitForAnimations(animations).catch(() => {});
      swipe = undefined;
      // If the URL has changed since the swipe started, going back would leave the new page.
      if (!shouldGoBack || isCancelled || location.pathname !== path) return resetPages(animations);
      finishSwipe.current = () => resetPages(animations);
      void navigateBack();
    };

    area.addEventListener('touchstart', start, { passive: true });
    area.addEventListener('touchmove', move, { passive: false });
    area.addEventListener('touchend', end);
    area.addEventListener('touchcancel', end);
    return () => {
      area.removeEventListener('touchstart', start);
      area.removeEventListener('touchmove', move);
      area.removeEventListener('touchend', end);
      area.removeEventListener('touchcancel', end);
      // Another page or a dialog has opened, so cancel the swipe.
      isCancelled = true;
      if (swipe?.animations && !swipe.released) resetPages(swipe.animations);
    };
  }, [container, enabled, findPage, current, previous]);

  return useCallback(() => {
    const finish = finishSwipe.current;
    finishSwipe.current = null;
    finish?.();
    return finish !== null;
  }, []);
}
