import { ROUTES } from '@/core/routes';
import { FeatureType } from '@/proto-enums';

/** The size of the town's image. All positions in this file use the same units. */
const HOME_REFERENCE_SIZE = { width: 1000, height: 2300 };

export interface HomeBuildingSpot {
  id: string;
  feature: FeatureType;
  /** Position (x, y) of the center of the building's sign, in an image of `HOME_REFERENCE_SIZE`. */
  px: number;
  py: number;
  /** The part of the town's image that shows the building. */
  buildingArea: Area;
  /** A page that opens instead of the feature's own page. */
  route?: string;
}

type Area = readonly [left: number, top: number, right: number, bottom: number];

const spot = (
  id: string,
  feature: FeatureType,
  px: number,
  py: number,
  buildingArea: Area,
  route?: string,
): HomeBuildingSpot => ({ id, feature, px, py, buildingArea, route });

/** The buildings in the town's image, roughly from top to bottom. The Tab key moves the focus in this order. */
export const HOME_BUILDINGS = [
  spot('expedition', FeatureType.expedition, 280, 619, [205, 370, 385, 620]),
  spot('world-boss', FeatureType.worldBoss, 537, 589, [400, 300, 685, 590]),
  spot('tower', FeatureType.tower, 757, 743, [690, 270, 830, 750]),
  spot('adventure', FeatureType.adventure, 493, 850, [400, 690, 620, 850]),
  spot('bounty', FeatureType.bounty, 177, 1080, [95, 915, 280, 1095]),
  spot('altar', FeatureType.summonHero, 488, 1075, [400, 930, 585, 1095], `${ROUTES.TABS_SUMMON}?tab=normal`),
  spot('arena', FeatureType.arena, 803, 1027, [685, 880, 935, 1045]),
  spot('auction', FeatureType.auction, 795, 1299, [700, 1100, 895, 1320]),
  spot('trial', FeatureType.trial, 468, 1391, [395, 1150, 545, 1400]),
  spot('store', FeatureType.store, 768, 1496, [675, 1340, 885, 1505]),
  spot('guild', FeatureType.guild, 257, 1587, [80, 1270, 370, 1600]),
  spot('travel', FeatureType.travel, 528, 1589, [470, 1440, 610, 1600]),
  spot('treasure', FeatureType.treasure, 337, 1770, [260, 1655, 415, 1790]),
  spot('solitary', FeatureType.solitary, 693, 1770, [625, 1645, 775, 1790]),
];

export interface Size {
  width: number;
  height: number;
}

/** Returns the scale at which an image of `HOME_REFERENCE_SIZE` fills the whole box. */
export const scaleToFill = ({ width, height }: Size) =>
  Math.max(width / HOME_REFERENCE_SIZE.width, height / HOME_REFERENCE_SIZE.height);

/** Returns the position of a building's sign in percent of the box. The town's image is centered and fills the box. */
export function homeBuildingPosition({ px, py }: Pick<HomeBuildingSpot, 'px' | 'py'>, box: Size) {
  const scale = scaleToFill(box);
  const place = (at: number, side: keyof Size) =>
    (((at - HOME_REFERENCE_SIZE[side] / 2) * scale) / box[side] + 0.5) * 100;
  return { left: place(px, 'width'), top: place(py, 'height') };
}

export interface Box extends Size {
  left: number;
  top: number;
}

/** Space in px for the page header above the town, at the default text size. */
const HEAD_PX = 88;
/** Space in px for the tabs below the town, at the default text size. */
const FOOT_PX = 88;
/** In a narrower town, the signs would overlap. */
const MIN_WIDTH_PX = 270;
/**
 * The part of the town's image that must be visible. It starts at the head of the painted world boss and ends at the
 * lowest building signs.
 */
const [VISIBLE_TOP, VISIBLE_BOTTOM] = [430, 1770];

/** Whether the signs of all buildings are visible between the top bar and the bottom tabs. */
function showsAllSigns(box: Size, textScale: number) {
  const heights = HOME_BUILDINGS.map((spot) => (homeBuildingPosition(spot, box).top / 100) * box.height);
  const [head, foot] = [(HEAD_PX + 12) * textScale, (FOOT_PX - 16) * textScale];
  return Math.min(...heights) > head && Math.max(...heights) < box.height - foot;
}

interface TownOptions {
  /** The menu's width in px, and whether it is on the left. */
  menu?: { width: number; left?: boolean };
  textScale?: number;
}

/**
 * Returns the position and size of the town's image:
 * - Without a menu, the image fills the whole box. If that would hide the sign of a building, the image is smaller.
 * - With a menu, the image is next to the menu. If there isn't enough space, the menu covers a part of the image.
 * Returns undefined if the signs would overlap.
 */
export function townBox(box: Box, { menu = { width: 0 }, textScale = 1 }: TownOptions = {}): Box | undefined {
  const minWidth = MIN_WIDTH_PX * textScale;
  if (!menu.width && box.width >= minWidth && showsAllSigns(box, textScale)) return box;
  const [head, foot] = [HEAD_PX * textScale, FOOT_PX * textScale];
  const free = { width: box.width - menu.width, height: box.height - head - foot };
  const scale = Math.min(
    free.width / HOME_REFERENCE_SIZE.width,
    free.height / (VISIBLE_BOTTOM - VISIBLE_TOP),
  );
  const width = HOME_REFERENCE_SIZE.width * scale;
  if (width < minWidth) return menu.width ? townBox(box, { textScale }) : undefined;
  return {
    left: box.left + (menu.left ? menu.width : 0) + (free.width - width) / 2,
    top: box.top + head + free.height / 2 - ((VISIBLE_TOP + VISIBLE_BOTTOM) / 2) * scale,
    width,
    height: HOME_REFERENCE_SIZE.height * scale,
  };
}
