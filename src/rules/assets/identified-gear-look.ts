import type { GearIdentifiedPb } from '@/inventory/identified-gear/messages';
import type { Quality } from '@/proto-enums';

/** What the rules need to know of gear whose rolls make it one of its kind. */
interface IdentifiedGearLook {
  qualityOf(gear: GearIdentifiedPb): Quality;
  /** None for gear that the player does not own. */
  ofOwned(id: string): { label: string; quality: Quality } | null;
}

let look: IdentifiedGearLook | undefined;

/** The bag registers it. */
export const registerIdentifiedGearLook = (entered: IdentifiedGearLook) => {
  look = entered;
};

export const identifiedGearQuality = (gear?: GearIdentifiedPb | null) =>
  gear ? look?.qualityOf(gear) : undefined;
export const ownedGearLook = (id?: string) => (id ? look?.ofOwned(id) : null);
