import { expect, it } from 'vitest';
import { approachOffset } from './approach';

const card = (left: number, top: number) => ({ left, right: left + 90, top, height: 100 });
const screen = 390;

it.each([
  ['from the left', card(200, 500), card(100, 100), { mirrored: false, top: false }, { x: -190, y: -400 }],
  ['from the right', card(200, 500), card(100, 100), { mirrored: true, top: false }, { x: -10, y: -400 }],
  [
    'from below if there is no room beside it',
    card(200, 500),
    card(5, 100),
    { mirrored: false, top: false },
    { x: -195, y: -330 },
  ],
  [
    'from above if there is no room beside it',
    card(200, 100),
    card(295, 500),
    { mirrored: true, top: true },
    { x: 95, y: 330 },
  ],
])('approaches the target %s', (_, from, to, way, offset) =>
  expect(approachOffset(from, to, { ...way, screen })).toEqual(offset),
);
