import { useInsertionEffect } from 'react';
import { useConfig } from '@/core/local-config';
import { pathMatches, ROUTES } from '@/core/routes';
import { setScenicBackground } from './orientation';
import { cssUrl, ROCK_BACKGROUND, routeBackground } from './route-background';

/** Puts the picture of an address behind the whole application; the stylesheet draws it. */
export function useRouteBackground(path: string, search: string) {
  const { darkMode, homeBrightness } = useConfig().config.ui;
  useInsertionEffect(() => {
    const { image, position, vignette } = darkMode ? ROCK_BACKGROUND : routeBackground(path, search);
    const dimmed = !darkMode && pathMatches(path, ROUTES.TAB_HOME);
    setScenicBackground(!darkMode);
    const { style } = document.documentElement;
    style.setProperty('--app-bg-image', cssUrl(image));
    style.setProperty('--app-bg-position', position);
    style.setProperty('--app-bg-vignette', vignette);
    style.setProperty('--app-bg-brightness', String(dimmed ? homeBrightness / 100 : 1));
  }, [path, search, darkMode, homeBrightness]);
}
