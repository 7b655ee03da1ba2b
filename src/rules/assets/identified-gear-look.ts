import type { GearIdentifiedPb } from '@/inventory/identified-gear/messages';
import type { Quality } from '@/proto-enums';

/** Label and quality of identified gear, which depend on its random attributes. */
interface IdentifiedGearLook {
  qualityOf(gear: GearIdentifiedPb): Quality;
  /** Null for gear that the player doesn't own. */
  ofOwned(id: string): { label: string; quality: Quality } | null;
}

let look: IdentifiedGearLook | undefined;

export const registerIdentifiedGearLook = (value: IdentifiedGearLook) => {
  look = value;
};

export const identifiedGearQuality = (gear?: GearIdentifiedPb | null) =>
  gear ? look?.qualityOf(gear) : undefined;
export const ownedGearLook = (id?: string) => (id ? look?.ofOwned(id) : null);
