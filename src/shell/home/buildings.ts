import { FeatureType } from '@/proto-enums';
import { ROUTES } from '@/core/routes';

/** Units of the places below, across the whole picture. */
const HOME_REFERENCE_SIZE = { width: 1000, height: 2300 };

export interface HomeBuildingSpot {
  id: string;
  feature: FeatureType;
  px: number;
  py: number;
  /** What is painted there, in the same units. */
  ground: Ground;
  /** In place of the feature's own page. */
  route?: string;
}

type Ground = readonly [left: number, top: number, right: number, bottom: number];

const spot = (
  id: string,
  feature: FeatureType,
  px: number,
  py: number,
  ground: Ground,
  route?: string,
): HomeBuildingSpot => ({ id, feature, px, py, ground, route });

/** Where the buildings stand in the picture of the home town. */
export const HOME_BUILDINGS = [
  spot('tower', FeatureType.tower, 757, 743, [690, 270, 830, 750]),
  spot('expedition', FeatureType.expedition, 280, 619, [205, 370, 385, 620]),
  spot('arena', FeatureType.arena, 803, 1027, [685, 880, 935, 1045]),
  spot('bounty', FeatureType.bounty, 177, 1080, [95, 915, 280, 1095]),
  spot('altar', FeatureType.summonHero, 488, 1075, [400, 930, 585, 1095], `${ROUTES.TABS_SUMMON}?tab=normal`),
  spot('guild', FeatureType.guild, 257, 1587, [80, 1270, 370, 1600]),
  spot('world-boss', FeatureType.worldBoss, 537, 589, [400, 300, 685, 590]),
  spot('trial', FeatureType.trial, 468, 1391, [395, 1150, 545, 1400]),
  spot('adventure', FeatureType.adventure, 493, 850, [400, 690, 620, 850]),
  spot('travel', FeatureType.travel, 528, 1589, [470, 1440, 610, 1600]),
  spot('store', FeatureType.store, 768, 1496, [675, 1340, 885, 1505]),
  spot('auction', FeatureType.auction, 795, 1299, [700, 1100, 895, 1320]),
  spot('solitary', FeatureType.solitary, 693, 1770, [625, 1645, 775, 1790]),
  spot('treasure', FeatureType.treasure, 337, 1770, [260, 1655, 415, 1790]),
];

export interface Size {
  width: number;
  height: number;
}

/** Pixels to a unit where the picture covers a box: fitted by width, unless the box is slimmer than the picture. */
export const townUnit = ({ width, height }: Size) =>
  Math.max(width / HOME_REFERENCE_SIZE.width, height / HOME_REFERENCE_SIZE.height);

/** Place of a spot in a box that the picture covers, centred; in per cent. */
export function homeBuildingPosition({ px, py }: Pick<HomeBuildingSpot, 'px' | 'py'>, box: Size) {
  const unit = townUnit(box);
  const place = (at: number, side: keyof Size) =>
    (((at - HOME_REFERENCE_SIZE[side] / 2) * unit) / box[side] + 0.5) * 100;
  return { left: place(px, 'width'), top: place(py, 'height') };
}

export interface Box extends Size {
  left: number;
  top: number;
}

/** What the player's bar and the tabs take, and half a sign. */
const TOP_PX = 100;
const BOTTOM_PX = 72;
/** In a smaller town the signs would cover one another. */
const MIN_WIDTH_PX = 270;

const PLACES = HOME_BUILDINGS.map(({ py }) => py - HOME_REFERENCE_SIZE.height / 2);
const [HIGHEST, LOWEST] = [Math.min(...PLACES), Math.max(...PLACES)];

/**
 * The part of a box in which the whole town can be seen and tapped: all of it, unless the box is too low or a menu
 * takes some of its width. Undefined where the town would be too small.
 */
export function townBox(box: Box, menu: { width: number; left?: boolean } = { width: 0 }): Box | undefined {
  const middle = box.height / 2;
  const free = box.width - menu.width;
  const unit = Math.min(
    free / HOME_REFERENCE_SIZE.width,
    (middle - TOP_PX) / -HIGHEST,
    (middle - BOTTOM_PX) / LOWEST,
  );
  const width = unit * HOME_REFERENCE_SIZE.width;
  if (width < MIN_WIDTH_PX) return undefined;
  if (width >= box.width) return box;
  const height = Math.min(box.height, unit * HOME_REFERENCE_SIZE.height);
  return {
    left: box.left + (menu.left ? menu.width : 0) + (free - width) / 2,
    top: box.top + (box.height - height) / 2,
    width,
    height,
  };
}
