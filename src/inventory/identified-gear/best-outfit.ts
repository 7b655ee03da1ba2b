import { GEAR_TYPE_LIST } from '@/proto-enums';
import { isDefined } from '@/shell/lists';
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
export const enterOutfitStock = (entered: Partial<OtherStock>) => {
  stock = { ...stock, ...entered };
};
export const outfitStock = () => stock;

/** For each slot the best piece that a player of the level can wear. What is worn counts at any level. */
export const autoSelectIdentified = (
  gears: readonly IdentifiedGear[],
  level: number,
  worn: readonly string[],
) =>
  GEAR_TYPE_LIST.map(
    (slot) =>
      gears
        .filter((gear) => gear.slot === slot && (gear.level <= level || worn.includes(gear.id)))
        .sort(identifiedSorter)[0]?.id,
  ).filter(isDefined);
