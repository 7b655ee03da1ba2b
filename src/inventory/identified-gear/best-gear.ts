import { GEAR_TYPE_LIST, type GearType } from '@/proto-enums';
import type { IdentifiedGear } from './identified-gear';
import { identifiedSorter } from './identified-gear-rules';

/** Returns the best gear for each slot. Gear above the given level is only considered if it is already worn. */
export const autoSelectIdentified = (
  gears: readonly IdentifiedGear[],
  level: number,
  wornIn: (slot: GearType) => string | null,
) =>
  GEAR_TYPE_LIST.flatMap((slot) => {
    const worn = wornIn(slot);
    const fitting = gears.filter((gear) => gear.slot === slot && (gear.level <= level || gear.id === worn));
    return fitting.sort(identifiedSorter)[0]?.id ?? worn ?? [];
  });
