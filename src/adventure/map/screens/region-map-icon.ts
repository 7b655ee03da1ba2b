import { toRegionId } from '../map-ids';

/** Pictures of the lands through which the first campaigns lead; they are numbered as campaign areas. */
const REGION_PICTURES: Readonly<Record<number, string>> = {
  [toRegionId(56)]: 'map-1001',
  [toRegionId(57)]: 'map-1002',
};

export const regionMapIcon = (regionId: number | null) => REGION_PICTURES[regionId ?? 0] ?? null;
