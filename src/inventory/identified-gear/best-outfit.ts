import { GEAR_TYPE_LIST, type GearType } from '@/proto-enums';
import type { IdentifiedGear } from './identified-gear';
import { identifiedSorter } from './identified-gear-rules';

interface OtherStock {
  /** The id of the best mount that the player owns. */
  bestMount(): string | null;
  /** The best trinket, the worn one included; by configuration ids. */
  bestTrinket(worn: number | null): number | null;
}

let stock: OtherStock = { bestMount: () => null, bestTrinket: (worn) => worn };
/** Mounts and trinkets enter themselves when their modules load. */
export const registerOutfitStock = (entered: Partial<OtherStock>) => {
  stock = { ...stock, ...entered };
};
export const outfitStock = () => stock;

/**
 * For each slot the best piece that a player of the level can wear. What is worn counts at any level, and stays
 * where nothing is known to be better.
 */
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
