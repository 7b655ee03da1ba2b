import type { GearIdentifiedPb } from '@/inventory/identified-gear/messages';
import type { Quality } from '@/proto-enums';

/** Reads the label and quality of identified gear. They depend on its random attributes. */
interface IdentifiedGearReader {
  qualityOf(gear: GearIdentifiedPb): Quality;
  /** Null for gear that the player doesn't own. */
  ofOwned(id: string): { label: string; quality: Quality } | null;
}

let reader: IdentifiedGearReader | undefined;

export const registerIdentifiedGearReader = (value: IdentifiedGearReader) => {
  reader = value;
};

export const identifiedGearQuality = (gear?: GearIdentifiedPb | null) =>
  gear ? reader?.qualityOf(gear) : undefined;
export const ownedGearLabelAndQuality = (id?: string) => (id ? reader?.ofOwned(id) : null);
