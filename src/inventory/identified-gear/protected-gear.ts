import { characterStore } from '@/player/character/character-store';
import type { IdentifiedGear } from './identified-gear';

export const isWorn = (gear: IdentifiedGear) => characterStore.getGear(gear.slot) === gear.id;

/** Worn and locked gear can't be sold. */
export const isProtected = (gear: IdentifiedGear) => gear.locked || isWorn(gear);
