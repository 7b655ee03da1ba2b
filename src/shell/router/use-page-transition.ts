import { useSyncExternalStore } from 'react';
import { backButtonRegistry } from '@/kit/back-button';
import { platformName } from '@/platform/native';
import { type PageAnimation, useConfig } from '../local-config';
import { fadePageTransition, slidePageTransition } from './page-transition';

const isIosDevice = platformName === 'ios' || /iPhone|iPad|iPod/.test(globalThis.navigator?.userAgent ?? '');

/** Pages slide, as people with such a phone expect it, instead of fading. */
export const usesIosTransition = (setting: PageAnimation) =>
  setting === 'ios' || (setting === 'auto' && isIosDevice);

const subscribeToOverlays = (listener: () => void) => backButtonRegistry.subscribe(listener);
const hasOpenOverlay = () => backButtonRegistry.hasOpenOverlay;

/** What a router outlet takes from the page animation setting. */
export function usePageTransition() {
  const setting = useConfig().config.animation.page;
  const overlayOpen = useSyncExternalStore(subscribeToOverlays, hasOpenOverlay);
  const slides = usesIosTransition(setting);
  return {
    animated: setting !== 'off',
    animation: slides ? slidePageTransition : fadePageTransition,
    /** A swipe would move the page under an open dialog. */
    swipeGesture: slides && !overlayOpen,
  };
}
