import { useInsertionEffect } from 'react';
import { useConfig } from '@/core/local-config';
import { pathMatches, ROUTES } from '@/core/routes';
import { setScenicBackground } from './orientation';
import { cssUrl, ROCK_BACKGROUND, routeBackground } from './route-background';

/** Pictures that can be shown at once. */
const arrived = new Set<string>();

/** Calls back at once or as soon as the picture is there, also when it is lost. Returns how to give it up. */
function whenArrived(image: string, show: () => void) {
  // Nothing could stay until the first one is there.
  if (!arrived.size || arrived.has(image)) {
    arrived.add(image);
    return show();
  }
  const picture = new Image();
  picture.onload = picture.onerror = () => {
    arrived.add(image);
    show();
  };
  picture.src = image;
  return () => {
    picture.onload = picture.onerror = null;
  };
}

/**
 * Puts the picture of an address behind the whole application; the stylesheet draws it. The one before stays until then,
 * or the player would look into the dark.
 */
export function useRouteBackground(path: string, search: string) {
  const { darkMode, homeBrightness } = useConfig().config.ui;
  useInsertionEffect(() => {
    const { image, position, vignette } = darkMode ? ROCK_BACKGROUND : routeBackground(path, search);
    const dimmed = !darkMode && pathMatches(path, ROUTES.TAB_HOME);
    return whenArrived(image, () => {
      setScenicBackground(!darkMode);
      const { style } = document.documentElement;
      style.setProperty('--app-bg-image', cssUrl(image));
      style.setProperty('--app-bg-position', position);
      style.setProperty('--app-bg-vignette', vignette);
      style.setProperty('--app-bg-brightness', String(dimmed ? homeBrightness / 100 : 1));
    });
  }, [path, search, darkMode, homeBrightness]);
}
