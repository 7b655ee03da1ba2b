/*
 * Checks that a dragged menu stays inside its page.
 */
import { expect, it } from 'vitest';
import { clampFabPosition } from './use-draggable-fab';

const MENU = { width: 40, height: 400 };

// The second case ends at left 390 - 40 = 350. In the third, the page is smaller than the menu, so
// both limits would be negative and become 0.
it.each([
  [
    { left: 100, top: 50 },
    { width: 390, height: 780 },
    { left: 100, top: 50 },
  ],
  [
    { left: 380, top: -20 },
    { width: 390, height: 780 },
    { left: 350, top: 0 },
  ],
  [
    { left: 20, top: 90 },
    { width: 30, height: 300 },
    { left: 0, top: 0 },
  ],
])('a menu that is dragged to %j in a page of %j ends at %j', (wanted, page, place) =>
  expect(clampFabPosition(wanted, MENU, page)).toEqual(place),
);
