/*
 * Checks where an attacker stops, with and without room beside the target.
 */
import { expect, it } from 'vitest';
import { approachOffset } from './approach';

/**
 * At a height of 100, the vertical distance is 70. In the third case, the attacker would end at
 * 200 - 285 = -85, off the screen, so y becomes -400 + 70 = -330.
 */
const card = (left: number, top: number) => ({ left, right: left + 90, top, height: 100 });
const screenWidth = 390;

it.each([
  ['on its left', card(200, 500), card(100, 100), { mirrored: false, top: false }, { x: -190, y: -400 }],
  ['on its right', card(200, 500), card(100, 100), { mirrored: true, top: false }, { x: -10, y: -400 }],
  [
    'below it if there is no room beside it',
    card(200, 500),
    card(5, 100),
    { mirrored: false, top: false },
    { x: -195, y: -330 },
  ],
  [
    'above it if there is no room beside it',
    card(200, 100),
    card(295, 500),
    { mirrored: true, top: true },
    { x: 95, y: 330 },
  ],
])('moves the attacker next to the target: %s', (_, from, to, layout, offset) =>
  expect(approachOffset(from, to, { ...layout, screenWidth })).toEqual(offset),
);
