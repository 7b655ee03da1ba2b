import { expect, it } from 'vitest';
import { HOME_BUILDINGS, homeBuildingPosition, isTownWhole } from './buildings';

it.each([
  ['tower', 1000, 1000, 75.7, 9.3],
  ['tower', 390, 844, 75.7, 31.2],
  ['treasure', 390, 844, 33.7, 78.65],
  // Slimmer than the picture: that is cut at the sides instead.
  ['tower', 360, 1656, 101.4, 32.3],
])('finds the %s in a box of %i x %i', (id, width, height, left, top) => {
  const place = homeBuildingPosition(
    HOME_BUILDINGS.find((spot) => spot.id === id)!,
    { width, height },
  );
  expect([place.left, place.top]).toEqual([expect.closeTo(left, 1), expect.closeTo(top, 1)]);
});

it.each([
  [360, 640, true],
  [390, 844, true],
  [576, 900, true],
  [820, 1180, true],
  // A laptop, whose middle column is wider than the town is for its height; a phone that lies on its side.
  [546, 650, false],
  [844, 390, false],
])('says whether all signs are in a box of %i x %i', (width, height, whole) => {
  expect(isTownWhole({ width, height })).toBe(whole);
});
