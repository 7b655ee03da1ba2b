import { characterStore } from '@/player/character/character-store';
import type { IdentifiedGear } from './identified-gear';

/** By the player's character. */
export const isWorn = (gear: IdentifiedGear) => characterStore.getGear(gear.slot) === gear.id;

/** Never to be sold. */
export const isKept = (gear: IdentifiedGear) => gear.locked || isWorn(gear);
