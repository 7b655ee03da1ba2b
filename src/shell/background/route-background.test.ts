/*
 * Checks which image, position and vignette `routeBackground` selects for a path and its query.
 * The rows cover tabs, nested pages, and pages that have no picture of their own.
 */
import { expect, it } from 'vitest';
import { routeBackground } from './route-background';

// The columns are path, query, image name, position, and the beginning of the vignette. `ui` is
// the plain background.
it.each([
  ['/game/tabs/home', '', 'home', 'center', 'linear'],
  ['/game/tabs/hero/details', '', 'ui', 'center', 'none'],
  ['/game/tabs/hero', '', 'hero', 'center 25%', 'radial'],
  ['/game/tabs/guild', '', 'guild', 'center', 'radial-gradient(ellipse at center,'],
  ['/game/tabs/guild/boss', '', 'guild-hall', 'center 25%', 'radial-gradient(ellipse at center 25%'],
  ['/game/tabs/social', '', 'ui', 'center', 'none'],
  ['/game/tabs/social', '?tab=mail', 'mail', 'center 25%', 'radial'],
  ['/game/tabs/social', '?tab=friends', 'contact', 'center 25%', 'radial'],
  ['/game/tabs/character', '?tab=mount', 'mount', 'center 25%', 'radial'],
  ['/game/tabs/character', '?tab=gear', 'ui', 'center', 'none'],
  ['/game/tabs/bag/forge', '', 'bag', 'center 25%', 'radial'],
  ['/game/tabs/world-boss/history', '', 'world-boss', 'center 25%', 'radial'],
  ['/game/tabs/lineup', '', 'ui', 'center', 'none'],
])('%s%s has the background %s', (path, search, image, position, vignette) => {
  const background = routeBackground(path, search);
  expect(background).toMatchObject({ image: `/assets/image/bg-${image}.webp`, position });
  // Comparing the beginning is enough to tell the gradients apart, and the exact colours can
  // change without breaking the test.
  expect(background.vignette.startsWith(vignette)).toBe(true);
});
