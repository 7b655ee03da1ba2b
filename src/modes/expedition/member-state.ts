import { expeditionStore } from './expedition-store';

/** Health and energy after the last fight, from 0 to 1. */
export interface MemberState {
  healthRatio: number;
  energyRatio: number;
}

const FRESH: MemberState = { healthRatio: 1, energyRatio: 0.5 };

/** `memberId` is the id of a hero or of the player's character. */
export const memberState = (memberId: string): MemberState => expeditionStore.findHero(memberId) ?? FRESH;
export const isDefeated = (memberId: string) => memberState(memberId).healthRatio === 0;
