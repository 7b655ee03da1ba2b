import { expect, it } from 'vitest';
import { FEATURE_TYPE_LIST, FeatureType } from '@/proto-enums';
import { HOME_BUILDINGS, homeBuildingPosition, townBox } from './buildings';
import { HOME_FAB_FEATURES, HOME_GRID_FEATURES, HOME_ISLAND_FEATURES } from './home-features';

it.each([
  ['tower', 1000, 1000, 75.7, 9.3],
  ['tower', 390, 844, 75.7, 31.2],
  ['treasure', 390, 844, 33.7, 78.65],
  // This box is narrower than the image, so the sides of the image are cut off.
  ['tower', 360, 1656, 101.4, 32.3],
])('finds the %s in a box of %i x %i', (id, width, height, left, top) => {
  const place = homeBuildingPosition(
    HOME_BUILDINGS.find((spot) => spot.id === id)!,
    { width, height },
  );
  expect([place.left, place.top]).toEqual([expect.closeTo(left, 1), expect.closeTo(top, 1)]);
});

it.each<[width: number, height: number, menu: number, townWidth?: number, textScale?: number]>([
  // On a phone and on a tablet, the town fills the box.
  [360, 640, 0, 360],
  [820, 1180, 0, 820],
  // These boxes are too wide for the town, so there is space at its sides.
  [512, 720, 0, 406],
  [768, 1080, 0, 675],
  [800, 900, 0, 540],
  // A menu beside the town needs 80 px of the width: 390 - 80 = 310.
  [390, 844, 80, 310],
  // A phone in landscape orientation is not tall enough for the town.
  [844, 390, 0, undefined],
  // Larger text needs larger signs and bars.
  [557, 900, 0, 475, 1.5],
  [557, 768, 0, undefined, 1.5],
  [390, 844, 0, undefined, 1.6],
])(
  'in a box of %i x %i with a menu of %i px, the town has a width of %s',
  (width, height, menu, townWidth, textScale = 1) => {
    const box = { left: 0, top: 0, width, height };
    const town = townBox(box, { menu: { width: menu }, textScale });
    expect(town && Math.round(town.width)).toBe(townWidth);
    if (!town) return;
    for (const spot of HOME_BUILDINGS) {
      const y = town.top + (homeBuildingPosition(spot, town).top / 100) * town.height;
      expect(y).toBeGreaterThan(99);
      expect(y).toBeLessThan(height - 71);
    }
    expect(town.left + town.width).toBeLessThanOrEqual(width - menu);
  },
);

it('the menu covers the town if there is not enough space next to it', () => {
  const box = { left: 0, top: 0, width: 320, height: 568 };
  expect(townBox(box, { menu: { width: 86 } })).toBe(box);
});

// Features without a button in the town. The bottom tabs and the arena open them.
const ELSEWHERE = [FeatureType.heroManagement, FeatureType.campaign, FeatureType.teamArena];

it.each([
  ['with pictures', [...HOME_BUILDINGS.map(({ feature }) => feature), ...HOME_FAB_FEATURES]],
  ['without pictures', [...HOME_GRID_FEATURES, ...HOME_ISLAND_FEATURES]],
])('has one button for each feature in the layout %s', (_, features) => {
  const byNumber = (a: number, b: number) => a - b;
  expect([...features, ...ELSEWHERE].sort(byNumber)).toEqual(FEATURE_TYPE_LIST.toSorted(byNumber));
});
