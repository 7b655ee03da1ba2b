import { GEAR_TYPE_LIST, GearType } from '@/proto-enums';

/** A gear id is the base of its slot plus a suffix for the tier, e.g. 1000 + 21. */
export const GEAR_ID_BASES: Readonly<Record<GearType, number>> = {
  [GearType.weapon]: 1000,
  [GearType.ring]: 2000,
  [GearType.helmet]: 3000,
  [GearType.armor]: 4000,
  [GearType.belt]: 11_000,
  [GearType.boots]: 12_000,
  [GearType.cloak]: 13_000,
  [GearType.bracers]: 14_000,
  [GearType.gloves]: 15_000,
  [GearType.shield]: 16_000,
};

const SLOT_BY_THOUSAND: readonly (GearType | undefined)[] = GEAR_TYPE_LIST.reduce<(GearType | undefined)[]>(
  (slots, slot) => {
    slots[GEAR_ID_BASES[slot] / 1000] = slot;
    return slots;
  },
  [],
);

export const gearSlotOf = (cfgId: number) => SLOT_BY_THOUSAND[Math.floor(cfgId / 1000)];
