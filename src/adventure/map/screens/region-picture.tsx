/*
 * Shows the campaign picture of a region, or nothing if it has none.
 */
import { loadSprite } from '@/kit/sprites';
import { toRegionId } from '../map-ids';

/** Pictures of the campaign that are also used for regions. */
const PICTURES: Readonly<Record<number, string>> = {
  [toRegionId(56)]: 'map-1001',
  [toRegionId(57)]: 'map-1002',
};

/**
 * `MapGround` uses this to leave out its drawn land where `MapPane` shows a picture.
 */
export const hasCampaignPicture = (regionId: number | null) => !!PICTURES[regionId ?? 0];

export function RegionPicture({ regionId, className }: { regionId: number | null; className: string }) {
  const picture = PICTURES[regionId ?? 0];
  if (!picture) return null;
  // Not awaited: the element renders at once.
  void loadSprite(picture);
  return <i aria-hidden className={`sprite ${picture} ${className}`} />;
}
