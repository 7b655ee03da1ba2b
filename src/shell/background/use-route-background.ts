import { useInsertionEffect } from 'react';
import { useConfig } from '@/core/local-config';
import { pathMatches, ROUTES } from '@/core/routes';
import type { PageMove } from '@/page/page-history';
import { fadeOutAndRemove, isAnimated } from '@/page/page-transition';
import { setScenicBackground } from './orientation';
import { cssUrl, ROCK_BACKGROUND, routeBackground } from './route-background';

/** Images that have loaded or failed to load. */
const loadedImages = new Set<string>();

/** Calls `show` when the image has loaded or failed to load. Returns a function that cancels the call. */
function whenImageLoaded(image: string, show: () => void) {
  // Don't wait for the first image, because there is no previous background to keep.
  if (!loadedImages.size || loadedImages.has(image)) {
    loadedImages.add(image);
    return show();
  }
  const img = new Image();
  img.onload = img.onerror = () => {
    loadedImages.add(image);
    show();
  };
  img.src = image;
  return () => {
    img.onload = img.onerror = null;
  };
}

/** Shows a new background. If `fades` is true, the previous one fades out above it. */
function showBackground(background: Readonly<Record<string, string>>, fades: boolean) {
  const { style } = document.documentElement;
  const names = Object.keys(background);
  if (fades && names.some((name) => style.getPropertyValue(name) !== background[name])) {
    const leaving = document.createElement('div');
    leaving.className = 'app-bg-leaving';
    for (const name of names) leaving.style.setProperty(name, style.getPropertyValue(name));
    // Backgrounds that are already fading out must stay above this one.
    document.body.prepend(leaving);
    fadeOutAndRemove(leaving);
  }
  for (const name of names) style.setProperty(name, background[name]!);
}

/** Shows the background of a route. The previous background stays until the new image has loaded. */
export function useRouteBackground(path: string, search: string, move: PageMove = 'none') {
  const { animation, ui } = useConfig().config;
  const { darkMode, homeBrightness } = ui;
  const fades = isAnimated(move, animation.page);
  useInsertionEffect(() => {
    const { image, position, vignette } = darkMode ? ROCK_BACKGROUND : routeBackground(path, search);
    const dimmed = !darkMode && pathMatches(path, ROUTES.TAB_HOME);
    return whenImageLoaded(image, () => {
      setScenicBackground(!darkMode);
      showBackground(
        {
          '--app-bg-image': cssUrl(image),
          '--app-bg-position': position,
          '--app-bg-vignette': vignette,
          '--app-bg-brightness': String(dimmed ? homeBrightness / 100 : 1),
        },
        fades,
      );
    });
  }, [path, search, darkMode, homeBrightness, fades]);
}
