import type { GearType } from '@/proto-enums';
import type { Hero } from '../hero';

/** What the gear and trinkets of the bag do for a hero's panel. */
export interface EquipmentActions {
  openGearSelect(hero: Hero, slot: GearType): void;
  openGearDetail(hero: Hero, cfgId: number, readonly: boolean): void;
  openTrinketSelect(hero: Hero): void;
  openTrinketDetail(hero: Hero, cfgId: number, readonly: boolean): void;
  equipAll(hero: Hero): Promise<boolean>;
  /** Gear and trinket at once. */
  unequipAll(hero: Hero): Promise<boolean>;
}

let actions: Partial<EquipmentActions> = {};
/** The bag registers them. */
export const registerEquipmentActions = (entered: Partial<EquipmentActions>) => {
  actions = { ...actions, ...entered };
};
export const equipmentActions = () => actions;
