import { useInsertionEffect } from 'react';
import { useConfig } from '@/core/local-config';
import { pathMatches, ROUTES } from '@/core/routes';
import type { PageMove } from '@/page/page-history';
import { fadeAway, isSeen } from '@/page/page-transition';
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

/** Changes the picture with its place, light and shade. The one before may fade away over it. */
function showBackground(background: Readonly<Record<string, string>>, fades: boolean) {
  const { style } = document.documentElement;
  const names = Object.keys(background);
  if (fades && names.some((name) => style.getPropertyValue(name) !== background[name])) {
    const leaving = document.createElement('div');
    leaving.className = 'app-bg-leaving';
    for (const name of names) leaving.style.setProperty(name, style.getPropertyValue(name));
    // Under one that still fades.
    document.body.prepend(leaving);
    fadeAway(leaving);
  }
  for (const name of names) style.setProperty(name, background[name]!);
}

/**
 * Puts the picture of an address behind the whole application; the stylesheet draws it. The one before stays until then,
 * or the player would look into the dark.
 */
export function useRouteBackground(path: string, search: string, move: PageMove = 'none') {
  const { animation, ui } = useConfig().config;
  const { darkMode, homeBrightness } = ui;
  const fades = isSeen(move, animation.page);
  useInsertionEffect(() => {
    const { image, position, vignette } = darkMode ? ROCK_BACKGROUND : routeBackground(path, search);
    const dimmed = !darkMode && pathMatches(path, ROUTES.TAB_HOME);
    return whenArrived(image, () => {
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
