/*
 * Checks the positions and sizes of battle effects, the duration of popups and the spacing between
 * popups on one card. The geometry tests combine real sprite configs with simple square cards, so
 * the expected numbers can be worked out by hand. The popup tests run on fake timers, which are
 * installed before each test and removed after it.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { resolve } from '@/core/container';
import { fallGeometry, pillarGeometry, prefabPlacement, rayGeometry, travelGeometry } from './geometry';
import { POPUP_MOTIONS } from './popup-motions';
import { reservePopupPlace } from './popup-places';
import { VfxSpriteConfig } from './vfx-sprites';
import { VfxType } from './vfx-type';

const sprite = (name: keyof typeof VfxType) => resolve(VfxSpriteConfig).cfg(VfxType[name]);
/**
 * Cards are square, and 80 px is the width at which the scale is 1.
 */
const card = (left: number, top: number, width = 80) => ({ left, top, width, height: width });

it('scales sprites and their paths with the size of the cards', () => {
  // The card's center is (80, 480) and its scale 160 / 80 = 2, so the fall starts 2 * 300 px
  // higher, at -120.
  expect(fallGeometry(sprite('trailFire2'), card(0, 400, 160))).toEqual({
    from: { x: 80, y: -120 },
    to: { x: 80, y: 480 },
    angle: 90,
    scale: 2,
  });
  // The scale comes from the average card width: (80 + 120) / 2 / 80 = 1.25. Both centers are at y
  // = 40, so the flight is horizontal and the next check needs only x.
  const flight = travelGeometry(sprite('travelGoldArrow'), card(0, 0), card(300, -20, 120));
  expect(flight.scale).toBe(1.25);
  // The target's center is at x = 360. The arrow stops short of it by its unscaled width of 191
  // px, divided by 3.5.
  expect(360 - flight.to.x).toBeCloseTo(191 / 3.5);
  expect(rayGeometry(sprite('rayThunder1'), card(0, 0), card(0, 682))).toMatchObject({
    length: 682,
    angle: 90,
    lengthScale: 2,
  });
  // The card's center is at y = 440, and the foot of the pillar is 68 px below it, at 508.
  const { start, length } = pillarGeometry(sprite('rayGold2'), card(0, 400));
  expect([start.y + length, length]).toEqual([508, 300]);
});

// Flipping mirrors the horizontal offset only, while a card at the top reverses the angle.
it.each([
  ['meleeGoldEdge', { top: false, flip: true }, { x: 80, y: -20, angle: 0 }],
  ['meleeGoldEdge', { top: false, flip: false }, { x: -80, y: -20, angle: 0 }],
  ['hitGreen2', { top: true, flip: false }, { angle: -90 }],
  ['hitGreen2', { top: false, flip: false }, { angle: 90 }],
] as const)('places %s on a card with %j', (name, side, placed) => {
  expect(prefabPlacement(sprite(name), card(0, 0), side)).toMatchObject(placed);
});

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

// In the "text" row, 450 ms stay the same at any speed, and the other parts are divided by it.
it.each([
  ['dmg', 1, 1500],
  ['critDmg', 2, 335],
  ['heal', 1, 670],
  ['text', 3, 300 / 3 + 450 + 200 / 3 + 800 / 3],
] as const)('a popup "%s" at speed %i lasts %i ms', async (kind, speed, duration) => {
  const startedAt = Date.now();
  // Timers ignore fractions of a millisecond, so the popup can end slightly early.
  const least = duration - 4;
  let endedAt = 0;
  // This promise never resolves, so a popup must end through its own timers instead of waiting for
  // the animation.
  const animate = () => new Promise<void>(() => {});
  void POPUP_MOTIONS[kind]
    .run({ animate, speed: () => speed, width: 100, height: 100, reservePlace() {}, random: () => 0.5 })
    .then(() => (endedAt = Date.now()));
  await vi.advanceTimersByTimeAsync(5000);
  // If the popup never ends, `endedAt` stays 0 and this check fails.
  expect(endedAt - startedAt).toBeGreaterThan(least);
  expect(endedAt - startedAt).toBeLessThan(duration + 4);
});

it.each([
  ['number', 'above', [-30, -60, -25, -40], 40],
  ['word', 'below', [30, 50, -5], 22],
] as const)('the newest %s keeps its place, and older ones move %s it', (zone, _, rests, line) => {
  const card = {} as Element;
  const shown = rests.map((y) => {
    const box = { isConnected: true, style: { transform: '' } };
    reservePopupPlace(card, box as never, zone, y);
    return { y, box };
  });
  // The final place is the resting position plus the shift in the transform. An empty transform
  // counts as no shift.
  const places = shown.map(({ y, box }) => y + Number(/-?\d+/.exec(box.style.transform)?.[0] ?? 0));
  expect(places.at(-1)).toBe(rests.at(-1));
  // Older numbers are above newer ones, so y grows along the list. Older words are below, so the
  // sign is turned to make the expected gaps positive in both cases.
  const gaps = places.slice(1).map((place, index) => (place - places[index]!) * (zone === 'number' ? 1 : -1));
  expect(Math.min(...gaps)).toBeGreaterThanOrEqual(line);
});
