import { FeatureType } from '@/proto-enums';
import { ROUTES } from '@/core/routes';

/** Units of the places below, across the whole picture. */
const HOME_REFERENCE_SIZE = { width: 1000, height: 2300 };
const HOME_PICTURE_SIZE = { width: 720, height: 1656 };

export interface HomeBuildingSpot {
  id: string;
  feature: FeatureType;
  px: number;
  py: number;
  /** In place of the feature's own page. */
  route?: string;
}

const spot = (
  id: string,
  feature: FeatureType,
  px: number,
  py: number,
  route?: string,
): HomeBuildingSpot => ({
  id,
  feature,
  px,
  py,
  route,
});

/** Where the buildings stand in the picture of the home town. */
export const HOME_BUILDINGS = [
  spot('tower', FeatureType.tower, 757, 743),
  spot('expedition', FeatureType.expedition, 280, 619),
  spot('arena', FeatureType.arena, 803, 1027),
  spot('bounty', FeatureType.bounty, 177, 1080),
  spot('altar', FeatureType.summonHero, 488, 1075, `${ROUTES.TABS_SUMMON}?tab=normal`),
  spot('guild', FeatureType.guild, 257, 1587),
  spot('world-boss', FeatureType.worldBoss, 537, 589),
  spot('trial', FeatureType.trial, 468, 1391),
  spot('adventure', FeatureType.adventure, 493, 850),
  spot('travel', FeatureType.travel, 528, 1589),
  spot('store', FeatureType.store, 768, 1496),
  spot('auction', FeatureType.auction, 795, 1299),
  spot('solitary', FeatureType.solitary, 693, 1770),
  spot('treasure', FeatureType.treasure, 337, 1770),
];

export interface Size {
  width: number;
  height: number;
}

/** Place of a spot in a box that the picture covers, centred; in per cent. */
export function homeBuildingPosition({ px, py }: Pick<HomeBuildingSpot, 'px' | 'py'>, box: Size) {
  // Fitted by width, unless the box is slimmer than the picture.
  const scale = Math.max(box.width / HOME_PICTURE_SIZE.width, box.height / HOME_PICTURE_SIZE.height);
  const place = (at: number, side: keyof Size) => {
    const length = HOME_PICTURE_SIZE[side] * scale;
    const start = (box[side] - length) / 2;
    return ((start + (at / HOME_REFERENCE_SIZE[side]) * length) / box[side]) * 100;
  };
  return { left: place(px, 'width'), top: place(py, 'height') };
}

/** What the player's bar and the tabs take, and half a sign. */
const TOP_PX = 100;
const BOTTOM_PX = 72;

/** Whether all signs can be seen and tapped; in a low window the picture shows only its middle. */
export function isTownWhole(box: Size) {
  const heights = HOME_BUILDINGS.map((spot) => (homeBuildingPosition(spot, box).top / 100) * box.height);
  return Math.min(...heights) >= TOP_PX && Math.max(...heights) <= box.height - BOTTOM_PX;
}
